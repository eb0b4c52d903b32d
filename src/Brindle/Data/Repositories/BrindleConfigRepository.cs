/*
 * Answers questions about the game's settings, mostly from the runtime config, with a few numbers
 * fixed here. Both configs are also passed to the base class, so BrindleRuntimeConfig.Instance
 * must be set before this repository is constructed. The defaults it gives are starting values
 * only; it stores no choice of the player.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc cref="IBrindleConfigRepository"/>
public sealed class BrindleConfigRepository() : ConfigRepository(BrindleConfig.Instance, BrindleRuntimeConfig.Instance!), IBrindleConfigRepository
{
    private const int OtherGameWinScore = 100;

    /// <summary>
    /// Asks the config for its data at each use instead of holding on to it, so this class has no
    /// copy that could grow old.
    /// </summary>
    private static BrindleRuntimeConfigData Values => BrindleRuntimeConfig.Instance!.GetData();

    public int GetRouletteSpinPrice() => Values.RouletteRollPriceValue;

    public int GetOnlineGameSearchTimer() => 40;

    public int GetOnlineOfflineGameSearchTimer() => 10;

    public List<float> GetGameScoreMuiltiplierCoefficients() => Values.RouletteCoefficientsValue;

    public string GetDefaultApplicationStlye() => Values.ApplicationStyle;

    public string GetDefaultBrindleStyle() => Values.DicesStyle;

    public bool GetDefaultShowActionHintsSetting() => Values.ShowingActionHints;

    /// <summary>
    /// The boneyard count, the game name and the round number share the one value
    /// ShowingGameInfoHints, so changing it in the config moves all three defaults together.
    /// </summary>
    public bool GetDefaultShowBoneyardCountSetting() => Values.ShowingGameInfoHints;

    public bool GetDefaultShowGameNameSetting() => Values.ShowingGameInfoHints;

    public bool GetDefaultShowMatchingTilesSetting() => Values.ShowingMathingTiles;

    public bool GetDefaultShowPinsSetting() => Values.ShowingPins;

    public bool GetDefaultShowRoundNumberSetting() => Values.ShowingGameInfoHints;

    public bool GetDefaultShowScoringHintsSetting() => Values.ShowingScoringHints;

    /// <summary>
    /// A game without a score of its own in the config, None included, is won at 100.
    /// </summary>
    public int GetGameWinScore(BrindleGameId game) => game switch
    {
        BrindleGameId.AllFives => Values.WinScoreAllFives,
        BrindleGameId.Draw => Values.WinScoreDraw,
        BrindleGameId.Block => Values.WinScoreBlock,
        _ => OtherGameWinScore,
    };

    /// <summary>
    /// The order is fixed and neither sorted nor rid of duplicates: if Block and Draw are both won
    /// at 100, then 100 is listed twice.
    /// </summary>
    public List<int> GetLobbyWinScores() => [Values.LobbyMinWinScore, Values.WinScoreBlock, Values.WinScoreDraw, Values.WinScoreAllFives];

    public int GetGameStartsToScoreMultiplier() => Values.GameStartsToScoreMultiplier;

    public int GetWinsThresholdToAppReview() => Values.WinsThresholdToAppReview;

    public int GetWinsPeriodToAppReview() => Values.WinsPeriodToAppReview;

    public string GetDefaultCloudHost() => Values.CloudHost;

    /// <summary>
    /// The order is user, player, PlayFab id. A missing id leaves its place empty, so a user "u1"
    /// with no other ids gives "u1##".
    /// </summary>
    protected override string OnGetRemoteUserInfo() => $"{ClientData.UserId}#{ClientData.PlayerId}#{ClientData.PlayFabId}";
}

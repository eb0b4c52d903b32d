using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>What is set for the tile game from outside.</summary>
public interface IBrindleConfigRepository : IConfigRepository
{
    int GetRouletteSpinPrice();

    /// <summary>Seconds.</summary>
    int GetOnlineGameSearchTimer();

    /// <summary>Seconds.</summary>
    int GetOnlineOfflineGameSearchTimer();

    List<float> GetGameScoreMuiltiplierCoefficients();

    string GetDefaultApplicationStlye();

    string GetDefaultBrindleStyle();

    bool GetDefaultShowActionHintsSetting();

    bool GetDefaultShowBoneyardCountSetting();

    bool GetDefaultShowGameNameSetting();

    bool GetDefaultShowMatchingTilesSetting();

    bool GetDefaultShowPinsSetting();

    bool GetDefaultShowRoundNumberSetting();

    bool GetDefaultShowScoringHintsSetting();

    int GetGameWinScore(BrindleGameId game);

    /// <summary>The lowest score that a lobby may choose, then those of block, draw and all fives.</summary>
    List<int> GetLobbyWinScores();

    int GetGameStartsToScoreMultiplier();

    int GetWinsThresholdToAppReview();

    int GetWinsPeriodToAppReview();

    string GetDefaultCloudHost();
}

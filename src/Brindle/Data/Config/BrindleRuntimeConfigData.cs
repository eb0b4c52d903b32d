/*
 * Holds this game's adjustable values, each backed by a preference with a default in code. Reading
 * a property gives the stored value or that default; setting it writes the preference. When cloud
 * values arrive, OnApplyRemoteConfig converts their text and assigns it through the same setters,
 * so they last until something else is stored. The winning scores, prices and hint switches all
 * work this way. Only RouletteCoefficientsValue has no preference: it builds a new list at each
 * read.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Data.Config;

/// <summary>The values that only this game takes from the cloud.</summary>
/// <remarks>
/// Nothing asks for <see cref="TurnTime"/>, <see cref="AITurnTime"/>, <see cref="GameMode"/> and <see cref="ShowingSpinnerHints"/>:
/// the rules say how long turns and bots may take, and the other two are left to the player.
/// </remarks>
public sealed class BrindleRuntimeConfigData : RuntimeConfigData
{
    /// <summary>
    /// These constants name the stored preferences, not the cloud values, whose names stand in
    /// OnApplyRemoteConfig. Changing a text here orphans what devices have already stored, and the
    /// property falls back to its default.
    /// </summary>
    public const string CloudHostKey = "grca-c-cloud-host";
    public const string GameStartsToScoreMultiplierKey = "grca-c-game-starts-to-score-multiplier";
    public const string MainMenuItemsKey = "grca-c-main-menu-items";
    public const string TurnTimeKey = "dca-c-turn-time-key";
    public const string HintGamePinsKey = "dca-c-hint-game-pins";
    public const string HintGameScoringKey = "dca-c-hint-game-scoring";
    public const string HintGameActionsKey = "dca-c-hint-game-actions";
    public const string HintMathingTilesKey = "dca-c-hint-matching-tiles";
    public const string GameModeKey = "dca-c-game-mode";
    public const string HintSpinnerLightKey = "dca-c-hint-spinner-light";
    public const string GameInfoEnabledKey = "dca-c-game-info";
    public const string ApplicationStyleKey = "dca-c-app-style";
    public const string DicesStyleKey = "dca-c-dices-style";
    public const string AITurnTimeKey = "dca-c-ai-turn-time";
    public const string WinScoreBlockKey = "grca-c-win-score-block";
    public const string WinScoreDrawKey = "grca-c-win-score-draw";
    public const string WinScoreAllFivesKey = "grca-c-win-score-allfives";
    public const string WinsThresholdToAppReviewKey = "grca-c-wins-threshold-to-app-review";
    public const string WinsPeriodToAppReviewKey = "grca-c-wins-period-to-app-review";
    public const string LobbyMinWinScoreKey = "grca-c-lobby-min-win-score";
    public const string RouletteRollPriceKey = "grca-c-roulette-roll-price";
    public const string GamePriceKey = "grca-c-game-price";

    public string CloudHost
    {
        // The default is handed over at each read and not stored by it. A new default therefore
        // reaches the devices on which nothing has been stored under this key, and no others.
        get => Preferences.GetString(CloudHostKey, BrindleConfig.Instance.FirebaseProductionHost)!;
        set => Preferences.SetString(CloudHostKey, value);
    }

    public int GameStartsToScoreMultiplier
    {
        get => Preferences.GetInt(GameStartsToScoreMultiplierKey, 2);
        set => Preferences.SetInt(GameStartsToScoreMultiplierKey, value);
    }

    /// <summary>The variants on offer, as <see cref="BrindleGameVariant"/> names them, separated by "|".</summary>
    public string MainMenuItems
    {
        // With nothing stored this gives "five|draw|block". A name added here must also be known
        // to BrindleGameVariant.ToGameId, which turns unknown ones into None.
        get => Preferences.GetString(MainMenuItemsKey, $"{BrindleGameVariant.AllFives}|{BrindleGameVariant.Draw}|{BrindleGameVariant.Block}")!;
        set => Preferences.SetString(MainMenuItemsKey, value);
    }

    /// <summary>Milliseconds.</summary>
    public int TurnTime
    {
        // 25 seconds.
        get => Preferences.GetInt(TurnTimeKey, 25000);
        set => Preferences.SetInt(TurnTimeKey, value);
    }

    public bool ShowingPins
    {
        // On by default, like the scoring, action and matching hints below; the spinner and game
        // info hints start switched off.
        get => Preferences.GetBool(HintGamePinsKey, true);
        set => Preferences.SetBool(HintGamePinsKey, value);
    }

    public bool ShowingScoringHints
    {
        get => Preferences.GetBool(HintGameScoringKey, true);
        set => Preferences.SetBool(HintGameScoringKey, value);
    }

    public bool ShowingActionHints
    {
        get => Preferences.GetBool(HintGameActionsKey, true);
        set => Preferences.SetBool(HintGameActionsKey, value);
    }

    public bool ShowingMathingTiles
    {
        get => Preferences.GetBool(HintMathingTilesKey, true);
        set => Preferences.SetBool(HintMathingTilesKey, value);
    }

    /// <summary>0 for whatever is there, 1 for online, -1 for anything else.</summary>
    public int GameMode
    {
        // The default equals what ToGameMode makes of "online-offline".
        get => Preferences.GetInt(GameModeKey, 0);
        set => Preferences.SetInt(GameModeKey, value);
    }

    public bool ShowingSpinnerHints
    {
        get => Preferences.GetBool(HintSpinnerLightKey, false);
        set => Preferences.SetBool(HintSpinnerLightKey, value);
    }

    public bool ShowingGameInfoHints
    {
        get => Preferences.GetBool(GameInfoEnabledKey, false);
        set => Preferences.SetBool(GameInfoEnabledKey, value);
    }

    public string ApplicationStyle
    {
        // The fallback comes from BrindleConfig, so the first look is changed there and not here.
        get => Preferences.GetString(ApplicationStyleKey, BrindleConfig.Instance.DefaultApplicationStyle)!;
        set => Preferences.SetString(ApplicationStyleKey, value);
    }

    /// <summary>How the tiles look.</summary>
    public string DicesStyle
    {
        get => Preferences.GetString(DicesStyleKey, BrindleConfig.Instance.DefaultBrindleStyle)!;
        set => Preferences.SetString(DicesStyleKey, value);
    }

    /// <summary>The shortest and the longest time that a bot thinks, in milliseconds.</summary>
    public string AITurnTime
    {
        // Kept as one text, here 1.2 to 1.8 seconds. Neither the getter nor the setter checks its
        // form, so whoever reads it has to split and parse it.
        get => Preferences.GetString(AITurnTimeKey, "1200-1800")!;
        set => Preferences.SetString(AITurnTimeKey, value);
    }

    public int WinScoreBlock
    {
        // Each variant has its own winning score under its own key: 150 for Block, 200 for Draw
        // and 250 for AllFives while nothing is stored.
        get => Preferences.GetInt(WinScoreBlockKey, 150);
        set => Preferences.SetInt(WinScoreBlockKey, value);
    }

    public int WinScoreDraw
    {
        get => Preferences.GetInt(WinScoreDrawKey, 200);
        set => Preferences.SetInt(WinScoreDrawKey, value);
    }

    public int WinScoreAllFives
    {
        get => Preferences.GetInt(WinScoreAllFivesKey, 250);
        set => Preferences.SetInt(WinScoreAllFivesKey, value);
    }

    public int WinsThresholdToAppReview
    {
        get => Preferences.GetInt(WinsThresholdToAppReviewKey, 1);
        set => Preferences.SetInt(WinsThresholdToAppReviewKey, value);
    }

    public int WinsPeriodToAppReview
    {
        get => Preferences.GetInt(WinsPeriodToAppReviewKey, 5);
        set => Preferences.SetInt(WinsPeriodToAppReviewKey, value);
    }

    public int LobbyMinWinScore
    {
        // OnApplyRemoteConfig has no entry for this value or for the two prices below. They change
        // only through their setters; otherwise the defaults 50, 100 and 100 hold.
        get => Preferences.GetInt(LobbyMinWinScoreKey, 50);
        set => Preferences.SetInt(LobbyMinWinScoreKey, value);
    }

    public int RouletteRollPriceValue
    {
        get => Preferences.GetInt(RouletteRollPriceKey, 100);
        set => Preferences.SetInt(RouletteRollPriceKey, value);
    }

    /// <summary>Chips.</summary>
    public int GamePrice
    {
        get => Preferences.GetInt(GamePriceKey, 100);
        set => Preferences.SetInt(GamePriceKey, value);
    }

    /// <summary>What the roulette may multiply a win with.</summary>
    public List<float> RouletteCoefficientsValue => [1.1f, 1.2f, 1.3f, 1.4f, 1.5f, 1.7f, 2.0f, 2.2f, 2.6f, 3.0f];

    /// <summary>
    /// Pairs each cloud name with the setter that stores its value. A value taken here overwrites
    /// what the preference held, even if it was set through the property earlier. The entries don't
    /// depend on each other, so their order is free. A new cloud value needs a key, a property and
    /// an entry here.
    /// </summary>
    protected override void OnApplyRemoteConfig(IReadOnlyDictionary<string, string> values)
    {
        Take(values, "cloud_host", text => CloudHost = text);
        Take(values, "game_starts_to_score_multiplier", text => GameStartsToScoreMultiplier = ToInt(text));
        // An empty text would leave no variant on offer, so the current list is assigned again
        // instead. If nothing was stored before, this stores the default list.
        Take(values, "main_menu_items", text => MainMenuItems = text.Length > 0 ? text : MainMenuItems);
        Take(values, "turn_time", text => TurnTime = ToInt(text));
        // For the switches and styles, the cloud names start with "app_default", unlike the
        // preference keys. The two sets of names are joined only by these lines.
        Take(values, "app_default_pins_enabled", text => ShowingPins = ToFlag(text));
        Take(values, "app_default_scoring_hints_enabled", text => ShowingScoringHints = ToFlag(text));
        Take(values, "app_default_action_hints_enabled", text => ShowingActionHints = ToFlag(text));
        Take(values, "app_default_matching_hints_enabled", text => ShowingMathingTiles = ToFlag(text));
        Take(values, "app_default_game_mode", text => GameMode = ToGameMode(text));
        Take(values, "app_default_spinner_light_enabled", text => ShowingSpinnerHints = ToFlag(text));
        Take(values, "app_default_game_info_enabled", text => ShowingGameInfoHints = ToFlag(text));
        Take(values, "app_default_app_style", text => ApplicationStyle = text);
        Take(values, "app_default_dices_style", text => DicesStyle = text);
        Take(values, "ai_turn_time", text => AITurnTime = text);
        Take(values, "win_score_block", text => WinScoreBlock = ToInt(text));
        Take(values, "win_score_draw", text => WinScoreDraw = ToInt(text));
        // The cloud calls this variant "five", as BrindleGameVariant does, while the preference
        // key says "allfives".
        Take(values, "win_score_five", text => WinScoreAllFives = ToInt(text));
        Take(values, "wins_threshold_to_app_review", text => WinsThresholdToAppReview = ToInt(text));
        Take(values, "wins_period_to_app_review", text => WinsPeriodToAppReview = ToInt(text));
    }

    /// <summary>
    /// Matches the exact text, so "offline", "Online" and an empty text all give -1. An unknown
    /// mode is stored as that number and does not throw.
    /// </summary>
    private static int ToGameMode(string text) => text switch
    {
        "online-offline" => 0,
        "online" => 1,
        _ => -1,
    };
}

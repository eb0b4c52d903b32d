/*
 * Keeps the game's cloud values in Preferences and reads them from there. OnApplyRemoteConfig
 * writes what the cloud sent, and each property looks its value up anew at every call, so a change
 * counts from the next read. Until a value has been stored, the default in its property applies.
 * PrefsKeys ties the two sides together: a property and its Take line must use the same key and
 * the same type.
 */
using System.Globalization;
using Kestrova.Common.Data.Config;
using Kestrova.Engine;

namespace Kestrova.Zandle.Data.Config;

/// <summary>The values that only this game takes from the cloud.</summary>
public sealed class ZandleRuntimeConfigData : RuntimeConfigData
{
    public string HolidayEventsSettings => Preferences.GetString(PrefsKeys.HolidayEventsSettings, "")!;

    public int JourneyStartTime => Preferences.GetInt(PrefsKeys.JourneyStartTime, 5);

    public int JourneyAnnounceTime => Preferences.GetInt(PrefsKeys.JourneyAnnounceTime, 2);

    public bool StartGameAfterTutorial => Preferences.GetBool(PrefsKeys.StartGameAfterTutorial, true);

    /// <summary>
    /// On by default, so the cloud has to send a value to turn it off; adaptive difficulty below is
    /// the other way round.
    /// </summary>
    public bool IsAddNumbersInterstitialEnabled => Preferences.GetBool(PrefsKeys.AddNumbersInterstitialEnabled, true);

    public bool IsAdaptiveDifficultyEnabled => Preferences.GetBool(PrefsKeys.AdaptiveDifficultyEnabled, false);

    public string EnabledHints => Preferences.GetString(PrefsKeys.EnabledHints, "")!;

    /// <summary>
    /// Yields "linear" until another name is stored; the cloud's text is kept as it comes, without
    /// a check against known names.
    /// </summary>
    public string NumbersGenerationAlgorithm => Preferences.GetString(PrefsKeys.NumbersGenerationAlgorithm, "linear")!;

    /// <summary>
    /// Starts at 0.2, unlike the two coefficients below, which start at 0.
    /// </summary>
    public float StartNumbersMatchingProbability => Preferences.GetFloat(PrefsKeys.StartNumbersMatchingProbability, 0.2f);

    public float GamesPlayedDifficultyCoefficient => Preferences.GetFloat(PrefsKeys.GamesPlayedDifficultyCoefficient, 0);

    public float GameStageDifficultyCoefficient => Preferences.GetFloat(PrefsKeys.GameStageDifficultyCoefficient, 0);

    public int UndoInterstitialAdInterval => Preferences.GetInt(PrefsKeys.UndoInterstitialAdInterval, 5);

    public int GamesPlayedThresholdToAppReview => Preferences.GetInt(PrefsKeys.GamesPlayedThresholdToAppReview, 1);

    public int GamesPlayedPeriodToAppReview => Preferences.GetInt(PrefsKeys.GamesPlayedPeriodToAppReview, 5);

    public int BombHintRadius => Preferences.GetInt(PrefsKeys.BombHintRadius, 1);

    /// <summary>
    /// Fixed in code: it reads no preference, and no cloud value handled here changes it.
    /// </summary>
    public override bool IsVibrationEnabledByDefault => true;

    /// <summary>
    /// Pairs each cloud name with the preference that it fills. The cloud names are a contract with
    /// the remote side and cannot be derived from the properties: "seasonal_content_settings" feeds
    /// HolidayEventsSettings. After a change to a name here, the value sent under the old one no
    /// longer arrives.
    /// </summary>
    protected override void OnApplyRemoteConfig(IReadOnlyDictionary<string, string> values)
    {
        Take(values, "seasonal_content_settings", static text => Preferences.SetString(PrefsKeys.HolidayEventsSettings, text));
        // Stores whatever ToInt makes of the text, while the float values below go through
        // TakeFloat, which may store nothing.
        Take(values, "journey_start_time", static text => Preferences.SetInt(PrefsKeys.JourneyStartTime, ToInt(text)));
        Take(values, "journey_announce_time", static text => Preferences.SetInt(PrefsKeys.JourneyAnnounceTime, ToInt(text)));
        Take(values, "start_game_after_tutorial", static text => Preferences.SetBool(PrefsKeys.StartGameAfterTutorial, ToFlag(text)));
        Take(values, "add_numbers_interstitial_enabled", static text => Preferences.SetBool(PrefsKeys.AddNumbersInterstitialEnabled, ToFlag(text)));
        Take(values, "adaptive_difficulty_enabled", static text => Preferences.SetBool(PrefsKeys.AdaptiveDifficultyEnabled, ToFlag(text)));
        Take(values, "enabled_hints", static text => Preferences.SetString(PrefsKeys.EnabledHints, text));
        Take(values, "numbers_generation_algorithm", static text => Preferences.SetString(PrefsKeys.NumbersGenerationAlgorithm, text));
        Take(values, "start_numbers_matching_probability", static text => TakeFloat(PrefsKeys.StartNumbersMatchingProbability, text));
        Take(values, "games_played_difficulty_coefficient", static text => TakeFloat(PrefsKeys.GamesPlayedDifficultyCoefficient, text));
        Take(values, "game_stage_difficulty_coefficient", static text => TakeFloat(PrefsKeys.GameStageDifficultyCoefficient, text));
        Take(values, "undo_interstitial_ad_interval", static text => Preferences.SetInt(PrefsKeys.UndoInterstitialAdInterval, ToInt(text)));
        Take(values, "games_played_threshold_to_app_review", static text => Preferences.SetInt(PrefsKeys.GamesPlayedThresholdToAppReview, ToInt(text)));
        Take(values, "games_played_period_to_app_review", static text => Preferences.SetInt(PrefsKeys.GamesPlayedPeriodToAppReview, ToInt(text)));
        Take(values, "bomb_hint_radius", static text => Preferences.SetInt(PrefsKeys.BombHintRadius, ToInt(text)));
    }

    /// <summary>A text that is no number leaves the value as it was.</summary>
    private static void TakeFloat(string key, string text)
    {
        // The invariant culture reads "0.35" alike on every device, also where a comma marks the
        // decimals. The Float style takes blanks around the number and an exponent, so "2e-1"
        // gives 0.2, but no thousands separators: "1,5" is refused, not read as 15, and the stored
        // value or the default stays.
        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value))
            Preferences.SetFloat(key, value);
    }

    /// <summary>
    /// Names under which the values are stored on the device. Each must be unique, or two settings
    /// would overwrite each other. Renaming one cuts off the value stored under the old name, and
    /// the property returns its default until the cloud's value is applied again.
    /// </summary>
    public static class PrefsKeys
    {
        public const string HolidayEventsSettings = "ks-zd-d-c-holiday-events-settings";
        public const string JourneyStartTime = "ks-zd-d-c-journey-start-time";
        public const string JourneyAnnounceTime = "ks-zd-d-c-journey-announce-time";
        public const string StartGameAfterTutorial = "ks-zd-d-c-start-game-after-tutorial";
        public const string AddNumbersInterstitialEnabled = "ks-zd-d-c-add-numbers-interstitial-enabled";
        public const string AdaptiveDifficultyEnabled = "ks-zd-d-c-adaptive-difficulty-enabled";
        public const string EnabledHints = "ks-zd-d-c-enabled-hints";
        public const string NumbersGenerationAlgorithm = "ks-zd-d-c-numbers-generation-algorithm";
        public const string StartNumbersMatchingProbability = "ks-zd-d-c-start-numbers-matching-prob";
        public const string GamesPlayedDifficultyCoefficient = "ks-zd-d-c-games-played-difficulty-coeff";
        /// <summary>
        /// The underscore before "coeff" is part of the stored name and must stay.
        /// </summary>
        public const string GameStageDifficultyCoefficient = "ks-zd-d-c-game-stage-difficulty_coeff";
        public const string UndoInterstitialAdInterval = "ks-zd-d-c-undo-interstitial-ad-interval";
        /// <summary>
        /// This key and the two after it begin differently from those above. Only the exact text
        /// matters for finding a value, so aligning the prefixes would lose what is stored.
        /// </summary>
        public const string GamesPlayedThresholdToAppReview = "grca-c-games-played-threshold-to-app-review";
        public const string GamesPlayedPeriodToAppReview = "grca-c-games-played-period-to-app-review";
        public const string BombHintRadius = "grca-c-bomb-hint-radius";
    }
}

/*
 * Names the storage keys of the tile game's settings, two for each: one ending in custom, one in
 * default. BrindleSettingsOptions passes each pair to the property it builds. The values must stay
 * distinct, or two settings would share one entry. They must also stay as they are between
 * releases, since a value saved under an old key is not found under a new one.
 */
namespace Kestrova.Common.Data.Settings;

/// <summary>Where the tile game's settings are stored.</summary>
public static class BrindleSettingsPrefsKey
{
    /// <summary>
    /// The styles, fast mode and game logging share the prefix ks-d-d-e-active-, while the other
    /// settings use ks-d-d-s-. Copy the whole value when looking for a key; the prefix can't be
    /// told from the constant's name.
    /// </summary>
    public const string ApplicationStyleCustom = "ks-d-d-e-active-application-style-custom";
    public const string ApplicationStyleDefault = "ks-d-d-e-active-application-style-default";
    public const string BrindleStyleCustom = "ks-d-d-e-active-brindle-style-custom";
    public const string BrindleStyleDefault = "ks-d-d-e-active-brindle-style-default";
    public const string ShowingMatchingTilesCustomValue = "ks-d-d-s-matching-tiles-custom";
    public const string ShowingMatchingTilesDefaultValue = "ks-d-d-s-matching-tiles-default";
    public const string ShowingScoringHintsCustomValue = "ks-d-d-s-scoring-hints-custom";
    public const string ShowingScoringHintsDefaultValue = "ks-d-d-s-scoring-hints-default";
    /// <summary>
    /// The stored name is only "spinner", shorter than the constant's. Renaming the constant is
    /// harmless, changing the text is not.
    /// </summary>
    public const string HighlightSpinnerCustomValue = "ks-d-d-s-spinner-custom";
    public const string HighlightSpinnerDefaultValue = "ks-d-d-s-spinner-default";
    public const string ShowingActionHintsCustomValue = "ks-d-d-s-action-hints-custom";
    public const string ShowingActionHintsDefaultValue = "ks-d-d-s-action-hints-default";
    public const string ShowingPinsCustomValue = "ks-d-d-s-pins-custom";
    public const string ShowingPinsDefaultValue = "ks-d-d-s-pins-default";
    public const string ShowBoneyardCountCustomValue = "ks-d-d-s-boneyard-count-custom";
    public const string ShowBoneyardCountDefaultValue = "ks-d-d-s-boneyard-count-default";
    public const string ShowRoundNumberCustomValue = "ks-d-d-s-round-number-custom";
    public const string ShowRoundNumberDefaultValue = "ks-d-d-s-round-number-default";
    public const string ShowGameNameCustomValue = "ks-d-d-s-game-name-custom";
    public const string ShowGameNameDefaultValue = "ks-d-d-s-game-name-default";
    public const string FastGameModeCustomValue = "ks-d-d-e-active-fast-game-mode-custom";
    public const string FastGameModeDefaultValue = "ks-d-d-e-active-fast-game-mode-default";
    public const string GameLoggingCustomValue = "ks-d-d-e-active-game-logging-custom";
    public const string GameLoggingDefaultValue = "ks-d-d-e-active-game-logging-default";
    public const string GameModeCustomValue = "ks-d-d-s-game-mode-custom";
    public const string GameModeDefaultValue = "ks-d-d-s-game-mode-default";
}

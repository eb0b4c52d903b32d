/*
 * Holds the tile game's settings as one shared instance, each setting a property object bound to a
 * custom and a default storage key. Create builds the instance from the two default styles,
 * Instance hands it out, and Destroy disposes of it and clears the field. Between those calls the
 * same property objects serve all readers, so a change made through one is seen by the others.
 * OnInitialize connects the two styles to EnvironmentSystem, which has to be usable by the time
 * they are applied.
 */
using Kestrova.Common.Data.Properties;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Environment;
using static Kestrova.Common.Data.Settings.BrindleSettingsPrefsKey;

namespace Kestrova.Common.Data.Settings;

/// <summary>The tile game's switches and styles, and those of every game.</summary>
public sealed class BrindleSettingsOptions : SettingsOptions
{
    /// <summary>
    /// Held by Create across both the null check and the assignment, so that two callers at once
    /// can't each build an instance.
    /// </summary>
    private static readonly Lock s_syncRoot = new();
    private static BrindleSettingsOptions? s_instance;

    /// <summary>
    /// Private, so that instances come only from Create. The switches have their defaults written
    /// here, while both default styles come from the caller.
    /// </summary>
    private BrindleSettingsOptions(string defaultAppStyle, string defaultBrindleStyle)
    {
        StringSerializer texts = new();
        ApplicationStyle = new SerializableSettingsProperty<string>(ApplicationStyleCustom, ApplicationStyleDefault, defaultAppStyle, texts);
        BrindleStyle = new SerializableSettingsProperty<string>(BrindleStyleCustom, BrindleStyleDefault, defaultBrindleStyle, texts);
        // The custom key comes before the default key in each call. Both are plain strings, so the
        // compiler would not notice a swap.
        ShowingMatchingTilesOption = Option(ShowingMatchingTilesCustomValue, ShowingMatchingTilesDefaultValue, OptionState.Enabled);
        ShowingScoringHintsOption = Option(ShowingScoringHintsCustomValue, ShowingScoringHintsDefaultValue, OptionState.Enabled);
        // Given Disabled, as are fast mode and game logging further down; the other switches get
        // Enabled.
        HighlightSpinnerOption = Option(HighlightSpinnerCustomValue, HighlightSpinnerDefaultValue, OptionState.Disabled);
        ShowingActionHintsOption = Option(ShowingActionHintsCustomValue, ShowingActionHintsDefaultValue, OptionState.Enabled);
        ShowingPinsOption = Option(ShowingPinsCustomValue, ShowingPinsDefaultValue, OptionState.Enabled);
        ShowBoneyardCountOption = Option(ShowBoneyardCountCustomValue, ShowBoneyardCountDefaultValue, OptionState.Enabled);
        ShowRoundNumberOption = Option(ShowRoundNumberCustomValue, ShowRoundNumberDefaultValue, OptionState.Enabled);
        ShowGameNameOption = Option(ShowGameNameCustomValue, ShowGameNameDefaultValue, OptionState.Enabled);
        FastGameMode = Option(FastGameModeCustomValue, FastGameModeDefaultValue, OptionState.Disabled);
        GameLogging = Option(GameLoggingCustomValue, GameLoggingDefaultValue, OptionState.Disabled);
        // An enum of its own rather than an OptionState, hence the direct construction with an
        // EnumSerializer.
        GameModeOption = new SerializableSettingsProperty<OnlineGameMode>(
            GameModeCustomValue, GameModeDefaultValue, OnlineGameMode.OnlineOffline, new EnumSerializer<OnlineGameMode>());
    }

    /// <summary>None before <see cref="Create"/> and after <see cref="Destroy"/>.</summary>
    public static BrindleSettingsOptions? Instance => s_instance;

    public ISettingsProperty<string> ApplicationStyle { get; }

    /// <summary>How the tiles look.</summary>
    public ISettingsProperty<string> BrindleStyle { get; }

    public ISettingsProperty<OptionState> ShowingMatchingTilesOption { get; }

    public ISettingsProperty<OptionState> ShowingScoringHintsOption { get; }

    public ISettingsProperty<OptionState> HighlightSpinnerOption { get; }

    public ISettingsProperty<OptionState> ShowingActionHintsOption { get; }

    public ISettingsProperty<OptionState> ShowingPinsOption { get; }

    public ISettingsProperty<OptionState> ShowBoneyardCountOption { get; }

    public ISettingsProperty<OptionState> ShowRoundNumberOption { get; }

    public ISettingsProperty<OptionState> ShowGameNameOption { get; }

    public ISettingsProperty<OptionState> FastGameMode { get; }

    public ISettingsProperty<OptionState> GameLogging { get; }

    public ISettingsProperty<OnlineGameMode> GameModeOption { get; }

    /// <summary>
    /// A second call without Destroy in between throws; the throw comes before the assignment, so
    /// the existing instance stays in place and the new defaults are dropped.
    /// </summary>
    public static void Create(string defaultAppStyle, string defaultBrindleStyle)
    {
        lock (s_syncRoot)
            s_instance = s_instance is null ? new(defaultAppStyle, defaultBrindleStyle) : throw new InvalidOperationException("already created");
    }

    /// <summary>
    /// Does no harm when nothing was created. Afterwards Create may be called again, with other
    /// defaults.
    /// </summary>
    public static void Destroy()
    {
        // Disposed of before the field is cleared, as the reference is needed for it.
        s_instance?.Dispose();
        s_instance = null;
    }

    /// <remarks>Only what the player chose himself is announced: a default is there before anybody looks.</remarks>
    protected override void OnInitialize()
    {
        Apply(ApplicationStyle, static style => EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.Application, style.Value, notify: !style.IsDefaultValue));
        // The tile style goes to the group called DiceView, apart from the application style, so
        // either can change without the other.
        Apply(BrindleStyle, static style => EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.DiceView, style.Value, notify: !style.IsDefaultValue));
    }
}

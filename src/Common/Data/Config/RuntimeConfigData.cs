/*
 * Keeps the shared cloud values in the preferences, behind typed properties that read and write
 * them directly without a copy in the object. ApplyRemoteConfig sends each known key of a fetched
 * map through Take to its property, then calls OnApplyRemoteConfig for a game's own keys. A key
 * missing from the map leaves the stored value alone.
 */
using System.Globalization;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Config;

/// <summary>The values that every game takes from the cloud. They are kept in the preferences; until a first fetch, defaults hold.</summary>
public class RuntimeConfigData
{
    /// <summary>
    /// These are the cloud's names; the preferences use other keys, so either side can be renamed
    /// only together with its own data.
    /// </summary>
    public const string AdPlacementsSettingsJsonKey = "ad_placements_settings_json";
    public const string AppDefaultFullscreenAdIntervalKey = "app_default_fullscreen_ad_interval";
    public const string EcoModeEnabledKey = "app_default_eco_enabled";
    public const string SoundsEnabledKey = "app_default_sound_enabled";
    public const string MusicEnabledKey = "app_default_music_enabled";
    public const string VibroEnabledKey = "app_default_vibro_enabled";
    public const string CohortNameKey = "cohort_name";
    public const string ConfigVersionKey = "config_version";

    private const string CohortNamePrefsKey = "dca-c-cohort-name";
    private const string VibroPrefsKey = "dca-c-vibro";

    public string AdPlacementsSettingsJson
    {
        // The spelling is part of the stored data: changing it would hide values already saved
        // under it.
        get => Preferences.GetString("grca-c-app-ad-placements-settigns-json", string.Empty)!;
        set => Preferences.SetString("grca-c-app-ad-placements-settigns-json", value);
    }

    /// <summary>Seconds.</summary>
    public int AppDefaultFullscreenAdInterval
    {
        // The 60 holds only while nothing is stored; a cloud text that is no integer stores 0,
        // which then counts.
        get => Preferences.GetInt("grca-c-app-default-fullscreen-ad-interval", 60);
        set => Preferences.SetInt("grca-c-app-default-fullscreen-ad-interval", value);
    }

    public bool EcoModeEnabled
    {
        get => Preferences.GetBool("dca-c-eco", false);
        set => Preferences.SetBool("dca-c-eco", value);
    }

    public bool SoundsEnabled
    {
        get => Preferences.GetBool("dca-c-sounds", true);
        set => Preferences.SetBool("dca-c-sounds", value);
    }

    public bool MusicEnabled
    {
        get => Preferences.GetBool("dca-c-music", true);
        set => Preferences.SetBool("dca-c-music", value);
    }

    public bool VibrationEnabled
    {
        // The default comes from a virtual property, so a game can change it, but a stored value
        // wins.
        get => Preferences.GetBool(VibroPrefsKey, IsVibrationEnabledByDefault);
        set => Preferences.SetBool(VibroPrefsKey, value);
    }

    /// <summary>The player's test group. Once there is one, it stays.</summary>
    public string CohortName
    {
        get => Preferences.GetString(CohortNamePrefsKey, "default")!;
        set
        {
            // Looks at the stored text without the getter's "default", which would make the group
            // seem taken from the start. Setting "a" and then "b" keeps "a"; an empty text does
            // not settle the group.
            if (string.IsNullOrEmpty(Preferences.GetString(CohortNamePrefsKey)))
                Preferences.SetString(CohortNamePrefsKey, value);
        }
    }

    public string ConfigVersion
    {
        get => Preferences.GetString("dca-c-config-version", "cv-1")!;
        set => Preferences.SetString("dca-c-config-version", value);
    }

    public virtual bool IsVibrationEnabledByDefault => false;

    public virtual string ApplicationInfo => ApplicationDetails.ApplicationInfo;

    public virtual string SystemInfo => ApplicationDetails.DeviceInfo;

    public virtual string GraphicInfo => ApplicationDetails.GraphicInfo;

    public virtual string ProcessorInfo => ApplicationDetails.ProcessorInfo;

    public virtual string ScreenInfo => ApplicationDetails.ScreenInfo;

    public void ApplyRemoteConfig(IReadOnlyDictionary<string, string>? values)
    {
        // An empty fetch leaves all stored values in place and skips the hook as well.
        if (values is not { Count: > 0 })
        {
            Log.PublicWarning("RemoteConfigValues: Save() called with empty args!");
            return;
        }

        Take(values, AdPlacementsSettingsJsonKey, text => AdPlacementsSettingsJson = text);
        Take(values, AppDefaultFullscreenAdIntervalKey, text => AppDefaultFullscreenAdInterval = ToInt(text));
        Take(values, EcoModeEnabledKey, text => EcoModeEnabled = ToFlag(text));
        // Writes the same preference as any other caller of the setter, so a fetch with this key
        // replaces a value set in the meantime.
        Take(values, SoundsEnabledKey, text => SoundsEnabled = ToFlag(text));
        Take(values, MusicEnabledKey, text => MusicEnabled = ToFlag(text));
        Take(values, VibroEnabledKey, text => VibrationEnabled = ToFlag(text));
        Take(values, CohortNameKey, text => CohortName = text);
        Take(values, ConfigVersionKey, text => ConfigVersion = text);
        // Comes last, so an override already finds the shared values updated.
        OnApplyRemoteConfig(values);
    }

    /// <summary>Called with every fetch that brought something, for a game's own values.</summary>
    protected virtual void OnApplyRemoteConfig(IReadOnlyDictionary<string, string> values)
    {
    }

    /// <summary>
    /// A key that is present with an empty text still counts: it turns a flag off and a number into
    /// 0.
    /// </summary>
    protected static void Take(IReadOnlyDictionary<string, string> values, string key, Action<string> take)
    {
        if (values.TryGetValue(key, out var text))
            take(text);
    }

    /// <summary>
    /// Only the exact text "1" is on; "true" and " 1" are off.
    /// </summary>
    protected static bool ToFlag(string text) => text == "1";

    /// <summary>
    /// Accepts a sign and surrounding spaces, so " -5 " gives -5, while "1.5", "1,000" and the too
    /// large "3000000000" give 0.
    /// </summary>
    protected static int ToInt(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : 0;
}

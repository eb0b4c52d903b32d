/*
 * Gives each shared setting a custom and a default key, which SettingsOptions passes to its Option
 * method in that order.
 */
namespace Kestrova.Common.Data.Settings;

/// <summary>Where the shared settings are stored.</summary>
public static class SettingsPrefsKey
{
    /// <summary>
    /// Changing this string, or one below, leaves the value saved under the old key unread.
    /// </summary>
    public const string MusicCustomValue = "ks-d-d-s-music-custom";
    public const string MusicDefaultValue = "ks-d-d-s-music-default";
    public const string SoundsCustomValue = "ks-d-d-s-sounds-custom";
    public const string SoundsDefaultValue = "ks-d-d-s-sounds-default";
    public const string EcoModeCustomValue = "ks-d-d-s-eco-custom";
    public const string EcoModeDefaultValue = "ks-d-d-s-eco-default";
    public const string VibrationCustomValue = "ks-d-d-s-vibro-custom";
    public const string VibrationDefaultValue = "ks-d-d-s-vibro-default";
}

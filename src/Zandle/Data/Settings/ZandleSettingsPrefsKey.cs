namespace Kestrova.Zandle.Data.Settings;

/// <summary>Where the game's own settings are stored.</summary>
public static class ZandleSettingsPrefsKey
{
    public const string SandboxModeCustomValue = "ks-zd-d-s-sandbox-mode-custom";
    public const string SandboxModeDefaultValue = "ks-zd-d-s-sandbox-mode-default";
}

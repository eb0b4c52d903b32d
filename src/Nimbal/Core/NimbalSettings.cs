using System.Globalization;

namespace Kestrova.Nimbal.Core;

/// <summary>What an installation sets for itself, through environment variables. None of it is ever logged.</summary>
public static class NimbalSettings
{
    /// <summary>The account of the e-mail sign-in that the makers use; empty where there is none.</summary>
    public static string EditorEmail => GetText("NIMBAL_EDITOR_EMAIL");

    public static string EditorPassword => GetText("NIMBAL_EDITOR_PASSWORD");

    /// <summary>Signs rows on a device without an identifier. Another value invalidates every row signed before.</summary>
    public static int FallbackDeviceSecret { get; } = GetNumber("NIMBAL_FALLBACK_DEVICE_SECRET", 48271, int.MaxValue);

    /// <summary>Derives a device's secret from its identifier. Another value invalidates every row signed before.</summary>
    public static int DeviceSecretMultiplier { get; } =
        GetNumber("NIMBAL_DEVICE_SECRET_MULTIPLIER", 16807, int.MaxValue / char.MaxValue);

    private static string GetText(string name) => Environment.GetEnvironmentVariable(name) ?? string.Empty;

    private static int GetNumber(string name, int defaultValue, int max) =>
        int.TryParse(GetText(name), NumberStyles.None, CultureInfo.InvariantCulture, out var value)
        && value > 0 && value <= max
            ? value
            : defaultValue;
}

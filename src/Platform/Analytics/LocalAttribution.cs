using System.Globalization;
using Kestrova.Engine;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Platform.Analytics;

/// <summary>Knows this installation only: nobody led the player to it, and it was first seen at a certain time.</summary>
public sealed class LocalAttribution : IInstallAttribution
{
    private const string InstallTimeKey = "platform-install-time";

    public CloudConditions Conditions { get; } = new();

    public string InstallId => Device.UniqueIdentifier;

    public Task<IReadOnlyDictionary<string, object>> FindConversionData()
    {
        if (!Preferences.HasKey(InstallTimeKey))
            Preferences.SetString(InstallTimeKey, WallClock.UtcNow.ToString("s", CultureInfo.InvariantCulture));
        IReadOnlyDictionary<string, object> data = new Dictionary<string, object>
        {
            ["install_source"] = "organic",
            ["install_time"] = Preferences.GetString(InstallTimeKey)!,
        };
        return Conditions.Call(() => data);
    }
}

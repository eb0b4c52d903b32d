using Kestrova.Engine;

namespace Kestrova.Platform.Analytics;

/// <summary>Where this device's events go, and who knows how the game came onto it.</summary>
public static class AnalyticsPlatform
{
    private static readonly GameSlot<IAnalyticsCollector> s_device = new();
    private static readonly GameSlot<IInstallAttribution> s_attribution = new();

    public static IAnalyticsCollector Device
    {
        get => s_device.GetOrCreate(LocalAnalytics.OfThisPlayer);
        set => s_device.Value = value;
    }

    public static IInstallAttribution Attribution
    {
        get => s_attribution.GetOrCreate(static () => new LocalAttribution());
        set => s_attribution.Value = value;
    }
}

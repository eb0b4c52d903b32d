namespace Kestrova.Platform.Analytics;

/// <summary>The services that hear how the game is played.</summary>
public enum AnalyticsService
{
    AppMetrics,
    Attribution,
    Cloud,
    SocialNetwork,
    Conversions,
}

/// <summary>One event as a service received it.</summary>
public sealed record AnalyticsEvent(AnalyticsService Service, string Name, IReadOnlyDictionary<string, object> Args);

/// <summary>Takes the events that are meant for the services.</summary>
public interface IAnalyticsCollector
{
    void Collect(AnalyticsService service, string eventName, IReadOnlyDictionary<string, object>? args);
}

/// <summary>Where this device's events go.</summary>
public static class AnalyticsPlatform
{
    public static IAnalyticsCollector Device { get; set; } = new LocalAnalytics();
}

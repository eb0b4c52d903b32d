namespace Kestrova.Platform.Analytics;

/// <summary>Takes what is meant for the services, from any thread.</summary>
public interface IAnalyticsCollector
{
    /// <summary>Opens a service for the application that the key stands for.</summary>
    /// <exception cref="InvalidOperationException">The service refuses.</exception>
    void Start(AnalyticsService service, string key);

    /// <summary>Whether what the service is told stands in the log as well.</summary>
    void SetLogging(AnalyticsService service, bool enabled);

    void Collect(AnalyticsService service, string name, IReadOnlyDictionary<string, object>? args, AnalyticsKind kind = AnalyticsKind.Event);
}

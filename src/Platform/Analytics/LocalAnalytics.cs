using Kestrova.Engine;

namespace Kestrova.Platform.Analytics;

/// <summary>Keeps the latest events in memory and sends none; a debug build also writes them to its log.</summary>
public sealed class LocalAnalytics : IAnalyticsCollector
{
    private const int Capacity = 500;

    private readonly Queue<AnalyticsEvent> _events = [];

    public IReadOnlyCollection<AnalyticsEvent> Events => _events;

    public void Collect(AnalyticsService service, string eventName, IReadOnlyDictionary<string, object>? args)
    {
        // A copy, for the caller may go on with its own.
        var received = new AnalyticsEvent(service, eventName, new Dictionary<string, object>(args ?? new Dictionary<string, object>()));
        _events.Enqueue(received);
        if (_events.Count > Capacity)
            _events.Dequeue();
        if (EngineLog.IsDebug && service == AnalyticsService.Cloud)
            EngineLog.Info($"event {eventName} {string.Join(' ', received.Args.Select(static arg => $"{arg.Key}={arg.Value}"))}");
    }
}

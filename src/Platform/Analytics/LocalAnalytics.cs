using Kestrova.Engine;

namespace Kestrova.Platform.Analytics;

/// <summary>Stands in for the services: keeps on the device what they are told, the latest of it in memory, and sends nothing.</summary>
/// <param name="journalFile">Where it outlives the game; nowhere when there is none.</param>
public sealed class LocalAnalytics(string? journalFile = null) : IAnalyticsCollector
{
    private const int Capacity = 500;

    private readonly Lock _gate = new();
    private readonly Queue<AnalyticsEvent> _records = [];
    private readonly HashSet<AnalyticsService> _logged = EngineLog.IsDebug ? [AnalyticsService.Cloud] : [];
    private readonly AnalyticsJournal? _journal = journalFile is null ? null : new(journalFile);

    /// <summary>Services that will not start.</summary>
    public HashSet<AnalyticsService> Refusing { get; } = [];

    public IReadOnlyCollection<AnalyticsEvent> Events => Records(AnalyticsKind.Event);

    public static LocalAnalytics OfThisPlayer()
    {
        // Without a game nobody would tell when to finish the file.
        if (GameHost.Current is not { } host)
            return new();
        var analytics = new LocalAnalytics(PlayerData.PathOf("analytics.jsonl"));
        host.Ended += analytics.Close;
        return analytics;
    }

    /// <summary>What of that kind came, the oldest first.</summary>
    public IReadOnlyCollection<AnalyticsEvent> Records(AnalyticsKind kind)
    {
        lock (_gate)
            return [.. _records.Where(record => record.Kind == kind)];
    }

    /// <summary>The key opens nothing here, and is not kept.</summary>
    public void Start(AnalyticsService service, string key)
    {
        if (Refusing.Contains(service))
            throw new InvalidOperationException($"{service} refuses to start");
    }

    public void SetLogging(AnalyticsService service, bool enabled)
    {
        lock (_gate)
            _ = enabled ? _logged.Add(service) : _logged.Remove(service);
    }

    public void Collect(AnalyticsService service, string name, IReadOnlyDictionary<string, object>? args, AnalyticsKind kind = AnalyticsKind.Event)
    {
        // A copy, for the caller may go on with its own.
        var received = new AnalyticsEvent(service, name, args is null ? new Dictionary<string, object>() : new Dictionary<string, object>(args), kind);
        bool isLogged;
        lock (_gate)
        {
            _records.Enqueue(received);
            if (_records.Count > Capacity)
                _records.Dequeue();
            isLogged = _logged.Contains(service);
        }

        _journal?.Add(received);
        if (isLogged && kind != AnalyticsKind.UserProperty)
            EngineLog.Info($"{service}: {name} {string.Join(' ', received.Args.Select(static arg => $"{arg.Key}={arg.Value}"))}");
    }

    /// <summary>Writes the rest to the journal, and nothing after that.</summary>
    public void Close() => _journal?.Close();
}

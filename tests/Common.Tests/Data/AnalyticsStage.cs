/*
 * Sets up a headless program with a local device, a collector and the analytics services, which
 * are created but not initialized. These hang on static properties, so a new stage replaces what
 * an earlier one left, and one stage at a time can be in use. Tests read what was sent from
 * Collector or Events and what was written from Log, and finish tasks through the host.
 */
using Kestrova.Common.Data.Analytics;
using Kestrova.Common.Data.Facebook;
using Kestrova.Common.Data.Firebase;
using Kestrova.Engine;
using Kestrova.Platform.Analytics;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Common.Tests.Data;

/// <summary>A started program with its analytics services, none of which has been initialized, and a device of its own.</summary>
internal sealed class AnalyticsStage : IDisposable
{
    /// <summary>
    /// Guarded by its own lock, since lines may be written by another thread while a test reads
    /// them.
    /// </summary>
    private readonly List<string> _log = [];

    /// <param name="requestsTimeout">Milliseconds that the services get for an answer.</param>
    public AnalyticsStage(int requestsTimeout = 10000)
    {
        // The event is static, so Dispose has to take the handler off again. Otherwise this stage
        // would go on noting the lines of later tests.
        EngineLog.Written += Note;
        CloudPlatform.Device = new LocalCloud(PlayerData.PathOf("cloud"), PlayerData.PathOf("session"));
        AnalyticsPlatform.Device = Collector;
        AnalyticsPlatform.Attribution = Attribution;
        FirebaseService.Create(requestsTimeout);
        FacebookService.Create();
        FacebookService.RequestsTimeout = TimeSpan.FromMilliseconds(requestsTimeout);
        AppsflyerService.Create();
        AppmetricaService.Create(["left-by-an-earlier-version"]);
    }

    public HeadlessHost Host { get; } = new();

    public LocalAnalytics Collector { get; } = new();

    public LocalAttribution Attribution { get; } = new();

    public static CloudConditions Cloud => CloudPlatform.Device.Conditions;

    public string Log
    {
        get
        {
            lock (_log)
                return string.Join('\n', _log);
        }
    }

    public IEnumerable<string> Events(AnalyticsService service) => Collector.Events.Where(sent => sent.Service == service).Select(static sent => sent.Name);

    public void Finish(Task task)
    {
        // The host keeps running until the task ends, and GetResult then throws whatever made it
        // fail.
        Host.Until(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    public T Finish<T>(Task<T> task)
    {
        // The cast picks the overload without a result. Without it the method would call itself
        // endlessly.
        Finish((Task)task);
        return task.Result;
    }

    public void Dispose()
    {
        Host.Dispose();
        // This timeout is static and outlives the stage, so it is set back to ten seconds for
        // whoever comes next.
        FacebookService.RequestsTimeout = TimeSpan.FromSeconds(10);
        EngineLog.Written -= Note;
    }

    private void Note(LogLevel level, string line)
    {
        lock (_log)
            _log.Add(line);
    }
}

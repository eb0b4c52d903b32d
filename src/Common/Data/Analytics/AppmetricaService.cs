/*
 * Passes events to the app-metrics side of the device's analytics. Create puts an instance into
 * the slot, Initialize starts the service and opens a gate, and LogEvent queues or sends depending
 * on that gate. Dispose closes the gate but keeps the queue, so a later Initialize sends what has
 * gathered. SetRemoteUserProperty does not look at the gate and goes to the platform at once.
 */
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Platform.Analytics;

namespace Kestrova.Common.Data.Analytics;

/// <summary>The app-metrics service. What is logged before it has started waits for the start.</summary>
public sealed class AppmetricaService : IDisposable
{
    public const string FirstLaunchPrefsKey = "ks-c-d-a-as-first-launch";

    private static readonly GameSlot<AppmetricaService> s_instance = new();

    private readonly bool _hasCustomFirstLaunchKey;
    private readonly Queue<(string Name, Dictionary<string, object>? Args)> _eventsQueue = [];
    private bool _initialized;

    /// <summary>
    /// One key that exists is enough to mark an update; a null list counts as none.
    /// </summary>
    private AppmetricaService(IEnumerable<string>? customPrefsKeyForFirstLaunch) =>
        _hasCustomFirstLaunchKey = customPrefsKeyForFirstLaunch?.Any(Preferences.HasKey) ?? false;

    public static AppmetricaService? Instance => s_instance.Value;

    /// <param name="customPrefsKeyForFirstLaunch">Preferences that only an earlier version can have left behind.</param>
    public static void Create(IEnumerable<string>? customPrefsKeyForFirstLaunch) =>
        s_instance.GetOrCreate(() => new(customPrefsKeyForFirstLaunch));

    public static void Destroy() => Instance?.Dispose();

    public void Initialize(string apiKey)
    {
        // Must be read before the key is written below, or a first launch would be reported as an
        // update too.
        var isUpdate = _hasCustomFirstLaunchKey || Preferences.HasKey(FirstLaunchPrefsKey);
        AnalyticsPlatform.Device.Start(AnalyticsService.AppMetrics, apiKey);
        AnalyticsPlatform.Device.Collect(AnalyticsService.AppMetrics, isUpdate ? "update" : "install", null, AnalyticsKind.Activation);
        // Only the presence of the key is tested, so the stored 0 carries no meaning.
        Preferences.SetInt(FirstLaunchPrefsKey, 0);
        // Must be set before the loop: LogEvent would otherwise put each event straight back into
        // the queue, and the loop would not end.
        _initialized = true;
        while (_eventsQueue.TryDequeue(out var waiting))
            LogEvent(waiting.Name, waiting.Args);
    }

    public void LogEvent(string eventName, Dictionary<string, object>? args)
    {
        if (!_initialized)
        {
            _eventsQueue.Enqueue((eventName, args));
            Log.PublicInfo($"appmetrica: event added to queue {eventName}");
            return;
        }

        Log.Info($"appmetrica: log event {eventName}");
        AnalyticsPlatform.Device.Collect(AnalyticsService.AppMetrics, eventName, args);
    }

    /// <param name="value">A number or a text.</param>
    public void SetRemoteUserProperty(string key, object value) => AnalyticsPlatform.Device.Collect(
        AnalyticsService.AppMetrics, key, new Dictionary<string, object> { ["value"] = value }, AnalyticsKind.UserProperty);

    /// <summary>From now on events wait again.</summary>
    public void Dispose() => _initialized = false;
}

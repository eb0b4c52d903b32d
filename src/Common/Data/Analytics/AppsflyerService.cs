/*
 * Hands events and ad revenue to the attribution side of the device's analytics and keeps the
 * answer about the install's origin. Create makes the one live component, and Initialize starts
 * the service, asks for the origin and then releases the events that LogEvent has queued.
 * GetConversationData waits on the answer that Initialize stored, so it needs that call first.
 * LogAdRevenue is static and uses neither the queue nor the instance.
 */
using System.Globalization;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Async;
using Kestrova.Core.Logs;
using Kestrova.Core.Utils;
using Kestrova.Engine;
using Kestrova.Platform.Analytics;

namespace Kestrova.Common.Data.Analytics;

/// <summary>The attribution service: takes events and ad revenue, and tells where this install came from.</summary>
public sealed class AppsflyerService : Component
{
    public const string LoggingEnabledPrefsKey = "ks-c-d-a-logging-enabled";

    private static AppsflyerService? s_instance;

    private readonly Queue<(string Name, Dictionary<string, object>? Args)> _eventsQueue = [];
    private bool _available;
    private Task<IReadOnlyDictionary<string, object>>? _conversationData;

    /// <summary>
    /// A destroyed component reads as null here, which lets Create go on to get another instead of
    /// throwing.
    /// </summary>
    public static AppsflyerService? Instance => s_instance is { IsDestroyed: false } ? s_instance : null;

    /// <summary>Whether the service writes a log of its own, from the next start on; none when nobody has decided.</summary>
    public static bool? IsLoggingEnabled
    {
        get => Preferences.HasKey(LoggingEnabledPrefsKey) ? Preferences.GetBool(LoggingEnabledPrefsKey) : null;
        set
        {
            if (value is { } enabled)
                Preferences.SetBool(LoggingEnabledPrefsKey, enabled);
            else
                Preferences.Delete(LoggingEnabledPrefsKey);
        }
    }

    /// <summary>The service's name for this install.</summary>
    public static string AppsFlyerId => AnalyticsPlatform.Attribution.InstallId;

    public static AppsflyerService Create() => Instance is null
        ? PersistentComponent.Get(ref s_instance, "AppsflyerService")
        : throw new InvalidOperationException("AppsflyerService already instantiated!");

    /// <summary>
    /// Goes to the platform at once, even before Initialize. An unknown mediation network throws
    /// while the dictionary is built, so nothing is collected then.
    /// </summary>
    public static void LogAdRevenue(AppsflyerAdRevenueArgs args) => AnalyticsPlatform.Device.Collect(
        AnalyticsService.Attribution,
        args.NetworkName,
        new Dictionary<string, object>
        {
            ["mediation_network"] = ConvertEntityNetworkTypeToAppsflyer(args.MediationNetwork),
            ["currency"] = args.CurrencyCode,
            ["revenue"] = args.Revenue,
            ["country"] = args.CountryCode,
            ["ad_unit"] = args.AdUnitIdentifier,
            ["placement"] = args.Placement,
            ["ad_type"] = args.AdType,
            ["revenue_precision"] = args.RevenuePrecision,
            ["network_placement"] = args.NetworkPlacement,
            ["dsp_name"] = args.DspName,
        },
        AnalyticsKind.AdRevenue);

    public void Initialize(string devKey, string appStoreAppId)
    {
        try
        {
            // The stored choice is handed over before the start; without one, the platform's own
            // setting is left alone.
            if (IsLoggingEnabled is { } enabled)
                AnalyticsPlatform.Device.SetLogging(AnalyticsService.Attribution, enabled);
            // Start takes a single text, so both values are joined by a colon: "abc" and "42"
            // become "abc:42".
            AnalyticsPlatform.Device.Start(AnalyticsService.Attribution, $"{devKey}:{appStoreAppId}");
            _conversationData = AnalyticsPlatform.Attribution.FindConversionData();
        }
        catch (Exception exception)
        {
            Log.PublicWarning("Appsflyer init error!");
            Log.Error(exception);
        }

        // Also reached after a failed start. If no answer was stored, a completed empty one takes
        // its place, so GetConversationData returns nothing instead of complaining that Initialize
        // was not called.
        _conversationData ??= Task.FromResult(Nothing());
        // Set even when the start failed, so later events go to the platform and no longer queue.
        // It has to precede the loop, because LogEvent would otherwise queue each event again
        // without end.
        _available = true;
        while (_eventsQueue.TryDequeue(out var waiting))
            LogEvent(waiting.Name, waiting.Args);
    }

    public void LogEvent(string eventName, Dictionary<string, object>? args)
    {
        if (!_available)
        {
            _eventsQueue.Enqueue((eventName, args));
            Log.PublicInfo($"appsflyer: event added to queue {eventName}");
            return;
        }

        // Every event carries af_revenue, "0" unless the arguments bring their own. Values are
        // sent as text and nulls are left out: af_revenue 1.5, level 3 and a null name become
        // "1.5" and "3", with a point in any culture.
        var texts = new Dictionary<string, object> { ["af_revenue"] = "0" };
        foreach (var (key, value) in args ?? [])
        {
            if (value is not null)
                texts[key] = Convert.ToString(value, CultureInfo.InvariantCulture)!;
        }

        Log.PublicInfo($"appsflyer: log event {eventName}");
        AnalyticsPlatform.Device.Collect(AnalyticsService.Attribution, eventName, texts);
    }

    /// <summary>Where this install came from; nothing when the answer fails or takes longer than that.</summary>
    public async Task<IReadOnlyDictionary<string, object>> GetConversationData(TimeSpan timeout)
    {
        // The method is async, so this exception reaches the caller through the returned task.
        var answer = _conversationData ?? throw new InvalidOperationException("Call Initialize(...) before request conversation data");
        await answer.RealTimeout(timeout);
        return answer.GetResult(Nothing());
    }

    private static IReadOnlyDictionary<string, object> Nothing() => new Dictionary<string, object>();

    /// <summary>
    /// A new member of the enum needs its name here before LogAdRevenue can accept it.
    /// </summary>
    private static string ConvertEntityNetworkTypeToAppsflyer(AppsflyerAdRevenueMediationNetworkType type) => type switch
    {
        AppsflyerAdRevenueMediationNetworkType.Appodeal => "appodeal",
        AppsflyerAdRevenueMediationNetworkType.ApplovinMax => "applovin_max",
        _ => throw new NotImplementedException($"{type} is not supported!"),
    };
}

/*
 * Sends analytics events through the device's AnalyticsPlatform, with one class per platform. The
 * methods differ only in the AnalyticsService value they pass to Collect, which names the
 * destination; event name and arguments are handed on unchanged, null arguments included. The
 * classes hold no state.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Platform.Analytics;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class AppmetricaRepositrory : IAppmetricaRepository
{
    public void LogEvent(string eventName, Dictionary<string, object>? args) =>
        AnalyticsPlatform.Device.Collect(AnalyticsService.AppMetrics, eventName, args);
}

/// <inheritdoc />
public sealed class AppsflyerRepository : IAppsflyerRepository
{
    public void LogEvent(string eventName, Dictionary<string, object>? args) =>
        AnalyticsPlatform.Device.Collect(AnalyticsService.Attribution, eventName, args);
}

/// <inheritdoc />
public sealed class FirebaseRepository : IFirebaseRepository
{
    public void LogEvent(string eventName, Dictionary<string, object>? args) =>
        AnalyticsPlatform.Device.Collect(AnalyticsService.Cloud, eventName, args);
}

/// <inheritdoc />
public sealed class FacebookRepository : IFacebookRepository
{
    public void LogEvent(string eventName, Dictionary<string, object>? args) =>
        AnalyticsPlatform.Device.Collect(AnalyticsService.SocialNetwork, eventName, args);

    /// <summary>
    /// Has a destination of its own and does not call LogEvent, so an event meant for both takes
    /// two calls.
    /// </summary>
    public void LogConversionEvent(string eventName, Dictionary<string, object>? args) =>
        AnalyticsPlatform.Device.Collect(AnalyticsService.Conversions, eventName, args);
}

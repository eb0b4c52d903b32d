/*
 * Forwards attribution and analytics calls to AppsflyerService. Members that go through Service
 * throw InvalidOperationException until the instance exists; the id, the logging switch and ad
 * revenue use static members and skip that check.
 */
using Kestrova.Common.Data.Analytics;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class AppsflyerRepository : IAppsflyerRepository
{
    /// <summary>
    /// Upper limit handed to the service for its wait for conversion data; what happens on expiry
    /// is decided there.
    /// </summary>
    private static readonly TimeSpan s_conversationDataTimeout = TimeSpan.FromSeconds(10);

    public bool IsLoggingEnabled
    {
        // A switch that is null reads as off.
        get => AppsflyerService.IsLoggingEnabled ?? false;
        set => AppsflyerService.IsLoggingEnabled = value;
    }

    private static AppsflyerService Service =>
        AppsflyerService.Instance ?? throw new InvalidOperationException("AppsflyerService not created!");

    public void Initialize(string devKey, string appStoreAppId) => Service.Initialize(devKey, appStoreAppId);

    public Task<IReadOnlyDictionary<string, object>> GetConversationData() => Service.GetConversationData(s_conversationDataTimeout);

    public string GetAppsflyerId() => AppsflyerService.AppsFlyerId;

    public void LogEvent(string eventName, Dictionary<string, object>? args) => Service.LogEvent(eventName, args);

    public void LogAdRevenue(AppsflyerAdRevenueArgs args) => AppsflyerService.LogAdRevenue(args);
}

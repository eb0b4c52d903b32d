using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The attribution service.</summary>
public interface IAppsflyerRepository : IEventsRepository
{
    bool IsLoggingEnabled { get; set; }

    void Initialize(string devKey, string appStoreAppId);

    /// <summary>Where this install came from; nothing when that is not known within ten seconds.</summary>
    Task<IReadOnlyDictionary<string, object>> GetConversationData();

    string GetAppsflyerId();

    void LogAdRevenue(AppsflyerAdRevenueArgs args);
}

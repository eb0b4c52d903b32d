using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>The signed statistics of the users that this device knows.</summary>
public interface ILocalUsersGamesStatisticsRepository
{
    IReadOnlyList<LocalUserGameStatisticsItem> GetLocalUserGameStatistics(string userId);

    IReadOnlyList<LocalUserGameStatisticsItem> GetLocalUserGameStatistics(string userId, string gameTypeId);

    void AddOrIgnoreLocalUserGameStatistics(IEnumerable<LocalUserGameStatisticsItem> items);

    /// <remarks>
    /// A row without a token is what others see of a player. It replaces nothing that the cloud lacks of one who has signed out here.
    /// </remarks>
    void AddOrUpdateLocalUserGameStatistics(IEnumerable<LocalUserGameStatisticsItem> items);

    /// <summary>Changes the rows that exist and adds none.</summary>
    void UpdateLocalUserGameStatistics(IEnumerable<LocalUserGameStatisticsItem> items);

    void SetLocalUserGameStatisticsDirty(string userId, bool isDirty);

    /// <summary>The statistic as the cloud last knew it; none when the cloud never did.</summary>
    LocalUserGameStatisticsItem? GetAgreedLocalUserGameStatistics(UserGameStatisticsItem item);
}

/*
 * Ties the merging and pushing of SyncedNumbers to a player's overall statistics, across games and
 * apart from seasons. The document name is the same for each player, so the user id is what tells
 * their records of sent numbers apart.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>What this device's player has reached in all games.</summary>
internal sealed class UserNumbers(
    IDatabase database, IGamesPropertiesRepository properties, ILocalUsersGamesStatisticsRepository statistics, string userId)
    : StatisticsNumbers(database, properties, userId, "statistics")
{
    /// <summary>
    /// A row that fails the check is left out of pushes, and a merge overwrites it if the cloud has
    /// that number.
    /// </summary>
    protected override IEnumerable<(UserGameStatisticsItem Item, bool IsDirty)> ReadAuthenticRows() =>
        statistics.GetLocalUserGameStatistics(UserId)
            .Where(LocalUserGameStatisticsItemAuthenticator.IsAuthentic)
            .Select(row => (row.StatisticsItem, row.IsDirty));

    /// <summary>
    /// An agreed row that fails the check counts as none.
    /// </summary>
    protected override PropertyValue? FindAgreedValue(UserGameStatisticsItem item) =>
        statistics.GetAgreedLocalUserGameStatistics(item) is { } agreed && LocalUserGameStatisticsItemAuthenticator.IsAuthentic(agreed)
            ? agreed.StatisticsItem.GamePropertyValue.PropertyValue
            : null;

    /// <summary>
    /// Sets the mark explicitly, because a merge writes clean cloud values as well as dirty sums.
    /// </summary>
    protected override void Write(UserGameStatisticsItem item, bool isDirty) =>
        statistics.AddOrUpdateLocalUserGameStatistics([LocalUserGameStatisticsItem.CreateChanged(item) with { IsDirty = isDirty }]);
}

using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>The statistics of this device's player, by game and property.</summary>
internal sealed class UserNumbers(
    IDatabase database, IGamesPropertiesRepository properties, ILocalUsersGamesStatisticsRepository statistics, string userId)
    : SyncedNumbers(database, userId, "statistics")
{
    public override IReadOnlyList<SyncedNumber> Read()
    {
        var methods = properties.GetGamesProperties().ToDictionary(property => property.Id, property => property.UpdateMethod);
        return
        [
            .. from row in statistics.GetLocalUserGameStatistics(UserId)
               where LocalUserGameStatisticsItemAuthenticator.IsAuthentic(row)
               let value = row.StatisticsItem.GamePropertyValue
               select new SyncedNumber(
                   StatisticsNames.Create(row.StatisticsItem),
                   value.PropertyValue,
                   row.IsDirty ? GetAgreedValue(row.StatisticsItem) : value.PropertyValue,
                   methods[value.GamePropertyId],
                   row.IsDirty),
        ];
    }

    protected override void Write(string name, PropertyValue value, bool isDirty)
    {
        var item = StatisticsNames.CreateItem(UserId, name, value);
        statistics.AddOrUpdateLocalUserGameStatistics([LocalUserGameStatisticsItem.CreateChanged(item) with { IsDirty = isDirty }]);
    }

    private PropertyValue GetAgreedValue(UserGameStatisticsItem item) =>
        statistics.GetAgreedLocalUserGameStatistics(item) is { } agreed && LocalUserGameStatisticsItemAuthenticator.IsAuthentic(agreed)
            ? agreed.StatisticsItem.GamePropertyValue.PropertyValue
            : new(item.GamePropertyValue.PropertyValue.Type);
}

/*
 * Turns statistics rows into the named numbers that SyncedNumbers merges and pushes, and back into
 * rows when it writes. Subclasses supply the storage: Read draws on their authentic rows and
 * agreed values, and the sealed Write by name ends in their Write by item.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Games;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>Numbers that are statistics: each belongs to a game and changes as its property says.</summary>
internal abstract class StatisticsNumbers(
    IDatabase database, IGamesPropertiesRepository properties, string userId, string document)
    : SyncedNumbers(database, userId, document)
{
    public static string CreateName(UserGameStatisticsItem item) => $"{item.GameId}/{item.GamePropertyValue.GamePropertyId}";

    public static UserGameStatisticsItem CreateItem(string userId, string name, PropertyValue value)
    {
        // Only the first slash counts, so a game id must not contain one, while a property id may.
        var end = name.IndexOf('/');
        return new(userId, name[..end], new(name[(end + 1)..], value));
    }

    public override IReadOnlyList<SyncedNumber> Read()
    {
        // A row whose property is missing here makes the lookup below throw. A clean row is its
        // own agreed value. A dirty row of 12 with 10 agreed lets a Sum property add 2 to the
        // cloud's number; with none agreed, it adds all 12.
        var methods = properties.GetGamesProperties().ToDictionary(property => property.Id, property => property.UpdateMethod);
        return
        [
            .. from row in ReadAuthenticRows()
               let propertyId = row.Item.GamePropertyValue.GamePropertyId
               let value = row.Item.GamePropertyValue.PropertyValue
               let agreed = row.IsDirty ? FindAgreedValue(row.Item) ?? new PropertyValue(value.Type) : value
               select new SyncedNumber(CreateName(row.Item), value, agreed, methods[propertyId], row.IsDirty),
        ];
    }

    protected abstract IEnumerable<(UserGameStatisticsItem Item, bool IsDirty)> ReadAuthenticRows();

    protected abstract PropertyValue? FindAgreedValue(UserGameStatisticsItem item);

    protected abstract void Write(UserGameStatisticsItem item, bool isDirty);

    protected sealed override void Write(string name, PropertyValue value, bool isDirty) =>
        Write(CreateItem(UserId, name, value), isDirty);
}

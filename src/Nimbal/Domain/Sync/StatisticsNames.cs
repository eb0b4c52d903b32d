/*
 * Joins a game id and a property id into one name and splits it again.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>Names a statistic by its game and property.</summary>
internal static class StatisticsNames
{
    public static string Create(UserGameStatisticsItem item) => $"{item.GameId}/{item.GamePropertyValue.GamePropertyId}";

    public static UserGameStatisticsItem CreateItem(string userId, string name, PropertyValue value)
    {
        // Splits at the first slash: "a/b/c" gives game "a" and property "b/c". Without a slash
        // the next line throws.
        var end = name.IndexOf('/');
        return new(userId, name[..end], new(name[(end + 1)..], value));
    }
}

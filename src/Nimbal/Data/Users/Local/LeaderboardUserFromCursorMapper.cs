/*
 * Turns one row of the leaderboard query into a user, a score and a position. Columns are looked
 * up by name, so the query has to supply each name used here, including the user's id as plain ID
 * despite its joins.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Reads a ranked row: a user, its statistic and, from the row's place in the result, its position.</summary>
public sealed class LeaderboardUserFromCursorMapper(
    IEntryValueDeserializer valueDeserializer,
    IMapper<string, GamePropertyType> typeMapper) : IMapper<ICursor, LeaderboardUser>
{
    public LeaderboardUser Map(ICursor input)
    {
        var user = new User(
            input.GetString(UsersScheme.Id),
            input.GetString(UsersScheme.Name),
            input.GetString(UsersScheme.Avatar),
            input.GetString(UsersScheme.Country),
            input.GetLong(UsersScheme.CreatedAt),
            input.GetLong(UsersScheme.UpdatedAt));
        // The type has to be known first, because the value is stored as text and the deserializer
        // needs the type to read it.
        var type = typeMapper.Map(input.GetString(GamesPropertiesScheme.GamePropertyTypeId));
        var value = valueDeserializer.Deserialize(input.GetString(UsersGamesStatisticsScheme.GamePropertyValue), type);
        var propertyId = input.GetString(UsersGamesStatisticsScheme.GamePropertyId);
        // The position is no column: it comes from the cursor, so the ORDER BY of the query
        // decides it.
        return new LeaderboardUser(user, new GamePropertyValue(propertyId, value), input.GetPosition());
    }
}

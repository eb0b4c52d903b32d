/*
 * Builds a signed statistic from one joined row. The type comes from GAMES_PROPERTIES and is read
 * before the value, whose stored text cannot be turned back into a value without it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Reads a row of USERS_GAMES_STATISTICS joined with the type of its property.</summary>
public sealed class LocalUserGameStatisticsItemFromCursorMapper(
    IMapper<string, GamePropertyType> typeMapper,
    IEntryValueDeserializer valueDeserializer) : IMapper<ICursor, LocalUserGameStatisticsItem>
{
    public LocalUserGameStatisticsItem Map(ICursor input)
    {
        var type = typeMapper.Map(input.GetString(GamesPropertiesScheme.GamePropertyTypeId));
        var value = valueDeserializer.Deserialize(input.GetString(UsersGamesStatisticsScheme.GamePropertyValue), type);
        // The token is passed on as stored and not checked here.
        // LocalUserProfile.GetAuthenticStatistics does that before statistics go to the cloud, so
        // a row with a wrong token can still be read and shown.
        return new LocalUserGameStatisticsItem(
            new UserGameStatisticsItem(
                input.GetString(UsersGamesStatisticsScheme.UserId),
                input.GetString(UsersGamesStatisticsScheme.GameId),
                new GamePropertyValue(input.GetString(UsersGamesStatisticsScheme.GamePropertyId), value)),
            input.GetString(UsersGamesStatisticsScheme.Token),
            input.GetBool(UsersGamesStatisticsScheme.IsDirty));
    }
}

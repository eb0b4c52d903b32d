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
    private readonly IMapper<string, GamePropertyType> _typeMapper = typeMapper;
    private readonly IEntryValueDeserializer _valueDeserializer = valueDeserializer;

    public LocalUserGameStatisticsItem Map(ICursor input)
    {
        var type = _typeMapper.Map(input.GetString(GamesPropertiesScheme.GamePropertyTypeId));
        var value = _valueDeserializer.Deserialize(input.GetString(UsersGamesStatisticsScheme.GamePropertyValue), type);
        return new LocalUserGameStatisticsItem(
            new UserGameStatisticsItem(
                input.GetString(UsersGamesStatisticsScheme.UserId),
                input.GetString(UsersGamesStatisticsScheme.GameId),
                new GamePropertyValue(input.GetString(UsersGamesStatisticsScheme.GamePropertyId), value)),
            input.GetString(UsersGamesStatisticsScheme.Token),
            input.GetBool(UsersGamesStatisticsScheme.IsDirty));
    }
}

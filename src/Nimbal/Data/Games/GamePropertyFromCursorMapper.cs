/*
 * Builds a game property from the cursor's row. The id is taken as it is, while the type and the
 * update method are stored as ids, which the injected mappers translate; a query must select all
 * three columns.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Games;

/// <summary>Reads a row of GAMES_PROPERTIES.</summary>
public sealed class GamePropertyFromCursorMapper(
    IMapper<string, GamePropertyType> typeMapper,
    IMapper<string, GamePropertyUpdateMethod> updateMethodMapper) : IMapper<ICursor, GameProperty>
{
    public GameProperty Map(ICursor input) => new(
        input.GetString(GamesPropertiesScheme.Id),
        typeMapper.Map(input.GetString(GamesPropertiesScheme.GamePropertyTypeId)),
        updateMethodMapper.Map(input.GetString(GamesPropertiesScheme.GamePropertyUpdateMethodId)));
}

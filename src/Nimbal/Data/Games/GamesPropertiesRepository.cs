/*
 * Queries GAMES_PROPERTIES for the whole table or for one id, and lets the mapper build the
 * properties.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Games;

/// <summary>Reads GAMES_PROPERTIES.</summary>
public sealed class GamesPropertiesRepository(IDatabase database, IMapper<ICursor, GameProperty> mapper)
    : IGamesPropertiesRepository
{
    public IReadOnlyList<GameProperty> GetGamesProperties() =>
        database.Fetch("SELECT * FROM GAMES_PROPERTIES;", mapper);

    /// <summary>
    /// The list pattern takes the first row and gives null when no row has the id.
    /// </summary>
    public GameProperty? GetGameProperty(string id) =>
        database.Fetch("SELECT * FROM GAMES_PROPERTIES WHERE ID = ?;", mapper, id) is [var property, ..]
            ? property
            : null;
}

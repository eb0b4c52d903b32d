/*
 * Lists the ids of the stored games, with a column mapper that reads the one selected column.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.Games;

/// <summary>Reads GAMES.</summary>
public sealed class GamesRepository(IDatabase database) : IGamesRepository
{
    private readonly ColumnValueMapper<string> _idMapper = new(GamesScheme.Id);

    public IReadOnlyList<string> GetGames() => database.Fetch("SELECT ID FROM GAMES;", _idMapper);
}

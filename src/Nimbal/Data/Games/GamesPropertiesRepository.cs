using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Games;

/// <summary>Reads GAMES_PROPERTIES.</summary>
public sealed class GamesPropertiesRepository(IDatabase database, IMapper<ICursor, GameProperty> mapper)
    : IGamesPropertiesRepository
{
    private readonly IDatabase _database = database;
    private readonly IMapper<ICursor, GameProperty> _mapper = mapper;

    public IReadOnlyList<GameProperty> GetGamesProperties() =>
        _database.Fetch("SELECT * FROM GAMES_PROPERTIES;", _mapper);

    public GameProperty? GetGameProperty(string id) =>
        _database.Fetch("SELECT * FROM GAMES_PROPERTIES WHERE ID = ?;", _mapper, id) is [var property, ..]
            ? property
            : null;
}

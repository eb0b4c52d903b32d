using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Games;

/// <summary>The statistics that the games keep.</summary>
public interface IGamesPropertiesRepository
{
    IReadOnlyList<GameProperty> GetGamesProperties();

    GameProperty? GetGameProperty(string id);
}

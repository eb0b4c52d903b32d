using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The game's door to the tournaments.</summary>
public interface IZandleTournamentsRepository
{
    /// <summary>The tournament that is running or announced.</summary>
    Task<ZandleTournamentResult> GetAvailableTournament(LoadingMode loadingMode);

    /// <summary>Registers the player in the tournament and adds one game's statistics.</summary>
    Task SaveTournamentGameStatistics(string tournamentId, GameStatistics gameStatistics);
}

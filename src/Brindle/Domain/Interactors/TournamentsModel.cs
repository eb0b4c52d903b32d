/*
 * Passes tournament requests on to one repository, with the loading mode chosen by the caller, and
 * keeps nothing between calls.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class TournamentsModel : ITournamentsModel
{
    private readonly ITournamentsRepository _tournamentsRepository = new TournamentsRepository();

    /// <summary>
    /// The info may be null, and callers have to handle that before they ask for the players by
    /// tournament id.
    /// </summary>
    public Task<PlayerTournamentInfo?> GetPlayerTournamentInfo(LoadingMode loadingMode, TournamentClass tournamentClass) =>
        _tournamentsRepository.GetPlayerTournamentInfo(loadingMode, tournamentClass);

    public Task<List<TournamentPlayer>> GetTournamentPlayers(LoadingMode loadingMode, string tournamentId) =>
        _tournamentsRepository.GetTournamentPlayers(loadingMode, tournamentId);
}

using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>Without a server no tournament takes place.</remarks>
public sealed class TournamentsRepository : ITournamentsRepository
{
    public Task<bool> RegisterPlayerInTournaments() => Task.FromResult(false);

    public Task<PlayerTournamentInfo?> GetPlayerTournamentInfo(LoadingMode loadingMode, TournamentClass tournamentClass) =>
        Task.FromResult<PlayerTournamentInfo?>(null);

    public Task<List<TournamentPlayer>> GetTournamentPlayers(LoadingMode loadingMode, string tournamentId) =>
        Task.FromResult<List<TournamentPlayer>>([]);
}

using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Repositories;

/// <summary>The game without tournaments: none is ever announced, so none can be played for.</summary>
public sealed class ZandleTournamentsRepository : IZandleTournamentsRepository
{
    public Task<ZandleTournamentResult> GetAvailableTournament(LoadingMode loadingMode) =>
        Task.FromResult(new ZandleTournamentResult(OperationResult.Success, null));

    public Task SaveTournamentGameStatistics(string tournamentId, GameStatistics gameStatistics) =>
        Task.FromException(new InvalidOperationException($"There is no tournament '{tournamentId}'."));
}

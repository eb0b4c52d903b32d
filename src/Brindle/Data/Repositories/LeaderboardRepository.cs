using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class LeaderboardRepository : ILeaderboardRepository
{
    public Task<List<TournamentPlayer>> GetLeaderboardPlayers(LoadingMode loadingMode) => throw new NotImplementedException();
}

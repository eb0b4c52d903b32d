/*
 * Hands leaderboard requests to the leaderboard repository in the loading mode the caller chose,
 * with no state or error handling, so failures reach the caller.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class LeaderboardModel : ILeaderboardModel
{
    private readonly ILeaderboardRepository _leaderboardRepository = new LeaderboardRepository();

    public Task<List<TournamentPlayer>> GetLeaderboardPlayers(LoadingMode loadingMode) => _leaderboardRepository.GetLeaderboardPlayers(loadingMode);
}

using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Domain;
using Kestrova.Nimbal.Domain.Tournaments;

namespace Kestrova.Nimbal.Features.Authorization;

/// <summary>What the cloud still lacks of a player, from all runs of the game before.</summary>
/// <param name="pushes">Those that need no more than the user.</param>
public sealed class UnsentRecords(
    IReadOnlyList<IAsyncCommand<int, UserIdArgument>> pushes,
    ILocalTournamentsPlayersGamesStatisticsRepository seasonStatistics,
    IPushTournamentSeasonStatisticsUseCase pushSeasonStatistics,
    IPushTournamentPlayerResultsUseCase pushResults,
    IPushTournamentPlayerRewardsUseCase pushRewards)
{
    /// <summary>Sends it piece by piece. A push that fails repeats itself.</summary>
    public async Task Push(string userId)
    {
        foreach (var push in pushes)
            await push.Execute(new UserIdArgument(userId));
        foreach (var (tournamentId, seasonId) in seasonStatistics.GetDirtySeasons(userId))
            await pushSeasonStatistics.Execute(new(userId, tournamentId, seasonId));
        await pushResults.Execute(new(userId, InvalidateCreatedAt: false));
        await pushRewards.Execute(new(userId));
    }
}

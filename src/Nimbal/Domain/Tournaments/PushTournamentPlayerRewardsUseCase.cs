/*
 * Sends a user's tournament rewards to the cloud, one record for each combination of user,
 * tournament, season, game, property and place. Execute reads the local rows, CreateGroup turns
 * each group into a record holding only the rewards that pass IsAuthentic, and ConfirmPushed is
 * handed over as the confirmation. Runs pass through a queue held by the instance, so pushes meet
 * there only when callers share the instance.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Whose rewards are pushed.</summary>
public readonly record struct PushTournamentPlayerRewardsUseCaseArgs(string UserId);

/// <summary>Sends the rewards of every season in which the cloud lacks one; false when it failed.</summary>
public interface IPushTournamentPlayerRewardsUseCase : IAsyncCommand<bool, PushTournamentPlayerRewardsUseCaseArgs>;

/// <inheritdoc cref="IPushTournamentPlayerRewardsUseCase"/>
public sealed class PushTournamentPlayerRewardsUseCase(
    ILocalTournamentsPlayersRewardsRepository localRewards, IRemoteTournamentsPlayersRewardsRepository remoteRewards)
    : IPushTournamentPlayerRewardsUseCase
{
    private readonly PushQueue _queue = new();

    /// <summary>
    /// The queue yields a number, and only 0 counts as success. The grouping is lazy: CreateGroup
    /// and its warnings run while the remote repository walks through the groups.
    /// </summary>
    public async Task<bool> Execute(PushTournamentPlayerRewardsUseCaseArgs args) => await _queue.Run(args, () => LocalRows.Push(
        () => localRewards.GetAllSeasonsLocalTournamentPlayerRewards(args.UserId, isDirty: true),
        rows => remoteRewards.CreateOrUpdateRemoteTournamentPlayerRewards(
            rows.GroupBy(row => row.GetGroupId()).Select(CreateGroup)),
        localRewards.ConfirmPushed,
        () => NBLog.LogMessage("Nothing to push: all tournaments rewards are clean!"),
        NBLog.LogPublicWarning)) == 0;

    private static PlainTournamentPlayerRewards CreateGroup(
        IGrouping<TournamentPlayerRewardGroupId, LocalTournamentPlayerReward> rows)
    {
        var (userId, tournamentId, seasonId, gameId, gamePropertyId, place) = rows.Key;
        var rewards = rows.Where(IsAuthentic).Select(row => new PlainReward(row.Reward.Reward)).ToList();
        // A group has at least one row, so First cannot fail; if no row is authentic, the group
        // still goes out with an empty list.
        return new(userId, tournamentId, seasonId, gameId, gamePropertyId, place, rewards, rows.First().Reward.ReceivedAt);
    }

    private static bool IsAuthentic(LocalTournamentPlayerReward row)
    {
        var isAuthentic = LocalTournamentPlayerRewardAuthenticator.IsAuthentic(row);
        if (!isAuthentic)
            NBLog.LogWarning($"{row} is not authentic!");
        return isAuthentic;
    }
}

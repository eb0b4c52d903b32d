/*
 * Brings a user's rewards from the cloud into the local database. The cloud keeps one document per
 * group of rewards, while the local table has one row per reward, so Execute flattens the
 * documents and CreateRow copies the shared fields into each row. Stub seasons and rewards are
 * written in one transaction.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Whose rewards are pulled.</summary>
public readonly record struct PullTournamentPlayerRewardsUseCaseArgs(string UserId, bool EncryptWithToken);

/// <summary>Copies a user's rewards from the cloud.</summary>
public interface IPullTournamentPlayerRewardsUseCase : IAsyncCommand<bool, PullTournamentPlayerRewardsUseCaseArgs>;

/// <inheritdoc cref="IPullTournamentPlayerRewardsUseCase"/>
public sealed class PullTournamentPlayerRewardsUseCase(
    IDatabase database,
    ITournamentsSeasonsRepository seasons,
    ILocalTournamentsPlayersRewardsRepository localRewards,
    IRemoteTournamentsPlayersRewardsRepository remoteRewards)
    : IPullTournamentPlayerRewardsUseCase
{
    public async Task<bool> Execute(PullTournamentPlayerRewardsUseCaseArgs args)
    {
        var documents = await remoteRewards.GetRemoteTournamentPlayerRewards(args.UserId);
        var confirmed = documents
            .Where(document => !document.IsDirty)
            .Select(document => document.PlainTournamentPlayerRewards)
            .ToList();
        database.InTransaction(() =>
        {
            // Rewards are only given for seasons that have ended, so the stubs are Completed. They
            // are added ahead of the rewards that name them.
            seasons.AddOrIgnore(confirmed.Select(rewards => StubSeasons.Create(
                rewards.TournamentSeasonId, rewards.TournamentId, TournamentSeasonState.Completed)));
            // Rewards of an unknown type are left out: a document with three rewards, one of them
            // unknown, gives two rows.
            localRewards.AddOrReplace(
                from rewards in confirmed
                from reward in rewards.Rewards
                where reward.RewardType != RewardType.Unknown
                select CreateRow(rewards, reward, args.EncryptWithToken));
        });
        // Having no rewards counts as success too.
        return true;
    }

    private static LocalPlainTournamentPlayerReward CreateRow(
        PlainTournamentPlayerRewards rewards, PlainReward reward, bool encryptWithToken)
    {
        var row = new PlainTournamentPlayerReward(
            rewards.UserId, rewards.TournamentId, rewards.TournamentSeasonId, rewards.GameId, rewards.GamePropertyId,
            rewards.Place, reward, rewards.ReceivedAt);
        // The token is computed from the whole row, which therefore has to be complete first.
        var token = encryptWithToken ? LocalTournamentPlayerRewardAuthenticator.CreateToken(row) : string.Empty;
        return new(row, token, IsDirty: false);
    }
}

/*
 * Pushes what one user played in one tournament season. FindUnsent decides whether there is
 * anything to send; Push then reads the player from the cloud, or creates and rereads them, stores
 * that copy locally and only afterwards sends the changed numbers together with the revision it
 * read. An exception on the way leaves the later steps undone.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Whose statistics of which season are pushed.</summary>
public readonly record struct PushTournamentSeasonStatisticsUseCaseArgs(
    string UserId, string TournamentId, string TournamentSeasonId);

/// <summary>Adds to the season in the cloud what was played here; false when it failed.</summary>
public interface IPushTournamentSeasonStatisticsUseCase : IAsyncCommand<bool, PushTournamentSeasonStatisticsUseCaseArgs>;

/// <inheritdoc cref="IPushTournamentSeasonStatisticsUseCase"/>
/// <remarks>A player is made in the cloud only after it said that it knows none: another device may have joined long ago.</remarks>
public sealed class PushTournamentSeasonStatisticsUseCase(
    IDatabase database,
    IGamesRepository games,
    IGamesPropertiesRepository gamesProperties,
    ILocalTournamentsPlayersProfilesRepository localProfiles,
    ILocalTournamentsPlayersGamesStatisticsRepository localStatistics,
    IRemoteTournamentsPlayersProfilesRepository remoteProfiles,
    IRemoteTournamentsPlayersGamesStatisticsRepository remoteStatistics,
    ICreateRemoteTournamentPlayerProfileUseCase createRemoteProfile,
    ISaveRemoteTournamentPlayerProfileUseCase saveRemoteProfile)
    : IPushTournamentSeasonStatisticsUseCase
{
    private readonly PushQueue _queue = new();

    public async Task<bool> Execute(PushTournamentSeasonStatisticsUseCaseArgs args) => await _queue.Run(args, () => LocalRows.Push(
        () => FindUnsent(args),
        () => Push(args),
        () => NBLog.LogMessage("Nothing to push: all season statistics are clean!"),
        NBLog.LogPublicWarning)) == 0;

    /// <summary>
    /// Gives one profile or none and serves only to tell whether a push is due: Push takes the args
    /// and reads for itself. A dirty player row is enough on its own, so a player who joined but
    /// has no changed numbers is still made in the cloud.
    /// </summary>
    private IEnumerable<LocalTournamentPlayerProfile> FindUnsent(PushTournamentSeasonStatisticsUseCaseArgs args) =>
        localProfiles.GetLocalTournamentPlayerProfile(args.TournamentId, args.TournamentSeasonId, args.UserId) is { } profile
        && (profile.LocalTournamentPlayer.IsDirty || profile.UserGameStatistics.Any(IsUnsent))
            ? [profile]
            : [];

    /// <summary>
    /// A changed row that fails the authenticity check does not count, so such rows alone start no
    /// push.
    /// </summary>
    private static bool IsUnsent(LocalTournamentPlayerGameStatisticsItem row) =>
        row.IsDirty && LocalTournamentPlayerGameStatisticsItemAuthenticator.IsAuthentic(row);

    private async Task Push(PushTournamentSeasonStatisticsUseCaseArgs args)
    {
        var (userId, tournamentId, seasonId) = args;
        SyncedNumbers.CheckAccount(userId);
        var profile = await Read(args) ?? await Create(args);
        // Stops before the local save and before any numbers are sent while the cloud's copy is
        // marked dirty.
        UnsettledDocumentException.ThrowIf(profile.IsDirty);
        // Has to come before the numbers are pushed: for the device's own player the save merges
        // the cloud's values through SeasonNumbers for the same user and season, and the push
        // below works on that state.
        saveRemoteProfile.Execute(new(profile, EncryptWithToken: true));

        var numbers = new SeasonNumbers(database, gamesProperties, localStatistics, userId, tournamentId, seasonId);
        await numbers.Push((pushId, changed) => remoteStatistics.CreateOrUpdateRemoteTournamentPlayerGameStatistics(
            userId,
            seasonId,
            profile.Revision,
            pushId,
            changed.Select(number => StatisticsNumbers.CreateItem(userId, number.Name, number.Value))));
    }

    /// <summary>The player as read back: the server's clock says when they joined.</summary>
    private async Task<RemoteTournamentPlayerProfile> Create(PushTournamentSeasonStatisticsUseCaseArgs args)
    {
        var isCreated = await createRemoteProfile.Execute(
            new(args.UserId, args.TournamentId, args.TournamentSeasonId, InvalidateJoinedAt: true));
        // Creation alone is not enough: the player must also be readable, since Push needs the
        // revision of the cloud's copy.
        return isCreated && await Read(args) is { } profile
            ? profile
            : throw new InvalidOperationException("The player could not join the season in the cloud yet!");
    }

    private async Task<RemoteTournamentPlayerProfile?> Read(PushTournamentSeasonStatisticsUseCaseArgs args)
    {
        var profile = await remoteProfiles.GetRemoteTournamentPlayerProfile(new(
            args.UserId, args.TournamentId, args.TournamentSeasonId, games.GetGames(), gamesProperties.GetGamesProperties()));
        // The pattern turns a missing profile, a null id and an empty id all into null, which
        // sends Push on to Create.
        return profile is { UserId.Length: > 0 } ? profile : null;
    }
}

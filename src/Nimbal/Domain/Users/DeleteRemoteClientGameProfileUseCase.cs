/*
 * Deletes a user of this device in the cloud: first their players in tournament seasons, then the
 * user profile, while the local rows are only read.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Marks a user of this device deleted in the cloud, so that nobody meets them in a leaderboard any more.</summary>
public interface IDeleteRemoteClientGameProfileUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IDeleteRemoteClientGameProfileUseCase"/>
public sealed class DeleteRemoteClientGameProfileUseCase(
    ILocalUsersProfilesRepository localUsersProfilesRepository,
    IRemoteUsersProfilesRepository remoteUsersProfilesRepository,
    ILocalTournamentsPlayersRepository localTournamentsPlayersRepository,
    IRemoteTournamentsPlayersProfilesRepository remoteTournamentsPlayersProfilesRepository) : IDeleteRemoteClientGameProfileUseCase
{
    public async Task<int> Execute(UserIdArgument args)
    {
        // Checked first, so a user without a local profile throws before anything in the cloud is
        // touched.
        if (localUsersProfilesRepository.GetLocalUserProfile(args.UserId) is not { } profile)
            throw new InvalidOperationException("Client game profile is empty!");

        // The seasons come from the local players table. If this call throws, the profile below is
        // not deleted, and a repeated call starts again from here.
        await remoteTournamentsPlayersProfilesRepository.DeleteRemoteTournamentPlayer(
            args.UserId, localTournamentsPlayersRepository.GetSeasonIds(args.UserId));
        // Of the statistics, only those that GetAuthenticStatistics returns go along with the
        // deletion.
        await remoteUsersProfilesRepository.DeleteRemoteUserProfile(
            new UserRawData(profile.LocalUser.User), profile.GetAuthenticStatistics());
        return 0;
    }
}

/*
 * Reads one user's profile from the cloud, passing along the games and properties known to the
 * local repositories.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Users.Remote;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Reads a user with all statistics from the cloud.</summary>
public interface IGetRemoteUserGameProfileUseCase : IAsyncCommand<RemoteUserProfile?, UserIdArgument>;

/// <inheritdoc cref="IGetRemoteUserGameProfileUseCase"/>
public sealed class GetRemoteUserGameProfileUseCase(
    IGamesRepository gamesRepository,
    IGamesPropertiesRepository gamesPropertiesRepository,
    IRemoteUsersProfilesRepository remoteUsersProfilesRepository) : IGetRemoteUserGameProfileUseCase
{
    /// <summary>
    /// The task is returned without an await, so a failed remote read surfaces when the caller
    /// awaits it. Games and properties are fetched before the request starts. The result may be
    /// null, which callers have to handle.
    /// </summary>
    public Task<RemoteUserProfile?> Execute(UserIdArgument args) =>
        remoteUsersProfilesRepository.GetRemoteUserProfile(new GetRemoteUserGameProfileArgs(
            args.UserId, gamesRepository.GetGames(), gamesPropertiesRepository.GetGamesProperties()));
}

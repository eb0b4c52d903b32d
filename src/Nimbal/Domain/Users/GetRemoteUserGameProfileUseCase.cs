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
    private readonly IGamesRepository _gamesRepository = gamesRepository;
    private readonly IGamesPropertiesRepository _gamesPropertiesRepository = gamesPropertiesRepository;
    private readonly IRemoteUsersProfilesRepository _remoteUsersProfilesRepository = remoteUsersProfilesRepository;

    public Task<RemoteUserProfile?> Execute(UserIdArgument args) =>
        _remoteUsersProfilesRepository.GetRemoteUserProfile(new GetRemoteUserGameProfileArgs(
            args.UserId, _gamesRepository.GetGames(), _gamesPropertiesRepository.GetGamesProperties()));
}

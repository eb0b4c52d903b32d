using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Marks a user of this device deleted in the cloud.</summary>
public interface IDeleteRemoteClientGameProfileUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IDeleteRemoteClientGameProfileUseCase"/>
public sealed class DeleteRemoteClientGameProfileUseCase(
    ILocalUsersProfilesRepository localUsersProfilesRepository,
    IRemoteUsersProfilesRepository remoteUsersProfilesRepository) : IDeleteRemoteClientGameProfileUseCase
{
    public async Task<int> Execute(UserIdArgument args)
    {
        if (localUsersProfilesRepository.GetLocalUserProfile(args.UserId) is not { } profile)
            throw new InvalidOperationException("Client game profile is empty!");

        await remoteUsersProfilesRepository.DeleteRemoteUserProfile(
            new UserRawData(profile.LocalUser.User), profile.GetAuthenticStatistics());
        return 0;
    }
}

using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Sends a changed name, avatar or country. Never fails: answers 0, or -1 after an error.</summary>
public interface IPushUserInfoUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPushUserInfoUseCase"/>
public sealed class PushUserInfoUseCase(
    ILocalUsersRepository localUsersRepository,
    IRemoteUsersProfilesRepository remoteUsersProfilesRepository) : IPushUserInfoUseCase
{
    private readonly ILocalUsersRepository _localUsersRepository = localUsersRepository;
    private readonly IRemoteUsersProfilesRepository _remoteUsersProfilesRepository = remoteUsersProfilesRepository;

    public async Task<int> Execute(UserIdArgument args)
    {
        try
        {
            if (_localUsersRepository.GetLocalUser(args.UserId) is not { } user)
                throw new InvalidOperationException("Local user is empty!");

            if (user.IsDirty)
                await Push(user.User);

            return 0;
        }
        catch (Exception exception)
        {
            NBLog.LogWarning($"Push user profile error: {exception};");
            return -1;
        }
    }

    // The flag goes first, so that a change made during the wait marks the user anew.
    private async Task Push(User user)
    {
        _localUsersRepository.SetLocalUserDirty(user.Id, false);
        try
        {
            await _remoteUsersProfilesRepository.UpdateRemoteUserProfile(new UserRawData(user));
        }
        catch (Exception exception) when (!SignedRows.IsOnItsWay(exception))
        {
            _localUsersRepository.SetLocalUserDirty(user.Id, true);
            throw;
        }
    }
}

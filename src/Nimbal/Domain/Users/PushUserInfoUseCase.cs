/*
 * Uploads the local user when its row is dirty, then confirms that row; ReadChanged decides
 * whether there is anything to send.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Sends a changed name, avatar or country. Never fails: answers 0, or -1 after an error.</summary>
public interface IPushUserInfoUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPushUserInfoUseCase"/>
public sealed class PushUserInfoUseCase(
    ILocalUsersRepository localUsersRepository,
    IRemoteUsersProfilesRepository remoteUsersProfilesRepository) : IPushUserInfoUseCase
{
    private readonly PushQueue _queue = new();

    /// <summary>
    /// ReadChanged gives one user at most, so users[0] is the whole batch. Confirmation gets the
    /// user as it was sent, not a fresh read of the row.
    /// </summary>
    public Task<int> Execute(UserIdArgument args) => _queue.Run(args, () => LocalRows.Push(
        () => ReadChanged(args.UserId),
        users => remoteUsersProfilesRepository.UpdateRemoteUserProfile(new UserRawData(users[0])),
        users => localUsersRepository.ConfirmPushedLocalUser(users[0]),
        () => { },
        exception => NBLog.LogWarning($"Push user profile error: {exception};")));

    /// <summary>
    /// A missing user is an error, while a clean one gives an empty array, meaning nothing to send.
    /// </summary>
    private User[] ReadChanged(string userId) => localUsersRepository.GetLocalUser(userId) switch
    {
        null => throw new InvalidOperationException("Local user is empty!"),
        { IsDirty: true } changed => [changed.User],
        _ => [],
    };
}

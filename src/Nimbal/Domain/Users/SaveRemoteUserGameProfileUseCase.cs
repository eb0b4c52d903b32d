using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>A user as the cloud knows it; only the statistics of this device's player are signed.</summary>
public readonly record struct SaveRemoteUserGameProfileUseCaseArgs(
    RemoteUserProfile RemoteUserGameProfile, bool EncryptWithToken);

/// <summary>Takes over a user from the cloud. Answers 0, or -1 for one that the server has not confirmed.</summary>
public interface ISaveRemoteUserGameProfileUseCase : ICommand<int, SaveRemoteUserGameProfileUseCaseArgs>;

/// <inheritdoc cref="ISaveRemoteUserGameProfileUseCase"/>
public sealed class SaveRemoteUserGameProfileUseCase(
    ILocalUsersRepository localUsersRepository,
    ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository) : ISaveRemoteUserGameProfileUseCase
{
    private readonly ILocalUsersGamesStatisticsRepository _localUsersGamesStatisticsRepository =
        localUsersGamesStatisticsRepository;

    public int Execute(SaveRemoteUserGameProfileUseCaseArgs args)
    {
        var (profile, encryptWithToken) = args;
        var user = profile.RemoteUser.User;
        if (profile.RemoteUser.IsDirty)
        {
            NBLog.LogMessage("Can't save remote user data: data is dirty!");
            return -1;
        }

        var unpushed = encryptWithToken ? GetUnpushedStatistics(user.Id) : [];
        var rows =
            from remote in profile.GameStatistics
            where !remote.IsDirty && !unpushed.Contains(remote.StatisticsItem)
            select new LocalUserGameStatisticsItem(
                remote.StatisticsItem, encryptWithToken ? CreateToken(remote.StatisticsItem) : string.Empty, IsDirty: false);
        localUsersRepository.AddOrUpdateLocalUser(new LocalUser(user, IsDirty: false));
        _localUsersGamesStatisticsRepository.AddOrUpdateLocalUserGameStatistics([.. rows]);
        return 0;
    }

    // What the player did offline is newer than the cloud's value. An empty value is not: it was never played, or was reset.
    private HashSet<UserGameStatisticsItem> GetUnpushedStatistics(string userId) =>
    [
        .. _localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(userId)
            .Where(row => row.IsDirty && !row.IsEmpty && LocalUserGameStatisticsItemAuthenticator.IsAuthentic(row))
            .Select(row => row.StatisticsItem),
    ];

    private static string CreateToken(UserGameStatisticsItem item) =>
        LocalUserGameStatisticsItemAuthenticator.CreateToken(item);
}

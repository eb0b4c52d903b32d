using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>A user as the cloud knows it; only the statistics of this device's player are signed.</summary>
public readonly record struct SaveRemoteUserGameProfileUseCaseArgs(
    RemoteUserProfile RemoteUserGameProfile, bool EncryptWithToken);

/// <summary>Takes over a user from the cloud, or forgets one who is deleted. Answers 0, or -1 for one that the server has not confirmed.</summary>
public interface ISaveRemoteUserGameProfileUseCase : ICommand<int, SaveRemoteUserGameProfileUseCaseArgs>;

/// <inheritdoc cref="ISaveRemoteUserGameProfileUseCase"/>
/// <remarks>What this device's player did here and the cloud does not know yet comes on top of what the cloud has.</remarks>
public sealed class SaveRemoteUserGameProfileUseCase(
    IDatabase database,
    IGamesPropertiesRepository gamesPropertiesRepository,
    ILocalUsersRepository localUsersRepository,
    ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository) : ISaveRemoteUserGameProfileUseCase
{
    public int Execute(SaveRemoteUserGameProfileUseCaseArgs args)
    {
        var (profile, isOwn) = args;
        if (profile.RemoteUser.IsDirty)
        {
            NBLog.LogMessage("Can't save remote user data: data is dirty!");
            return -1;
        }

        if (profile.RemoteUser.IsDeleted && !isOwn)
        {
            localUsersRepository.DeleteLocalUser(profile.RemoteUser.User.Id);
            return 0;
        }

        database.InTransaction(() =>
        {
            var user = profile.RemoteUser.User;
            if (localUsersRepository.GetLocalUser(user.Id) is not { IsDirty: true })
                localUsersRepository.AddOrUpdateLocalUser(new LocalUser(user, IsDirty: false));

            var statistics = profile.GameStatistics.Where(remote => !remote.IsDirty).Select(remote => remote.StatisticsItem);
            if (isOwn)
                Merge(user.Id, statistics, profile.RemoteUser.Revision.Own);
            else
                localUsersGamesStatisticsRepository.AddOrUpdateLocalUserGameStatistics(statistics.Select(CreateUnsignedRow));
        });
        return 0;
    }

    private static LocalUserGameStatisticsItem CreateUnsignedRow(UserGameStatisticsItem item) =>
        new(item, string.Empty, IsDirty: false);

    private void Merge(string userId, IEnumerable<UserGameStatisticsItem> statistics, string revision) =>
        new UserNumbers(database, gamesPropertiesRepository, localUsersGamesStatisticsRepository, userId).Merge(
            statistics.ToDictionary(StatisticsNumbers.CreateName, item => item.GamePropertyValue.PropertyValue), [revision]);
}

/*
 * Sends a player's changed statistics to the cloud, on top of what the cloud already holds.
 * Execute puts the work through a queue and offers LocalRows.Push only rows that are dirty and
 * authentic. Push then takes over the cloud's profile first and has UserNumbers send the changes
 * under the revision just read, so its steps must stay in this order.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Games;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Adds to the cloud's statistics what was played here. Never fails: answers 0, or -1 after an error.</summary>
public interface IPushUserGameStatisticsUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPushUserGameStatisticsUseCase"/>
public sealed class PushUserGameStatisticsUseCase(
    IDatabase database,
    IGamesPropertiesRepository gamesPropertiesRepository,
    ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository,
    IRemoteUsersGamesStatisticsRepository remoteUsersGamesStatisticsRepository,
    IGetRemoteUserGameProfileUseCase getRemoteUserGameProfileUseCase,
    ISaveRemoteUserGameProfileUseCase saveRemoteUserGameProfileUseCase) : IPushUserGameStatisticsUseCase
{
    private readonly PushQueue _queue = new();

    public Task<int> Execute(UserIdArgument args) => _queue.Run(args, () => LocalRows.Push(
        () => localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(args.UserId)
            .Where(row => row.IsDirty && LocalUserGameStatisticsItemAuthenticator.IsAuthentic(row)),
        () => Push(args),
        () => NBLog.LogMessage("Nothing to push: all users statistics are clean!"),
        exception => NBLog.LogWarning($"Push users statistics error: {exception};")));

    private async Task Push(UserIdArgument user)
    {
        SyncedNumbers.CheckAccount(user.UserId);
        var profile = await getRemoteUserGameProfileUseCase.Execute(user);
        if (profile is { } known)
        {
            // Saving refuses a dirty profile with -1, which is ignored below; without this check
            // the push would go on with numbers that were never merged.
            UnsettledDocumentException.ThrowIf(known.RemoteUser.IsDirty);
            // EncryptWithToken true makes the save merge the cloud's numbers with the local ones
            // instead of storing them as unsigned rows.
            saveRemoteUserGameProfileUseCase.Execute(new(known, EncryptWithToken: true));
        }

        // A player without a cloud profile skips the merge and pushes with the default revision.
        var revision = profile?.RemoteUser.Revision ?? default;
        var numbers = new UserNumbers(
            database, gamesPropertiesRepository, localUsersGamesStatisticsRepository, user.UserId);
        await numbers.Push((pushId, changed) => remoteUsersGamesStatisticsRepository.AddOrUpdateUserGameStatistics(
            user.UserId,
            revision,
            pushId,
            [.. changed.Select(number => StatisticsNumbers.CreateItem(user.UserId, number.Name, number.Value))]));
    }
}

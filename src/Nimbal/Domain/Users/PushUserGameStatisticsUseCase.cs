using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Sends the statistics that the cloud lacks. Never fails: answers 0, or -1 after an error.</summary>
public interface IPushUserGameStatisticsUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPushUserGameStatisticsUseCase"/>
public sealed class PushUserGameStatisticsUseCase(
    ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository,
    IRemoteUsersGamesStatisticsRepository remoteUsersGamesStatisticsRepository) : IPushUserGameStatisticsUseCase
{
    private readonly ILocalUsersGamesStatisticsRepository _localUsersGamesStatisticsRepository =
        localUsersGamesStatisticsRepository;
    private readonly IRemoteUsersGamesStatisticsRepository _remoteUsersGamesStatisticsRepository =
        remoteUsersGamesStatisticsRepository;

    public Task<int> Execute(UserIdArgument args) => LocalRows.Push(
        () => _localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(args.UserId)
            .Where(row => row.IsDirty && LocalUserGameStatisticsItemAuthenticator.IsAuthentic(row)),
        rows => _remoteUsersGamesStatisticsRepository.AddOrUpdateUserGameStatistics(
            args.UserId, [.. rows.Select(row => row.StatisticsItem)]),
        _localUsersGamesStatisticsRepository.ConfirmPushedLocalUserGameStatistics,
        () => NBLog.LogMessage("Nothing to push: all users statistics are clean!"),
        exception => NBLog.LogWarning($"Push users statistics error: {exception};"));
}

using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Users.Local;
using Kestrova.Nimbal.Data.Users.Remote;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Sends the statistics that the cloud lacks. Never fails: answers 0, or -1 after an error.</summary>
public interface IPushUserGameStatisticsUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPushUserGameStatisticsUseCase"/>
/// <remarks>A value stays marked until the cloud has it, so the next push makes up for one that broke off.</remarks>
public sealed class PushUserGameStatisticsUseCase(
    ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository,
    IRemoteUsersGamesStatisticsRepository remoteUsersGamesStatisticsRepository) : IPushUserGameStatisticsUseCase
{
    private readonly ILocalUsersGamesStatisticsRepository _localUsersGamesStatisticsRepository =
        localUsersGamesStatisticsRepository;
    private readonly IRemoteUsersGamesStatisticsRepository _remoteUsersGamesStatisticsRepository =
        remoteUsersGamesStatisticsRepository;

    public async Task<int> Execute(UserIdArgument args)
    {
        try
        {
            var rows = _localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(args.UserId)
                .Where(row => row.IsDirty && LocalUserGameStatisticsItemAuthenticator.IsAuthentic(row))
                .ToList();
            if (rows.Count == 0)
            {
                NBLog.LogMessage("Nothing to push: all users statistics are clean!");
                return 0;
            }

            await _remoteUsersGamesStatisticsRepository.AddOrUpdateUserGameStatistics(
                args.UserId, [.. rows.Select(row => row.StatisticsItem)]);
            _localUsersGamesStatisticsRepository.ConfirmPushedLocalUserGameStatistics(rows);
            return 0;
        }
        catch (Exception exception)
        {
            NBLog.LogWarning($"Push users statistics error: {exception};");
            return -1;
        }
    }
}

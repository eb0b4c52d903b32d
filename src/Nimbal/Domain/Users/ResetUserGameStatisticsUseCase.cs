/*
 * Overwrites a user's local statistics rows with emptied copies in one update, without contacting
 * the cloud.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Empties all statistics of a user.</summary>
public interface IResetUserGameStatisticsUseCase : ICommand<int, UserIdArgument>;

/// <inheritdoc cref="IResetUserGameStatisticsUseCase"/>
public sealed class ResetUserGameStatisticsUseCase(ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository)
    : IResetUserGameStatisticsUseCase
{
    public int Execute(UserIdArgument args)
    {
        var rows = localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(args.UserId);
        // Unlike the repair in ClientRecords, this keeps the dirty flag that CreateEmptied sets. A
        // user without rows gives an empty update.
        localUsersGamesStatisticsRepository.UpdateLocalUserGameStatistics([.. rows.Select(row => row.CreateEmptied())]);
        return 0;
    }
}

using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Empties all statistics of a user.</summary>
public interface IResetUserGameStatisticsUseCase : ICommand<int, UserIdArgument>;

/// <inheritdoc cref="IResetUserGameStatisticsUseCase"/>
public sealed class ResetUserGameStatisticsUseCase(ILocalUsersGamesStatisticsRepository localUsersGamesStatisticsRepository)
    : IResetUserGameStatisticsUseCase
{
    private readonly ILocalUsersGamesStatisticsRepository _localUsersGamesStatisticsRepository =
        localUsersGamesStatisticsRepository;

    public int Execute(UserIdArgument args)
    {
        var rows = _localUsersGamesStatisticsRepository.GetLocalUserGameStatistics(args.UserId);
        _localUsersGamesStatisticsRepository.UpdateLocalUserGameStatistics([.. rows.Select(row => row.CreateEmptied())]);
        return 0;
    }
}

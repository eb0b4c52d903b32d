/*
 * Fetches the user's months from the cloud and has PulledDcMonths merge them into the local
 * records and update the cups. Unlike the pull of a single month, it does not go on to pull the
 * days of unfinished months.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Copies all months of the cloud into the local records.</summary>
public interface IPullDcMonthsSummariesUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc />
public sealed class PullDcMonthsSummariesUseCase(
    PulledDcMonths pulledMonths, IRemoteDcMonthsSummariesRepository remoteDcMonthsSummariesRepository)
    : IPullDcMonthsSummariesUseCase
{
    public async Task<int> Execute(UserIdArgument args)
    {
        pulledMonths.Store(args.UserId, await remoteDcMonthsSummariesRepository.GetRemoteDcMonthsSummaries(args.UserId));
        return 0;
    }
}

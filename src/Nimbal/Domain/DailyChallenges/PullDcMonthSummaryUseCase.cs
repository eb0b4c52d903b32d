using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Which month of whom is pulled.</summary>
public readonly record struct PullDcMonthSummaryUseCaseArgs(string UserId, long MonthTimestamp);

/// <summary>Copies one month of the cloud into the local records.</summary>
public interface IPullDcMonthSummaryUseCase : IAsyncCommand<int, PullDcMonthSummaryUseCaseArgs>;

/// <inheritdoc />
/// <remarks>A month that seems unfinished is counted anew, for its days may have been played on several devices.</remarks>
public sealed class PullDcMonthSummaryUseCase(
    PulledDcMonths pulledMonths,
    IPullDcDaysResultsUseCase pullDaysResults,
    IRemoteDcMonthsSummariesRepository remoteDcMonthsSummariesRepository)
    : IPullDcMonthSummaryUseCase
{
    public async Task<int> Execute(PullDcMonthSummaryUseCaseArgs args)
    {
        var (userId, monthTimestamp) = args;
        if (await remoteDcMonthsSummariesRepository.GetRemoteDcMonthSummary(userId, monthTimestamp) is not { } summary)
            return 0;

        pulledMonths.Store(userId, [summary]);
        if (summary.DcMonthResult.State != DcMonthState.Completed)
        {
            var (start, end) = DcMonthsCount.GetRange(UnixTime.GetDateTime(monthTimestamp));
            await pullDaysResults.Execute(new(userId, start, end));
        }

        return 0;
    }
}

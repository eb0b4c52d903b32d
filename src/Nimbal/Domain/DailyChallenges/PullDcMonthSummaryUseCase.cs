using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Which month of whom is pulled.</summary>
public readonly record struct PullDcMonthSummaryUseCaseArgs(string UserId, long MonthTimestamp);

/// <summary>Copies one month of the cloud into the local records.</summary>
public interface IPullDcMonthSummaryUseCase : IAsyncCommand<int, PullDcMonthSummaryUseCaseArgs>;

/// <inheritdoc />
public sealed class PullDcMonthSummaryUseCase(
    ILocalDcMonthsResultsRepository localDcMonthsResultsRepository,
    ILocalDcUsersMonthsRewardsRepository localDcUsersMonthsRewardsRepository,
    IRemoteDcMonthsSummariesRepository remoteDcMonthsSummariesRepository)
    : IPullDcMonthSummaryUseCase
{
    private readonly PulledDcMonths _pulledMonths =
        new(localDcMonthsResultsRepository, localDcUsersMonthsRewardsRepository);

    public async Task<int> Execute(PullDcMonthSummaryUseCaseArgs args)
    {
        if (await remoteDcMonthsSummariesRepository.GetRemoteDcMonthSummary(args.UserId, args.MonthTimestamp) is { } summary)
            _pulledMonths.Store(args.UserId, [summary]);
        return 0;
    }
}

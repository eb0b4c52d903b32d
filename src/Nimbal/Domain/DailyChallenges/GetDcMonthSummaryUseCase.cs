/*
 * Answers with the summary of one month, read from the local records whichever source is asked
 * for; the remote source only adds a pull into those records beforehand. A stored month goes
 * through the factory that checks its signature, and a month without a row gets an empty summary,
 * so the caller has no null to handle.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.DailyChallenges;
using Kestrova.Nimbal.Data.DailyChallenges.Local;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Which month of whom is wanted, and from where.</summary>
public readonly record struct GetDcMonthSummaryUseCaseArgs(string UserId, long MonthTimestamp, DataSource DataSource);

/// <summary>Builds the summary of one month.</summary>
public interface IGetDcMonthSummaryUseCase : IAsyncCommand<DcMonthSummary, GetDcMonthSummaryUseCaseArgs>;

/// <inheritdoc />
public sealed class GetDcMonthSummaryUseCase(
    IDcMonthsRepositorty dcMonthsRepositorty,
    ILocalDcMonthsSummariesRepository localDcMonthsSummariesRepository,
    IPullDcMonthSummaryUseCase pullDcMonthSummaryUseCase,
    IFactory<DcMonthSummary, EmptyDcMonthSummaryFactoryArgs> emptyDcMonthSummaryFactory,
    IFactory<DcMonthSummary, DcMonthSummaryFromLocalEntityFactoryArgs> dcMonthSummaryFromLocalEntityFactory)
    : IGetDcMonthSummaryUseCase
{
    public async Task<DcMonthSummary> Execute(GetDcMonthSummaryUseCaseArgs args)
    {
        var (userId, monthTimestamp, dataSource) = args;
        // Must be awaited before the local read below, which would otherwise return the row as it
        // was before the pull.
        if (dataSource == DataSource.Remote)
            await pullDcMonthSummaryUseCase.Execute(new(userId, monthTimestamp));

        // Rewards are looked up by the number of the month, 1 to 12, without the year: March 2023
        // and March 2024 give the same item.
        var rewardItem = dcMonthsRepositorty.GetDcMonth(UnixTime.GetDateTime(monthTimestamp).Month).RewardCatalogItem;
        return localDcMonthsSummariesRepository.GetLocalDcMonthSummary(userId, monthTimestamp) is { } summary
            ? dcMonthSummaryFromLocalEntityFactory.Create(new(summary, rewardItem))
            : emptyDcMonthSummaryFactory.Create(new(userId, monthTimestamp, rewardItem));
    }
}

using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.DailyChallenges.Local;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>A stored month, and what it rewards.</summary>
public readonly record struct DcMonthSummaryFromLocalEntityFactoryArgs(
    LocalDcMonthSummary LocalDcMonthSummary, CatalogItem RewardCatalogItem);

/// <summary>Makes the summary of a stored month; one that was changed by hand reads as not played.</summary>
public sealed class DcMonthSummaryFromLocalEntityFactory(
    IFactory<DcMonthSummary, EmptyDcMonthSummaryFactoryArgs> emptyDcMonthSummaryFactory)
    : IFactory<DcMonthSummary, DcMonthSummaryFromLocalEntityFactoryArgs>
{
    public DcMonthSummary Create(DcMonthSummaryFromLocalEntityFactoryArgs args)
    {
        var (summary, rewardItem) = args;
        var result = summary.Result.DcMonthResult;
        return summary.IsAuthentic()
            ? new(result.UserId, result.MonthTimestamp, rewardItem, summary.UserReward is not null, result)
            : emptyDcMonthSummaryFactory.Create(new(result.UserId, result.MonthTimestamp, rewardItem));
    }
}

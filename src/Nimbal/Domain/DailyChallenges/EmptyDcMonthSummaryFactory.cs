using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Whose month it is, and what it rewards.</summary>
public readonly record struct EmptyDcMonthSummaryFactoryArgs(
    string UserId, long MonthTimestamp, CatalogItem RewardCatalogItem);

/// <summary>Makes the summary of a month that nobody played.</summary>
public sealed class EmptyDcMonthSummaryFactory : IFactory<DcMonthSummary, EmptyDcMonthSummaryFactoryArgs>
{
    public DcMonthSummary Create(EmptyDcMonthSummaryFactoryArgs args) =>
        new(args.UserId, args.MonthTimestamp, args.RewardCatalogItem, IsRewardTaken: false, Result: null);
}

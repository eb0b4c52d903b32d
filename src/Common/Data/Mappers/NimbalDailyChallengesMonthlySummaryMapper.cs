/*
 * Turns a month of daily challenges from the back end into the game's summary, which is identified
 * by the month's date.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Reads how much of a month is done, and what it is worth.</summary>
public interface IDailyChallengesMonthlySummaryMapper<TMonth, TSummary>
{
    TSummary Map(TMonth month);
}

/// <inheritdoc />
public sealed class NimbalDailyChallengesMonthlySummaryMapper(INimbalCatalogItemMapper catalogItemMapper)
    : IDailyChallengesMonthlySummaryMapper<DcMonthSummary, DailyChallengesMonthlySummary>
{
    public DailyChallengesMonthlySummary Map(DcMonthSummary month)
    {
        var id = UnixTime.GetDateTime(month.MonthTimestamp);
        var prize = catalogItemMapper.Map(month.RewardCatalogItem);
        // A month without a result counts as untouched: no days done or in progress, no reward,
        // and a total taken from the calendar, such as 30 for April.
        return month.Result is { } result
            ? new(id, result.DaysCompleted, result.DaysInProgress, result.DaysTotal, prize, month.IsRewardTaken, month.IsRewardAvailable())
            : new(id, 0, 0, DateTime.DaysInMonth(id.Year, id.Month), prize, IsRewardTaken: false, IsRewardAvailable: false);
    }
}

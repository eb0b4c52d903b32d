/*
 * Turns a month's summary into what the calendar and the reward dialog show, leaving the choice of
 * the cup's picture to the path mapper.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <summary>Prepares a month and its cup.</summary>
public interface IDailyChallengesMonthlySummaryViewModelMapper
{
    DailyChallengesMonthlySummaryViewModel Map(DailyChallengesMonthlySummary summary);
}

/// <inheritdoc />
public sealed class DailyChallengesMonthlySummaryViewModelMapper(IDailyChallengesPrizeImagePathMapper prizeImagePathMapper)
    : IDailyChallengesMonthlySummaryViewModelMapper
{
    /// <summary>
    /// A prize without a path still gets a picture, since the path mapper then builds "Cups/" plus
    /// the prize's id.
    /// </summary>
    public DailyChallengesMonthlySummaryViewModel Map(DailyChallengesMonthlySummary summary) =>
        new(summary.Id, summary.DaysCompleted, summary.TotalDays, prizeImagePathMapper.Map(summary.Prize.Id, summary.Prize.Path));
}

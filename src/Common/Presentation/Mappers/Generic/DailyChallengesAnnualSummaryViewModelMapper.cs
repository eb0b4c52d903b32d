/*
 * Sorts a flat list of monthly summaries into one view model per year, leaving the conversion of
 * each month to the monthly mapper.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <summary>Groups months by their year, the newest first.</summary>
public interface IDailyChallengesAnnualSummaryViewModelMapper
{
    List<DailyChallengesAnnualSummaryViewModel> Map(List<DailyChallengesMonthlySummary> months);
}

/// <inheritdoc />
public sealed class DailyChallengesAnnualSummaryViewModelMapper(IDailyChallengesMonthlySummaryViewModelMapper monthlySummaryMapper)
    : IDailyChallengesAnnualSummaryViewModelMapper
{
    /// <summary>
    /// Months 2023-11, 2024-01 and 2023-12 give 2024 with January, then 2023 with December and
    /// November. A year without months gets no entry, and an empty list gives an empty list. The
    /// input keeps its order, and all months are mapped before the method returns.
    /// </summary>
    public List<DailyChallengesAnnualSummaryViewModel> Map(List<DailyChallengesMonthlySummary> months) =>
    [
        .. months
            .GroupBy(static month => month.Id.Year)
            .OrderByDescending(static year => year.Key)
            .Select(year => new DailyChallengesAnnualSummaryViewModel(
                year.Key,
                [.. year.OrderByDescending(static month => month.Id).Select(monthlySummaryMapper.Map)])),
    ];
}

/*
 * Writes a month's prize, name and progress into its view, holding no state, so one shared
 * instance is enough.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Extentions;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <inheritdoc />
public sealed class DailyChallengesMonthlySummaryViewBinder : IDailyChallengesMonthlySummaryViewBinder
{
    public static DailyChallengesMonthlySummaryViewBinder Default { get; } = new();

    public void Bind(DailyChallengesMonthlySummaryView view, DailyChallengesMonthlySummaryViewModel data)
    {
        view.SetImage(data.PrizePath);
        view.SetMonth(data.Id.ToStringMonth());
        view.SetProgress(data.DaysCompleted, data.TotalDays);
        // Only a completed month can be tapped: 30 of 30 days enables it, 29 of 30 does not.
        view.SetInteractable(data.DaysCompleted == data.TotalDays);
    }
}

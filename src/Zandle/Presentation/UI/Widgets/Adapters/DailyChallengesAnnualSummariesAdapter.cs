/*
 * Binds one year of daily challenges to each row. A row view receives the month template once,
 * before its first data, and then the tap listener and its year on every bind, so the template
 * only has to be passed in here.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Shows years of daily challenges below each other.</summary>
public sealed class DailyChallengesAnnualSummariesAdapter(
    Template<DailyChallengesAnnualSummaryView> viewRef, Transform content, Template<DailyChallengesMonthlySummaryView> monthViewRef)
    : BaseListAdapter<DailyChallengesAnnualSummaryView, DailyChallengesAnnualSummaryViewModel>(viewRef, content)
{
    /// <summary>Hears of taps on a month.</summary>
    public Action<DailyChallengesMonthlySummaryViewModel>? OnClickListener { get; set; }

    protected override void BindView(int position, DailyChallengesAnnualSummaryView view, DailyChallengesAnnualSummaryViewModel data)
    {
        if (!view.IsInitialized)
            view.Initialize(monthViewRef);
        // Copied at bind time: a listener set later reaches a row only when that row is bound
        // again.
        view.OnClickListener = OnClickListener;
        view.SetSummary(data);
    }
}

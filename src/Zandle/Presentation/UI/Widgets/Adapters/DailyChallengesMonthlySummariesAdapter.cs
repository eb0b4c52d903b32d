/*
 * Binds months to views, leaving their look to the binder passed in. Each view carries its month
 * as its tag, which lets one shared handler find the month that was tapped and pass it to the
 * listener.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Shows the months of a year.</summary>
public sealed class DailyChallengesMonthlySummariesAdapter(
    Template<DailyChallengesMonthlySummaryView> viewRef, Transform content, IDailyChallengesMonthlySummaryViewBinder binder)
    : BaseListAdapter<DailyChallengesMonthlySummaryView, DailyChallengesMonthlySummaryViewModel>(viewRef, content, preloaded: true)
{
    /// <summary>Hears of taps on a month. Without it the months do not pretend to be buttons.</summary>
    public Action<DailyChallengesMonthlySummaryViewModel>? OnClickListener { get; set; }

    protected override void BindView(int position, DailyChallengesMonthlySummaryView view, DailyChallengesMonthlySummaryViewModel data)
    {
        view.ViewTag = data;
        // Whether a month has a handler is settled here, so going from no listener to one needs a
        // new bind.
        view.OnClickListener = OnClickListener is null ? null : OnClick;
        binder.Bind(view, data);
    }

    /// <summary>
    /// Relies on the tag set in BindView, and reads the listener at the moment of the tap.
    /// </summary>
    private void OnClick(AbstractButton view) => OnClickListener?.Invoke(view.GetViewTag<DailyChallengesMonthlySummaryViewModel>()!);
}

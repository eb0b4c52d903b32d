/*
 * Keeps the selection here rather than in the view models: setting it refreshes the items, and
 * each bind compares its day with the selected one.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>The days of a month, one of them selected.</summary>
public sealed class DailyChallengesDaysAdapter(Template<DailyChallengesDayItemView> viewRef, Transform content)
    : BaseListAdapter<DailyChallengesDayItemView, DailyChallengesDayViewModel>(viewRef, content, preloaded: true)
{
    public DateTime SelectedDay { get; private set; }

    public Action<DailyChallengesDayViewModel>? OnClickListener { get; set; }

    public void SetSelectedDay(DateTime day)
    {
        SelectedDay = day;
        Refresh();
    }

    protected override void BindView(int position, DailyChallengesDayItemView view, DailyChallengesDayViewModel data)
    {
        // A click finds its day through this tag, which OnItemClick reads back, so it has to be
        // renewed with each bind.
        view.ViewTag = data;
        view.OnClickListener = OnItemClick;
        // Only the dates are compared: a selected day of 5 May 14:00 marks the item of 5 May.
        view.Bind(data.Id.Day, data.Progress, data.IsAvailable, data.Id.Date == SelectedDay.Date, data.IsCompleted);
    }

    private void OnItemClick(AbstractButton view) => OnClickListener?.Invoke(view.GetViewTag<DailyChallengesDayViewModel>()!);
}

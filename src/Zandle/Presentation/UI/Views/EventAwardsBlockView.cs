/*
 * Shows one event's title and passes its awards to an adapter that works on the grid. Initialize
 * has to run before SetData, because it creates the adapter from the award template and the grid's
 * transform.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>An event and what was won in it.</summary>
public sealed partial class EventAwardsBlockView : View
{
    private EventsAwardsAdapter _awardsAdapter = null!;
    private TextLabel _title = null!;
    private Transform _awards = null!;

    public bool IsInitialized { get; private set; }

    public void Initialize(Template<EventAwardView> awardViewRef)
    {
        // A second call keeps the first adapter and its template, and only logs.
        if (IsInitialized)
        {
            Log.Warning("EventAwardsBlockView.Initialize: already initialized.");
            return;
        }

        _awardsAdapter = new(awardViewRef, _awards);
        IsInitialized = true;
    }

    public void SetData(EventAwardsBlockViewModel data)
    {
        _title.Text = data.Title;
        _awardsAdapter.SetData(data.Awards);
    }
}

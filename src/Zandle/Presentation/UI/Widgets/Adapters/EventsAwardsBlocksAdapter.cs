/*
 * Binds each event to a block view, which also needs the template for awards. That template is
 * handed over once per view and before its first data, so binding a view again only replaces the
 * data.
 */
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Shows events with what was won in them.</summary>
public sealed class EventsAwardsBlocksAdapter(Template<EventAwardsBlockView> viewRef, Transform content, Template<EventAwardView> awardViewRef)
    : BaseListAdapter<EventAwardsBlockView, EventAwardsBlockViewModel>(viewRef, content)
{
    protected override void BindView(int position, EventAwardsBlockView view, EventAwardsBlockViewModel data)
    {
        if (!view.IsInitialized)
            view.Initialize(awardViewRef);
        view.SetData(data);
    }
}

/*
 * Passes each award straight to the view that the base list adapter pairs with it; the position
 * plays no part, and all drawing is left to the view.
 */
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Shows awards side by side.</summary>
public sealed class EventsAwardsAdapter(Template<EventAwardView> viewRef, Transform content)
    : BaseListAdapter<EventAwardView, EventAwardViewModel>(viewRef, content, preloaded: true)
{
    protected override void BindView(int position, EventAwardView view, EventAwardViewModel data) => view.SetData(data);
}

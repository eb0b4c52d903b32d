/*
 * Shows each variant through the shared binder and reports a tap with its model. The choice itself
 * is not changed here: the listener has to update the data for a new selection to show.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Offers the variants for a private table.</summary>
public sealed class LobbyGameModesAdapter(Template<SelectableBrindleGameView> viewRef, Transform content)
    : BaseListAdapter<SelectableBrindleGameView, SelectableBrindleGameViewModel>(viewRef, content)
{
    public required Action<SelectableBrindleGameViewModel> OnClickListener { get; init; }

    protected override void BindView(int position, SelectableBrindleGameView view, SelectableBrindleGameViewModel data)
    {
        SelectableBrindleGameViewBinder.Default.Bind(view, data);
        view.OnClickListener = _ => OnClickListener(data);
    }
}

/*
 * Binds game variants to start buttons through view holders. Whether prices show is a state of the
 * adapter, not of the data, and reaches a holder only when it is bound.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Holders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Fills a list with the variants that can be played.</summary>
public sealed class BrindleGamesAdapter(Template<StartGameButton> template) : RecyclerViewAdapter<BrindleGameViewHolder, BrindleGameViewModel>
{
    private bool _arePricesVisible;

    public Action<BrindleGameViewModel>? OnClickListener { get; set; }

    public void SetPricesVisible(bool visible)
    {
        if (_arePricesVisible == visible)
            return;

        _arePricesVisible = visible;
        // Asks for the rows to be bound again, without which those on screen would keep the old
        // price state; the check above spares this when nothing changed.
        NotifyDataSetChagned();
    }

    protected override BrindleGameViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(template, parent));

    protected override void OnBindViewHolder(BrindleGameViewHolder view, int index, BrindleGameViewModel data)
    {
        view.Bind(data, _arePricesVisible);
        // Hands over the listener of this moment; one set later reaches the holder at its next
        // binding.
        view.OnClickListener = OnClickListener;
    }
}

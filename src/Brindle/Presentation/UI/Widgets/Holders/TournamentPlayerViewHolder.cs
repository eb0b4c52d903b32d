/*
 * Fills a ranking row through the shared binder and hands taps on together with the bound player.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Binders;

namespace Kestrova.Common.Presentation.UI.Widgets.Holders;

/// <summary>A player's row in a ranking.</summary>
public sealed class TournamentPlayerViewHolder(TournamentPlayerItemView itemView) : ViewHolder(itemView)
{
    public Action<TournamentPlayerViewModel>? OnClickListener { get; set; }

    public void BindView(TournamentPlayerViewModel player)
    {
        TournamentPlayerItemViewBinder.Default.Bind(itemView, player);
        // Assigned anew at each binding, so a reused row reports the player it shows now.
        itemView.OnClickListener = _ => OnClickListener?.Invoke(player);
    }
}

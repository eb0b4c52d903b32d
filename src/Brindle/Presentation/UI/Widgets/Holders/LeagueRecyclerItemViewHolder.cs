/*
 * Shows a list item as a zone header or a player, using one view that contains both parts and is
 * bound again on reuse.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Binders;

namespace Kestrova.Common.Presentation.UI.Widgets.Holders;

/// <summary>A place in the league's list. Only players can be tapped.</summary>
public sealed class LeagueRecyclerItemViewHolder(LeagueRecyclerItemView itemView) : ViewHolder(itemView)
{
    public Action<LeagueRecyclerItemViewModel>? OnClickListener { get; set; }

    public void Bind(LeagueRecyclerItemViewModel item)
    {
        itemView.SetZoneHeaderVisible(item.IsHeader);
        // Null clears the handler that a reused row may still hold from a player.
        itemView.LeaguePlayer.OnClickListener = item.IsHeader ? null : _ => OnClickListener?.Invoke(item);
        if (item.IsHeader)
            LeagueZoneHeaderViewBinder.Default.Bind(itemView.LeagueZoneHeader, item.ZoneVariant);
        // Checked apart from IsHeader: an item without a player leaves the player part unfilled.
        if (item.LeaguePlayer is { } player)
            LeaguePlayerItemViewBinder.Default.Bind(itemView.LeaguePlayer, player);
    }
}

/*
 * Fills a ladder page with its league's icon and draws the connections to its neighbours.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Binders;

namespace Kestrova.Common.Presentation.UI.Widgets.Holders;

/// <summary>A page of the ladder.</summary>
public sealed class PlayerLeagueAlbumViewHolder(PlayerLeagueAlbumItemView itemView) : ViewHolder(itemView)
{
    public PlayerLeagueAlbumItemView PlayerLeagueAlbumItem { get; } = itemView;

    public void Bind(PlayerLeagueOverviewViewModel league, int itemCount)
    {
        PlayerLeagueIconItemViewBinder.Default.Bind(PlayerLeagueAlbumItem.PlayerLeagueIcon, league);
        // The ends of the ladder have no neighbour: of 5 pages, position 0 lacks the left
        // connection and position 4 the right. A single page has neither.
        PlayerLeagueAlbumItem.SetConectionVisible(left: AdapterPosition != 0, right: AdapterPosition + 1 != itemCount);
    }
}

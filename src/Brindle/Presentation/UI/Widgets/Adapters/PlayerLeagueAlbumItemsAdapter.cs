/*
 * Wraps a view made from the template in a holder, and on binding gives the holder its league
 * together with the length of the ladder.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Holders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Fills an album with the ladder of leagues.</summary>
public sealed class PlayerLeagueAlbumItemsAdapter(Template<PlayerLeagueAlbumItemView> template)
    : RecyclerViewAdapter<PlayerLeagueAlbumViewHolder, PlayerLeagueOverviewViewModel>
{
    protected override PlayerLeagueAlbumViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(template, parent));

    /// <summary>
    /// GetItemsCount is read at this moment, so a page bound earlier was given the count of that
    /// time.
    /// </summary>
    protected override void OnBindViewHolder(PlayerLeagueAlbumViewHolder view, int index, PlayerLeagueOverviewViewModel data) =>
        view.Bind(data, GetItemsCount());
}

/*
 * Binds league items to rows through view holders, which are made from the template and filled
 * later.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Holders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Fills a list with the players of a league under the headers of their zones.</summary>
public sealed class LeagueRecyclerItemsAdapter(Template<LeagueRecyclerItemView> template)
    : RecyclerViewAdapter<LeagueRecyclerItemViewHolder, LeagueRecyclerItemViewModel>
{
    public Action<LeagueRecyclerItemViewModel>? OnPlayerClickListener { get; set; }

    protected override LeagueRecyclerItemViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(template, parent));

    protected override void OnBindViewHolder(LeagueRecyclerItemViewHolder view, int index, LeagueRecyclerItemViewModel data)
    {
        // Each holder gets the listener, whatever its item is, so telling players from headers is
        // not done here. A listener set later reaches a holder only at its next binding.
        view.OnClickListener = OnPlayerClickListener;
        view.Bind(data);
    }
}

/*
 * Makes holders for the rows of a ranking and gives each its click listener and its player when it
 * is bound.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Common.Presentation.UI.Widgets.Holders;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Adapters;

/// <summary>Fills a list with the players of a ranking.</summary>
public sealed class TournamentPlayersAdapter(Template<TournamentPlayerItemView> viewRef) : RecyclerViewAdapter<TournamentPlayerViewHolder, TournamentPlayerViewModel>
{
    public Action<TournamentPlayerViewModel>? OnClickListener { get; set; }

    protected override TournamentPlayerViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(viewRef, parent));

    protected override void OnBindViewHolder(TournamentPlayerViewHolder view, int index, TournamentPlayerViewModel data)
    {
        // The delegate is copied as it stands now, unlike in ResourcesAdapter, so a listener set
        // later reaches a row only when that row is bound again.
        view.OnClickListener = OnClickListener;
        view.BindView(data);
    }
}

/*
 * Feeds tournament players to view holders and tells the base class how to read a row's user id.
 * The base stores the player's id together with the list, and each bind asks it whether the row is
 * the player's own.
 */
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets.Holders;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Fills a tournament's list with its players.</summary>
public sealed class TournamentUsersAdapter(Template<TournamentUserView> tournamentUserView)
    : RankingAdapter<TournamentUserViewHolder, TournamentUserViewModel>(static row => row.User.Id)
{
    protected override TournamentUserViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(tournamentUserView, parent));

    protected override void OnBindViewHolder(TournamentUserViewHolder view, int index, TournamentUserViewModel data)
    {
        view.OnClickListener = OnClickListener;
        view.BindView(data, IsMine(data));
    }
}

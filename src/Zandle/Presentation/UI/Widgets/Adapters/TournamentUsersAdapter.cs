using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets.Holders;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Fills a tournament's list with its players.</summary>
public sealed class TournamentUsersAdapter(Template<TournamentUserView> tournamentUserView)
    : RecyclerViewAdapter<TournamentUserViewHolder, TournamentUserViewModel>
{
    private string _myUserId = string.Empty;

    /// <summary>Where the player's own row is; -1 when there is none.</summary>
    public int MyUserIndex { get; private set; } = -1;

    public Action<TournamentUserViewModel>? OnClickListener { get; set; }

    public void SetData(string myUserId, List<TournamentUserViewModel> data)
    {
        _myUserId = myUserId;
        MyUserIndex = data.FindIndex(row => row.User.Id == myUserId);
        SetData(data);
    }

    protected override TournamentUserViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(tournamentUserView, parent));

    protected override void OnBindViewHolder(TournamentUserViewHolder view, int index, TournamentUserViewModel data)
    {
        view.OnClickListener = row => OnClickListener?.Invoke(row);
        view.BindView(data, data.User.Id == _myUserId);
    }
}

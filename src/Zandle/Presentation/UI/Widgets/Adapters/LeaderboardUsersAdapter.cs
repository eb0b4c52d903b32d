/*
 * Feeds leaderboard rows to view holders and marks the player's own. SetData stores the player's
 * id and finds their row before passing the list to the base adapter; each bind then compares the
 * row's user id with the stored one.
 */
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets.Holders;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Fills the list of the best players.</summary>
public sealed class LeaderboardUsersAdapter(Template<LeaderboardUserView> leaderboardUserViewRef)
    : RecyclerViewAdapter<LeaderboardUserViewHolder, LeaderboardUserViewModel>
{
    private string _myUserId = string.Empty;

    /// <summary>Where the player's own row is; -1 when there is none.</summary>
    public int MyUserIndex { get; private set; } = -1;

    public Action<LeaderboardUserViewModel>? OnClickListener { get; set; }

    public void SetData(string myUserId, List<LeaderboardUserViewModel> data)
    {
        _myUserId = myUserId;
        // FindIndex gives the first match, or -1 when the player is not in the list, and so also
        // clears an index left from earlier data.
        MyUserIndex = data.FindIndex(row => row.User.Id == myUserId);
        // Comes last, so that rows bound because of the new list already compare against the new
        // id.
        SetData(data);
    }

    protected override LeaderboardUserViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(leaderboardUserViewRef, parent));

    protected override void OnBindViewHolder(LeaderboardUserViewHolder view, int index, LeaderboardUserViewModel data)
    {
        view.OnClickListener = OnClickListener;
        view.BindView(data, data.User.Id == _myUserId);
    }
}

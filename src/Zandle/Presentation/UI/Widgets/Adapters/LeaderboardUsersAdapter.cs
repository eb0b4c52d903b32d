using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets.Holders;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Fills the list of the best players.</summary>
public sealed class LeaderboardUsersAdapter(Template<LeaderboardUserView> leaderboardUserViewRef)
    : RankingAdapter<LeaderboardUserViewHolder, LeaderboardUserViewModel>(static row => row.User.Id)
{
    protected override LeaderboardUserViewHolder OnCreateViewHolder(Transform parent) => new(CreateView(leaderboardUserViewRef, parent));

    protected override void OnBindViewHolder(LeaderboardUserViewHolder view, int index, LeaderboardUserViewModel data)
    {
        view.OnClickListener = OnClickListener;
        view.BindView(data, IsMine(data));
    }
}

/*
 * Binds one leaderboard entry to a row through the shared binder and passes clicks on, with that
 * entry, to the holder's listener.
 */
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Holders;

/// <summary>A row of the leaderboard, which knows whom it shows.</summary>
public sealed class LeaderboardUserViewHolder(LeaderboardUserView userView) : ViewHolder(userView)
{
    public Action<LeaderboardUserViewModel>? OnClickListener { get; set; }

    public void BindView(LeaderboardUserViewModel data, bool me)
    {
        LeaderboardUserViewBinder.Default.Bind(userView, data, me);
        // The handler keeps this call's data, so binding the row again must replace it.
        userView.OnClickListener = _ => OnClickListener?.Invoke(data);
    }
}

/*
 * Picks the state of a leaderboard row from its position and owner, then writes the avatar, name,
 * position and score. It holds no state, so one shared instance is enough.
 */
using System.Globalization;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using static Kestrova.Zandle.Presentation.UI.Views.LeaderboardUserView;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <inheritdoc />
public sealed class LeaderboardUserViewBinder : ILeaderboardUserViewBinder
{
    private const int LastLeaderPosition = 3;

    public static LeaderboardUserViewBinder Default { get; } = new();

    public void Bind(LeaderboardUserView userView, LeaderboardUserViewModel data, bool me)
    {
        var others = data.Position <= LastLeaderPosition ? LeaderboardUserState.Leader : LeaderboardUserState.Default;
        // Ownership wins over position: the player's own row at 2 is Owner, while another player's
        // is Leader at 3 and Default at 4.
        userView.State = me ? LeaderboardUserState.Owner : others;
        userView.SetAvatar(data.User.Avatar);
        userView.SetUsername(data.User.Name);
        userView.SetPositionText(data.Position.ToString(CultureInfo.InvariantCulture));
        userView.SetScoreText(data.Score.ToReadableNumber());
    }
}

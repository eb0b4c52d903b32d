using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets.Adapters;

/// <summary>Puts a player into a row.</summary>
public interface ILeaderboardUserViewBinder
{
    /// <param name="me">Whether it is the player's own row.</param>
    void Bind(LeaderboardUserView userView, LeaderboardUserViewModel data, bool me);
}

using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IUserLeagueBinder
{
    void Bind(LeagueIconView view, PlayerProfileViewModel profile);
}

/// <summary>Shows the emblem of a player's league. One without a league leaves it as it was.</summary>
public sealed class UserLeagueBinder : IUserLeagueBinder
{
    public static IUserLeagueBinder Default => field ??= new UserLeagueBinder();

    public void Bind(LeagueIconView view, PlayerProfileViewModel profile)
    {
        if (profile.League is not { } league)
            return;
        view.SetImage(league.DivisionIconPath);
        view.SetTier(league.Tier);
    }
}

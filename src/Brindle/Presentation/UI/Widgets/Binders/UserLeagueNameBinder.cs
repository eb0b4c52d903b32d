/*
 * Writes the title of a player's division into a label.
 */
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IUserLeagueNameBinder
{
    void Bind(TextLabel view, PlayerProfileViewModel? profile);
}

/// <summary>Names the division of a player's league.</summary>
public sealed class UserLeagueNameBinder : IUserLeagueNameBinder
{
    public static IUserLeagueNameBinder Default => field ??= new UserLeagueNameBinder();

    public void Bind(TextLabel view, PlayerProfileViewModel? profile)
    {
        // Only the division is passed, so the tier is left out and UserLeagueTierBinder can supply
        // it. No profile or no league empties the label.
        view.Text = profile?.League is { } league ? LeagueTitle.Of(league.Division) : string.Empty;
    }
}

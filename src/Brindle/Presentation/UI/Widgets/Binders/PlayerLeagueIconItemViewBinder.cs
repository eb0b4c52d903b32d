/*
 * Shows a league's name, picture and tier on its page, then sets the page to completed, locked or
 * active by the state of the league.
 */
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface IPlayerLeagueIconItemViewBinder
{
    void Bind(PlayerLeagueIconItemView view, PlayerLeagueOverviewViewModel league);
}

/// <summary>Shows a league on its page of the ladder.</summary>
public sealed class PlayerLeagueIconItemViewBinder : IPlayerLeagueIconItemViewBinder
{
    public static IPlayerLeagueIconItemViewBinder Default => field ??= new PlayerLeagueIconItemViewBinder();

    public void Bind(PlayerLeagueIconItemView view, PlayerLeagueOverviewViewModel league)
    {
        view.SetLeagueName(LeagueTitle.Of(league.Division, league.Tier));
        view.SetImage(league.DivisionIconPath);
        view.SetTier(league.Tier);
        // Set for each state, not only for Active, so that a page reused for another league loses
        // the light.
        view.SetLightVisible(league.LeagueState == PlayerLeagueState.Active);
        switch (league.LeagueState)
        {
            case PlayerLeagueState.Completed:
                view.SetCompleted();
                break;
            case PlayerLeagueState.Locked:
                view.SetLocked();
                break;
            // Active arrives here, as would any state not named above; the light, however, is on
            // for Active alone.
            default:
                view.SetActive();
                break;
        }
    }
}

/*
 * Chooses which parts of the league card are visible from the loading flag and the player's
 * league, then fills in place, zone, name, icon, tier and end date as far as they are known.
 */
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface ILeagueCardViewBinder
{
    void Bind(LeagueCardView view, PlayerLeagueViewModel? playerLeague, bool loading);
}

/// <summary>Shows a player's league on its card.</summary>
public sealed class LeagueCardViewBinder : ILeagueCardViewBinder
{
    public static ILeagueCardViewBinder Default => field ??= new LeagueCardViewBinder();

    public void Bind(LeagueCardView view, PlayerLeagueViewModel? playerLeague, bool loading)
    {
        view.SetLoading(loading);
        // While loading, or without a real league, content, footer and empty view are all off.
        // Otherwise the content is on, with the footer for a participant or the empty view for
        // anybody else.
        var isShown = !loading && playerLeague is { IsNone: false };
        view.SetCardContentActive(isShown);
        // A true isShown implies that playerLeague is not null, and && stops before the member is
        // read when it is false.
        view.SetFooterConentActive(isShown && playerLeague!.IsPlayerParticipating);
        view.SetEmptyViewActive(isShown && !playerLeague!.IsPlayerParticipating);
        if (playerLeague is null or { IsNone: true })
            return;

        view.SetTimerActive(!playerLeague.IsCompleted);
        view.SetProcessingResult(playerLeague.IsCompleted);
        if (playerLeague.Player is { } player)
        {
            view.SetUserPlace(player.Position.ToReadableNumber());
            view.SetUserZoneText(LeagueZoneTitle.Of(player.Zone).ToText());
        }

        if (playerLeague.League is not { } league)
            return;
        view.SetLeagueName(LeagueTitle.Of(league.Division, league.Tier));
        view.SetLeagueIcon(league.DivisionIconPath);
        view.SetLeagueTier(league.Tier);
        // A completed league has its timer switched off above, so its end date is not written.
        if (!playerLeague.IsCompleted)
            view.SetEndDate(league.EndDate);
    }
}

/*
 * Writes one player's figures, zone and prizes onto a row of the league, overwriting what the row
 * showed for an earlier player.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface ILeaguePlayerItemViewBinder
{
    void Bind(LeaguePlayerItemView view, LeaguePlayerViewModel player);
}

/// <summary>Shows a player on his row of the league.</summary>
public sealed class LeaguePlayerItemViewBinder : ILeaguePlayerItemViewBinder
{
    public static ILeaguePlayerItemViewBinder Default => field ??= new LeaguePlayerItemViewBinder();

    public void Bind(LeaguePlayerItemView view, LeaguePlayerViewModel player)
    {
        view.SetAvatar(player.Avatar);
        view.SetCountry(player.Country);
        view.SetIsMe(player.IsMe);
        view.SetName(player.Name);
        view.SetPositionText(player.Position.ToReadableNumber());
        view.SetScoreText(player.Score.ToReadableNumber());
        // At most one flag is true, since a player has a single zone; a zone other than these
        // three passes false for each.
        view.SetZoneVisible(
            elimination: player.Zone == LeagueZoneVariant.Elimination,
            promotion: player.Zone == LeagueZoneVariant.Promotion,
            safety: player.Zone == LeagueZoneVariant.Safe);
        // Must come before the loop, which touches only as many slots as there are prizes: after a
        // player with three, one with a single prize would leave slots 1 and 2 as they were.
        view.HidePrizes();
        for (var i = 0; i < player.Prizes.Count; i++)
            view.SetPrize(i, player.Prizes[i].ImagePath, player.Prizes[i].Text);
    }
}

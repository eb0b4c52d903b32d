/*
 * Writes one player's figures and prizes onto a row of a ranking, overwriting what the row showed
 * before.
 */
using System.Globalization;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface ITournamentPlayerItemViewBinder
{
    void Bind(TournamentPlayerItemView view, TournamentPlayerViewModel player);
}

/// <summary>Shows a player on his row of a ranking.</summary>
public sealed class TournamentPlayerItemViewBinder : ITournamentPlayerItemViewBinder
{
    public static ITournamentPlayerItemViewBinder Default => field ??= new TournamentPlayerItemViewBinder();

    public void Bind(TournamentPlayerItemView view, TournamentPlayerViewModel player)
    {
        view.SetAvatar(player.Avatar);
        view.SetCountry(player.Country);
        view.SetIsMe(player.IsMe);
        view.SetName(player.Name);
        // The position is written with the invariant culture, so it does not vary with the user's
        // locale; the score goes through ToReadableNumber instead.
        view.SetPositionText(player.Position.ToString(CultureInfo.InvariantCulture));
        view.SetScoreText(player.Score.ToReadableNumber());
        // Clears the slots before the loop, which sets only as many as this player has prizes;
        // otherwise prizes of an earlier player could remain on a reused row.
        view.HidePrizes();
        for (var i = 0; i < player.Prizes.Count; i++)
            view.SetPrize(i, player.Prizes[i].ImagePath, player.Prizes[i].Text);
    }
}

/*
 * Sets the visible parts of a tournament card from its loading, participating, none and completed
 * flags, then writes the player's figures and the title whatever those flags say.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface ITournamentCardViewBinder
{
    void Bind(TournamentCardView view, PlayerTournamentViewModel tournament);
}

/// <summary>Shows a tournament on its card. Where none is known, the card only invites to play.</summary>
public sealed class TournamentCardViewBinder : ITournamentCardViewBinder
{
    public static ITournamentCardViewBinder Default => field ??= new TournamentCardViewBinder();

    public void Bind(TournamentCardView view, PlayerTournamentViewModel tournament)
    {
        view.SetLoading(tournament.IsLoading);
        view.SetCardContentActive(!tournament.IsLoading);
        // Footer and empty view exclude each other once loading ends: a participant gets the
        // footer, anybody else the empty view. While loading both are off.
        view.SetFooterConentActive(!tournament.IsLoading && tournament.IsPlayerParticipating);
        view.SetEmptyViewActive(!tournament.IsLoading && !tournament.IsPlayerParticipating);
        // Timer and processing result are never on together, and with no tournament both are off.
        view.SetTimerActive(!tournament.IsNone && !tournament.IsTournamentCompleted);
        view.SetProcessingResult(!tournament.IsNone && tournament.IsTournamentCompleted);
        view.SetUserName(tournament.PlayerName);
        view.SetUserScore(tournament.PlayerScore.ToReadableNumber());
        view.SetUserPlace(tournament.PlayerPosition.ToReadableNumber());
        view.SetTournamentTitle(tournament.IsNone ? StringId.MenuCup.ToText() : tournament.TournamentName);
        // After completion the timer is off, so the end date is left as it was.
        if (!tournament.IsTournamentCompleted)
            view.SetEndDate(tournament.TournamentEndDate);
    }
}

/*
 * Splits the leagues' tournament screen between a view that shows league, tournament and players,
 * and a presenter that loads them. The players have a content state of their own, so the list can
 * change state apart from the rest.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

public interface ILeagueTourneyFragmentContract
{
    interface ILeagueTourneyFragmentView : IView
    {
        void SetContentState(ContentState contentState);

        void SetPlayersContentState(ContentState contentState);

        void SetLeague(PlayerLeagueViewModel league);

        void SetTournament(PlayerTournamentViewModel tournament);

        void SetTournamentPlayers(List<TournamentPlayerViewModel> players);

        void OpenPlayerProfile(string playerId);

        /// <summary>
        /// Takes no league, so the screen it opens has to find the player's league itself.
        /// </summary>
        void OpenLeague();

        void OpenHelp(string info);

        void SetNotInTournamentIndicatorVisible(bool visible);

        void GoBack();

        void ScrollToPlayerPosition(int position, bool smoothScroll);
    }

    interface ILeagueTourneyFragmentPresenter : IPresenter<ILeagueTourneyFragmentView>
    {
        void TrackLeagueTourneyFragmentOpen();

        /// <summary>Shows what is known here, then what the server says.</summary>
        Task LoadData();

        void OnBackClick();

        void OnInfoClick();

        void OnLeagueCardClick();

        /// <summary>
        /// Passes the whole row, while the view's OpenPlayerProfile needs only the player's id.
        /// </summary>
        void OnPlayerProfileClick(TournamentPlayerViewModel player);
    }
}

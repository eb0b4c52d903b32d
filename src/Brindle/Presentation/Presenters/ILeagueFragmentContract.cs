/*
 * Splits the league screen between a view that shows the player's league, its players and an
 * overview of the leagues, and a presenter that loads them. The players have a content state of
 * their own, so their list can still be loading while the rest is shown.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

public interface ILeagueFragmentContract
{
    interface ILeagueFragmentView : IView
    {
        void SetContentState(ContentState contentState);

        void SetPlayersContentState(ContentState contentState);

        void SetPlayerLeague(PlayerLeagueViewModel playerLeague);

        void SetLeaguePlayers(List<LeagueRecyclerItemViewModel> players);

        void SetLeaguesOverview(List<PlayerLeagueOverviewViewModel> leagues);

        void SetNotInLeagueIndicatorVisible(bool visible);

        void OpenPlayerProfile(string playerId);

        void OpenHelp(string info);

        void GoBack();

        void ScrollToPlayerPosition(int position, bool smoothScroll);

        /// <summary>
        /// Scrolls the overview of leagues, whereas ScrollToPlayerPosition scrolls the list of
        /// players.
        /// </summary>
        void ScrollToPlayerLeague(int position, bool smoothScroll);
    }

    interface ILeagueFragmentPresenter : IPresenter<ILeagueFragmentView>
    {
        void TrackLeagueFragmentOpen();

        /// <summary>Shows what is known here, then what the server says.</summary>
        Task LoadData();

        void OnBtnBackClick();

        void OnBtnInfoClick();

        void OnPlayerClick(LeagueRecyclerItemViewModel player);
    }
}

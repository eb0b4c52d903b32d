/*
 * Describes the player's own profile page: LoadData is the request for the statistics, profile and
 * league that the view can show, and clicks lead on to the editor, the help or another page of the
 * main menu.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;

namespace Kestrova.Common.Presentation.Presenters;

public interface IMyProfileFragmentContract
{
    interface IMyProfileFragmentView : IView
    {
        void SetGameStatistics(List<GameStatisticsViewModel> gameStatistics);

        void SetPlayerProfile(PlayerProfileViewModel playerProfile);

        void SetPlayerLeague(PlayerLeagueViewModel playerLeague);

        void OpenProfileEditor();

        void OpenHelp(string info);

        /// <summary>
        /// The target is a parameter, so a further button to some menu page needs no new view
        /// method.
        /// </summary>
        void OpenMainMenuPage(MainMenuPage mainMenuPage);

        void GoBack();
    }

    interface IMyProfileFragmentPresenter : IPresenter<IMyProfileFragmentView>
    {
        void TrackMyProfileFragmentOpen();

        void LoadData();

        void OnBtnBackClick();

        void OnBtnInfoClick();

        void OnBtnLeaderboardClick();

        void OnBtnAchievementsClick();

        void OnBtnAppearanceClick();

        void OnLeagueCardClick();

        void OnPlayerCardClick();
    }
}

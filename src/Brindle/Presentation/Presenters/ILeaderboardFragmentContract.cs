/*
 * Splits the rankings' frame between view and presenter, with daily, monthly and general tabs.
 * NavigateTo sends the view to a ranking, OnOpenLeaderboardPage reports the one that has come, and
 * SetActiveLeaderboardPage marks its tab.
 */
using Kestrova.Common.Presentation.Models.Navigation;

namespace Kestrova.Common.Presentation.Presenters;

public interface ILeaderboardFragmentContract
{
    interface ILeaderboardFragmentView : IView
    {
        void NavigateTo(LeaderboardPage leaderboardPage);

        void SetActiveLeaderboardPage(LeaderboardPage leaderboardPage);

        void GoBack();

        void OpenHelp(string info);
    }

    interface ILeaderboardFragmentPresenter : IPresenter<ILeaderboardFragmentView>
    {
        void TrackLeaderboardFragmentOpen();

        /// <summary>Hears which ranking has come.</summary>
        void OnOpenLeaderboardPage(LeaderboardPage leaderboardPage);

        void OpenStartLeaderboardPage();

        void OnBtnBackClick();

        void OnBtnInfoClick();

        void OnDailyLeaderboardClick();

        void OnMonthlyLeaderboardClick();

        void OnGeneralLeaderboardClick();
    }
}

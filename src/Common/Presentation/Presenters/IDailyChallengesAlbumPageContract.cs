/*
 * Pairs the view of one month with a presenter that fills it and answers its clicks.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>One month of the calendar.</summary>
public interface IDailyChallengesAlbumPageContract
{
    interface IDailyChallengesAlbumPageView<TGameResult> : IView
    {
        void SetDays(List<DailyChallengesDayViewModel> days);

        void SetDateMonth(DateTime month);

        void SetMonthlyProgress(int completedDays, int totalDays);

        void SetSelectedDay(DateTime day);

        void SetStartGameResult(TGameResult result);

        void SetCupImage(string path);
    }

    /// <summary>
    /// TGameData takes the place of the view's TGameResult, so what the presenter passes to
    /// SetStartGameResult has the type that the view expects for starting a game.
    /// </summary>
    interface IDailyChallengesAlbumPagePresenter<TGameData> : IPresenter<IDailyChallengesAlbumPageView<TGameData>>
    {
        /// <summary>The page that shows the month now.</summary>
        IDailyChallengesAlbumPageView<TGameData>? AttachedView { get; }

        void SetMonth(DateTime month);

        void Refresh();

        void OnDayClick(DailyChallengesDayViewModel day);

        void OnRequestStartGame();
    }
}

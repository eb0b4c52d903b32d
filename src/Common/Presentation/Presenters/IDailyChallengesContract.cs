using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The calendar of daily challenges, a page a month.</summary>
public interface IDailyChallengesContract
{
    interface IDailyChallengesView : IView
    {
        void SetDailyChallenges(List<DateTime> months);

        void RequestStartGame();

        void OpenNextMonth();

        void OpenPreviousMonth();

        void OpenMonth(int index);

        /// <returns>Whether the player has it before their eyes.</returns>
        Task<bool> OpenInfoDialog(IllustrationsDialogViewModel info);

        /// <returns>Whether the player has them before their eyes.</returns>
        Task<bool> OpenDailyChallengesMonthlyRewardDialog(List<DailyChallengesMonthlySummaryViewModel> rewards);
    }

    interface IDailyChallengesPresenter : IPresenter<IDailyChallengesView>
    {
        void OnCreateView(DateTime requestedMonth);

        void OnViewReady();

        void OnBtnPreviousMonthClick();

        void OnBtnNextMonthClick();

        void OnBtnPlayClick();

        void OnBtnInfoClick();

        /// <summary>The calendar stayed open over midnight.</summary>
        void OnDayChanged();
    }
}

/*
 * Hands the completed months to the presenter in OnViewReady, and through SetRewards the view gets
 * a list of the same type. The view then moves from one reward to the next, shares one or goes on
 * to the awards, while the presenter hears the continue, complete and share clicks.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>The cups of the months that the player has completed.</summary>
public interface IDailyChallengesMonthlyRewardDialogContract
{
    interface IDailyChallengesMonthlyRewardDialogView : IView
    {
        void SetRewards(List<DailyChallengesMonthlySummaryViewModel> rewards);

        void ShowNextReward();

        void ShareReward();

        void OpenAwards(AwardsPage page);
    }

    interface IDailyChallengesMonthlyRewardDialogPresenter : IPresenter<IDailyChallengesMonthlyRewardDialogView>
    {
        void OnViewReady(List<DailyChallengesMonthlySummaryViewModel> rewards);

        void OnBtnContinueClick();

        void OnBtnCompleteClick();

        void OnBtnShareClick();
    }
}

/*
 * Passes the taps in the monthly reward dialog on to its view, which gets the whole list of
 * rewards once and finds the next one by itself, as no position is kept here.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IDailyChallengesMonthlyRewardDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Leads from one cup to the next, and from the last one to where they all stand.</summary>
public sealed class DailyChallengesMonthlyRewardDialogPresenter : IDailyChallengesMonthlyRewardDialogPresenter
{
    /// <summary>
    /// Null before attaching and after detaching; calls from the dialog then do nothing.
    /// </summary>
    private IDailyChallengesMonthlyRewardDialogView? _view;

    public void AttachView(IDailyChallengesMonthlyRewardDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnViewReady(List<DailyChallengesMonthlySummaryViewModel> rewards) => _view?.SetRewards(rewards);

    public void OnBtnContinueClick() => _view?.ShowNextReward();

    public void OnBtnCompleteClick() => _view?.OpenAwards(AwardsPage.Daily);

    public void OnBtnShareClick() => _view?.ShareReward();
}

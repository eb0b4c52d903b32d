/*
 * Links a screen of two award pages, daily and events, with the presenter that fills them and
 * answers their buttons. The start page comes from the opener; the profile dialog, for instance,
 * asks for the daily one.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the awards and their presenter ask of each other.</summary>
public interface IAwardsFragmentContract
{
    interface IAwardsFragmentView : IView
    {
        void SetSummary(List<DailyChallengesAnnualSummaryViewModel> summary);

        /// <summary>
        /// The list may be null, so an implementation has to handle that as well as an empty one.
        /// </summary>
        void SetEventsAwards(List<EventAwardsBlockViewModel>? blocks);

        void OpenDailyAwards();

        void OpenEventsAwards();

        /// <summary>Shows a page at once.</summary>
        void SetActivePage(AwardsPage page);

        void OpenMainMenu(MainMenuViewModel mainMenu);

        void Close();
    }

    interface IAwardsFragmentPresenter : IPresenter<IAwardsFragmentView>
    {
        void OnCreateView(AwardsPage startPage, bool isDialog);

        void OnBtnCloseClick();

        void OnBtnDailyAwardsClick();

        void OnBtnEventsAwardsClick();
    }
}

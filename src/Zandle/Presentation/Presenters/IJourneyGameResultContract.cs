using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the result screen of a journey level and its presenter ask of each other.</summary>
public interface IJourneyGameResultContract
{
    interface IJourneyGameResultView : IView
    {
        void SetTitle(string title);

        void SetDescription(string description);

        /// <param name="progress">0 to 1.</param>
        void SetProgress(string text, float progress);

        void SetContinueButtonVisible(bool visible);

        void SetTryAgainButtonVisible(bool visible);

        void SetMainMenuButtonVisible(bool visible);

        /// <param name="target">None shows no target.</param>
        void SetJourneyTarget(JourneyGameTargetViewModel? target);

        /// <summary>Puts the medal in the star's place.</summary>
        void ShowReward();

        void LaunchCompletionAnimation();

        void OpenJourney();

        void OpenMainMenu(MainMenuViewModel mainMenu);

        void OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd);
    }

    interface IJourneyGameResultPresenter : IPresenter<IJourneyGameResultView>
    {
        void OnCreateView(JourneyGameResultViewModel gameResult);

        void OnViewReady();

        void OnMainMenuButtonClick();

        void OnTryAgainButtonClick();

        void OnContinueButtonClick();
    }
}

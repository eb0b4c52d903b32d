/*
 * Lets the presenter build the result screen from one GameResultViewModel: title, progress, light
 * and the buttons are set one by one. The button clicks come back to the presenter, and the ways
 * out are the main menu and another game.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the result screen of a daily challenge and its presenter ask of each other.</summary>
public interface IDailyChallengeGameResultContract
{
    interface IDailyChallengeGameResultView : IView
    {
        void SetTitle(string title);

        /// <param name="progress">0 to 1.</param>
        void SetProgress(string text, float progress);

        void SetBtnContinueVisible(bool visible);

        void SetBtnTryAgainVisible(bool visible);

        void SetBtnMainMenuVisible(bool visible);

        void SetLightVisible(bool visible);

        void LaunchCompletionAnimation();

        void OpenMainMenu(MainMenuViewModel mainMenu);

        /// <summary>
        /// The ad travels with the game. Where none is to be shown, InterstitialAdViewModel.None
        /// can be passed, as the profile dialog does.
        /// </summary>
        void OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd);
    }

    interface IDailyChallengeGameResultPresenter : IPresenter<IDailyChallengeGameResultView>
    {
        void OnCreateView(GameResultViewModel gameResult);

        void OnViewReady();

        void OnBtnMainMenuClick();

        void OnBtnTryAgainClick();

        void OnBtnContinueClick();
    }
}

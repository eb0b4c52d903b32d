/*
 * Splits the result screen of a classic game into a view that shows things and opens other
 * screens, and a presenter that hears of creation, readiness and button clicks. The presenter
 * receives the finished game's result in OnCreateView and answers through the view's methods.
 */
using System.Collections;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the result screen of a classic game and its presenter ask of each other.</summary>
public interface IGameResultContract
{
    interface IGameResultView : IView
    {
        void SetBoardColumnsConut(int columnsCount);

        /// <summary>
        /// An enumerator works only as it is stepped, so the caller has to run it to the end.
        /// </summary>
        IEnumerator SetBoardNumbers(List<GameBoardNumberViewModel> gameBoard);

        void SetFinalScore(int finalScore);

        void SetBestScore(int bestScore);

        void SetTitle(string title);

        void SetSectionFinalScoreVsBestScoreVisible(bool visible);

        void SetSectionNewBestScoreVisible(bool visible);

        void LaunchConfetti();

        void OpenMainMenu(MainMenuViewModel mainMenu);

        /// <summary>
        /// A caller without an ad to show passes InterstitialAdViewModel.None, not null, as the
        /// tournament's presenter does.
        /// </summary>
        void OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd);

        void OpenFreeHintsDialog();
    }

    interface IGameResultPresenter : IPresenter<IGameResultView>
    {
        void OnCreateView(GameResultViewModel gameResult);

        void OnViewReady();

        void OnBtnMainMenuClick();

        void OnBtnStartGameClick();
    }
}

/*
 * Pairs the tutorial screen with its presenter, which leads the player through numbered steps.
 * Creation, readiness and clicks go to the presenter; board, selection, hints, progress and texts
 * come back through the view. View methods that return an IEnumerator take their time, so the
 * presenter can run them one after another and continue once each has ended.
 */
using System.Collections;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the tutorial screen and its presenter ask of each other.</summary>
public interface ITutorialContract
{
    interface ITutorialView : IView
    {
        IEnumerator OpenTutorialGame();

        IEnumerator OpenTutorialResult();

        void SetBoardColumnsCount(int columnsCount);

        /// <summary>
        /// Run the enumerator to its end before relying on the board; withAudio lets the caller
        /// fill it silently.
        /// </summary>
        IEnumerator SetBoardNumbers(List<GameBoardNumberViewModel> numbers, bool withAudio);

        IEnumerator PlayNumbersObstrutionAnimation(List<GameBoardNumberViewModel> numbers);

        IEnumerator PlayNumbersCopyAnimation();

        void PlayScoreSfx();

        void PlayBoardRemoveRowSfx();

        void SetSelectedNumbers(List<GameBoardNumberViewModel> numbers);

        /// <param name="withAnimation">Whether hands point at the numbers, after the delay in seconds.</param>
        void SetHintedNumbers(List<GameBoardNumberViewModel> numbers, bool withAnimation, float animationDelay);

        void SetBtnHintAddHumbersVisible(bool visible);

        void SetTutorialStepsCount(int stepsCount);

        /// <param name="progress">The running step, from 1.</param>
        void SetTutorialProgress(int progress);

        /// <summary>Two empty texts only hide what was there.</summary>
        void SetTutorialStepData(string title, string description);

        void SetActiveDiagonalPairHint(bool active);

        void SetActiveLineByLineHint(bool active);

        void OpenMessageBox(MessageBoxDialogViewModel messageBox);

        /// <summary>
        /// The argument's type picks the way out: a main menu model leads to the menu, a game model
        /// into a game.
        /// </summary>
        void Close(MainMenuViewModel mainMenu);

        void Close(GameViewModel game);
    }

    interface ITutorialPresenter : IPresenter<ITutorialView>
    {
        void OnCreateView();

        void OnViewReady();

        /// <summary>
        /// Takes the number's id, not its row and column, so the presenter has to look the number
        /// up.
        /// </summary>
        void OnGameBoardCellClick(int numberId);

        void OnBtnHintAddHumbersClick();

        void OnBtnRestartClick();

        void OnBtnContinueClick();

        void OnBtnCloseClick();

        void OnGameResultDialogAction(MessageBoxDialogResult result);
    }
}

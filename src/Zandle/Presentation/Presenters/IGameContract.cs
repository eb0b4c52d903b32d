/*
 * Divides the game screen into a view that draws and a presenter that hears of clicks, time,
 * pauses and dialog results. View members returning void are plain orders, while those returning
 * IEnumerator take time and have to be run through by the caller. Dialogs answer later through the
 * presenter's callbacks, so a request and its result are two separate calls. The presenter starts
 * with OnCreateView, which brings the game's data, and OnViewReady, which begins play.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the game screen and its presenter ask of each other.</summary>
public interface IGameContract
{
    /// <summary>The game screen. Whoever gets a routine runs it to its end before going on.</summary>
    interface IGameView : IView
    {
        void SetTitle(string title);

        void SetSubtitle(string subtitle);

        void SetDailyChallengeHeaderVisible(bool visible);

        void SetTargetScore(int target);

        void SetScoreVisible(bool visible);

        void SetTargetScoreVisible(bool visible);

        /// <summary>
        /// This overload takes plain visibility; the one below takes the state of the record
        /// instead.
        /// </summary>
        void SetBestScoreVisible(bool visible);

        /// <summary>Shows the best score until it is beaten, and the sign of a new one from then on.</summary>
        void SetBestScoreVisible(bool bestScoreWasSet, bool hasBestScore);

        void SetBoardColumnsCount(int columnsCount);

        /// <summary>
        /// Calling this may do nothing by itself: an iterator's body does not start until the
        /// returned routine is advanced. The same holds for the other members that return
        /// IEnumerator.
        /// </summary>
        IEnumerator SwapBoardCells(List<GameBoardNumberViewModel> cells);

        void SetGameScore(int score);

        void SetBestScore(int score);

        void SetGameStage(int stage);

        /// <summary>
        /// Sets the target as a plain order, whereas PlayJourneyTargetPreviewAnimation presents one
        /// as a routine to be waited for.
        /// </summary>
        void SetJourneyTarget(JourneyGameTargetViewModel target);

        void ScrollGameBoardTo(GameBoardNumberViewModel number);

        void SetSandboxControlsVisible(bool visible);

        void SetLightbulbPointerVisible(bool visible);

        /// <summary>Draws the eye to the add-numbers button.</summary>
        void NotifyUseAddNumbersHint();

        void SetBoardJourneyCrystals(List<GameBoardJourneyCrystalViewModel> boardCrystals);

        /// <summary>
        /// A routine, unlike SetBoardJourneyCrystals above, so whatever needs the numbers in place
        /// must wait for its end.
        /// </summary>
        IEnumerator SetBoardNumbers(List<GameBoardNumberViewModel> boardNumbers, bool withAudio);

        IEnumerator PlayEarnedScoreAnimation(EarnedScoreArgsViewModel earnedScoreArgs);

        /// <summary>Shakes the cells that stand between the two picked ones.</summary>
        IEnumerator PlayNumbersObstrutionAnimation(List<GameBoardNumberViewModel> cells);

        IEnumerator PlayNumbersCopyAnimation();

        IEnumerator PlayStageUpAnimation(int stage);

        IEnumerator PlayBestScoreAnimation();

        IEnumerator PlayAddNumbersBonusScoreAnimation(AddNumbersBonusScoreAnimationArgs args);

        IEnumerator PlayCollectJourneyCrystalAnimation(List<GameBoardJourneyCrystalViewModel> crystals);

        IEnumerator PlayJourneyTargetPreviewAnimation(JourneyGameTargetViewModel target);

        void SetAddNumbersHintCount(GameHintAccountantViewModel gameHintAccountant);

        void SetLightbulbHintCount(GameHintAccountantViewModel gameHintAccountant);

        void SetUndoHintCount(GameHintAccountantViewModel gameHintAccountant);

        void SetBombHintCount(GameHintAccountantViewModel gameHintAccountant);

        void SetSwapHintCount(GameHintAccountantViewModel gameHintAccountant);

        void SetEraserHintCount(GameHintAccountantViewModel gameHintAccountant);

        /// <summary>
        /// Being endless is told apart from the count, so a hint's state may take two calls: this
        /// one and SetLightbulbHintCount.
        /// </summary>
        void SetLightbulbHintEndless(bool endless);

        void SetUndoHintEndless(bool endless);

        IEnumerator SetLightbulbTooltipVisible(bool visible);

        /// <summary>
        /// Content and visibility are separate calls. Set the data before showing the tooltip, or
        /// it may appear with the content of another hint.
        /// </summary>
        void SetActiveHintTooltipData(HintTooltipViewModel data);

        IEnumerator SetActiveHintTooltipVisible(bool visible);

        void NotifyNothingToUndo();

        void SetUndoHintActive(bool active);

        void SetBombHintActive(bool active);

        void SetSwapHintActive(bool active);

        void SetEraserHintActive(bool active);

        void SetSelectedNumbers(List<GameBoardNumberViewModel> numbers);

        void SetHintedNumbers(List<GameBoardNumberViewModel> numbers);

        void ShowHolidayEventContent(HolidayEventIdViewModel eventId);

        /// <summary>An empty name chooses the default music.</summary>
        void SetMusicPlaylist(string playlistName);

        /// <summary>
        /// Sets the clock's value without a word about whether it runs; StartGameTimer and
        /// StopGameTimer are there for that.
        /// </summary>
        void SetGameTime(double time);

        void StartGameTimer();

        void StopGameTimer();

        void ShowInterstitialAd(string placement, List<CustomAdEvent> customAdEvents);

        void ShowBanner(string placement);

        void HideBanner();

        void DestroyBanner();

        void ShowAdBreak();

        void HideAdBreak();

        void OpenMainMenu(MainMenuViewModel mainMenu);

        /// <summary>
        /// The three result screens are separate members. This one and the daily challenge share a
        /// model type, while a journey has its own, and each of them takes an interstitial along.
        /// </summary>
        void OpenGameResult(GameResultViewModel gameResult, InterstitialAdViewModel interstitialAd);

        void OpenDailyChallengeGameResult(GameResultViewModel gameResult, InterstitialAdViewModel interstitialAd);

        void OpenJourneyGameResult(JourneyGameResultViewModel gameResult, InterstitialAdViewModel interstitialAd);

        /// <summary>
        /// The answer comes back through OnAdDialogResult. Its request code tells which request it
        /// belongs to, so requests with different purposes need different codes.
        /// </summary>
        void OpenAdDialog(AdDialogViewModel adDialog);

        void OpenSettingsDialog();

        /// <summary>
        /// The answer comes back through OnReviveGameDialogResult.
        /// </summary>
        void OpenReviveGameDialog(ReviveGameDialogViewModel reviveGameDialog);

        void OpenJourneyEvent();

        void OpenMessageBox(MessageBoxDialogViewModel messageBox);

        void ShowHintUnlockedDialog(HintUnlockedDialogViewModel data);

        /// <summary>Says why the game has ended, and leaves the player a moment with the board.</summary>
        IEnumerator PlayOutOfMovesAnimation();
    }

    interface IGamePresenter : IPresenter<IGameView>
    {
        /// <summary>
        /// Comes before OnViewReady and brings the data of the game, which has to be known before
        /// play begins.
        /// </summary>
        void OnCreateView(GameViewModel gameScene);

        /// <summary>The screen has arrived: the game begins.</summary>
        void OnViewReady();

        void OnViewPause(bool pause);

        /// <summary>
        /// The cell is named by the id of its number and not by row and column.
        /// </summary>
        void OnGameBoardCellClick(int numberId);

        void OnBtnAddNumbersHintClick();

        void OnBtnLightbulbHintClick();

        void OnBtnUndoHintClick();

        void OnBtnSettingsClick();

        void OnBtnCloseClick();

        void OnBtnBombHintClick();

        void OnBtnSwapHintClick();

        void OnBtnEraserHintClick();

        /// <summary>
        /// One callback serves the hints that stay active, so the hint to be closed has to be
        /// named.
        /// </summary>
        void OnBtnCloseActiveHintClick(GameHintIdViewModel hint);

        void OnBtnFinishGameClick();

        void OnBtnFinishGameSuccessfullyClick();

        void OnBtnAutoCompleteGameClick();

        void OnBtnAddGameTimeClick();

        void OnBtnAddGameScoreClick();

        void OnAdDialogResult(AdDialogResult adDialogResult);

        /// <summary>
        /// True means that the ad for the revive succeeded. A refusal, a cancel, a timer that ran
        /// out before the player agreed and a failed ad all arrive as false.
        /// </summary>
        void OnReviveGameDialogResult(bool success);

        /// <summary>
        /// Passes the number of dialogs and not just a flag, so closing one of two, from 2 to 1,
        /// can be told from closing the last, from 1 to 0.
        /// </summary>
        void OnOverlayDialogsCountChanged(int count);

        /// <param name="time">Seconds of play since the screen opened.</param>
        void OnGameTimeChanged(double time);

        /// <summary>Whether a click on this digit would do nothing that <see cref="OnGameBoardCellClickTakenBack"/> cannot undo.</summary>
        bool CanTakeBackGameBoardCellClick(int numberId);

        /// <summary>The last click only began a scroll.</summary>
        void OnGameBoardCellClickTakenBack();
    }
}

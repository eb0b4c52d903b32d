/*
 * Plays the view's part of a game: the presenter calls the setters and animations here, and taps,
 * timer ticks, focus changes and dialog results go back to it. BindView creates the timer and
 * wires the listeners, OnCreateScene attaches the view and hands over the game to play, and
 * OnEnteredScene reports that the view is ready. Many animations are returned as IEnumerator
 * routines, which the caller has to run and can wait for. Score changes are tied to the flying
 * points, so the number on screen follows the projectiles. OnExitScene undoes the clock hold, the
 * timer subscription and the presenter link.
 */
using System.Collections;
using System.Numerics;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Animations;
using Kestrova.Core.Audio;
using Kestrova.Core.Flow;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The screen on which a game is played. It shows what it is told and passes every tap on.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class GameScene : ZandleScene<IGameContract.IGamePresenter, GamePresenter>, IGameContract.IGameView
{
    public const string Endpoint = "Game";

    /// <summary>
    /// Shared by the score sound and the row removal sound, so that both start together when a move
    /// clears a row.
    /// </summary>
    private const float ScoreSfxDelay = 0.06f;
    /// <summary>
    /// Counted from the moment the tooltip's own show routine has ended, not from the tap.
    /// </summary>
    private const float NothingToUndoSeconds = 3;

    /// <summary>
    /// Holds the interstitial ads started from this scene until OnExitScene disposes them.
    /// </summary>
    private readonly CompositeDisposable _disposables = new();
    /// <summary>
    /// True from the start of ShowNothingToUndo to its last step; NotifyNothingToUndo drops further
    /// calls in between.
    /// </summary>
    private bool _isNothingToUndoShown;
    /// <summary>
    /// Remembered because the count and the endless state arrive in separate calls:
    /// SetLightbulbHintCount reads it to leave the numbers alone.
    /// </summary>
    private bool _lightbulbHintEndless;
    private bool _undoHintEndless;
    /// <summary>
    /// Null until BindView has run, so the time setters and the focus handler must not be called
    /// before that.
    /// </summary>
    private GameTimer _gameTimer = null!;

    public void SetTitle(string title) => _title.Text = title;

    public void SetSubtitle(string subtitle)
    {
        _subtitle.Text = subtitle;
        _subtitle.Object.SetActive(subtitle.Length > 0); // an empty one would push the title aside
    }

    public void SetDailyChallengeHeaderVisible(bool visible) => _dailyChallengeHeader.SetActive(visible);

    /// <summary>
    /// The target has two labels, one in the header and one beside the score; both are written here
    /// and switched together in SetTargetScoreVisible, so they cannot disagree.
    /// </summary>
    public void SetTargetScore(int target)
    {
        _headerTargetScore.SetNumericText(target);
        _targetScore.SetNumericText(target);
    }

    public void SetScoreVisible(bool visible) => _scorePlacement.SetActive(visible);

    public void SetTargetScoreVisible(bool visible)
    {
        _targetScorePlacement.SetActive(visible);
        _headerTargetScore.Object.SetActive(visible);
    }

    public void SetBestScoreVisible(bool visible) => _bestScorePlacement.SetActive(visible);

    /// <summary>
    /// Chooses between the number and the mark for a beaten record, while the other overload
    /// switches the placement itself. With a best score, (false, true) shows the number and (true,
    /// true) the mark; when hasBestScore is false neither is shown.
    /// </summary>
    public void SetBestScoreVisible(bool bestScoreWasSet, bool hasBestScore)
    {
        _bestScoreContent.SetActive(hasBestScore && !bestScoreWasSet);

        // Without a best score there was none to beat, which is no reason to celebrate.
        _indicatorBestScore.SetActive(hasBestScore && bestScoreWasSet);
    }

    public void SetBoardColumnsCount(int columnsCount) => _gameBoard.SetColumnsCount(columnsCount);

    public IEnumerator SwapBoardCells(List<GameBoardNumberViewModel> cells)
    {
        // Checked outside the iterator, so a wrong count throws at the call. Inside Swap it would
        // surface only when the routine is first advanced.
        if (cells.Count != 2)
            throw new ArgumentException("The number of elements must be equal to two", nameof(cells));
        return Swap();

        IEnumerator Swap()
        {
            // A number without a cell view on the board ends the routine quietly, with no swap and
            // the selection left as it was.
            if (_gameBoard.GetCellView(cells[0]) is not { } first || _gameBoard.GetCellView(cells[1]) is not { } second)
                yield break;
            yield return _boardCellSwapBehaviour.SwapCells(first, second);
            // Has to wait for the swap to end, since the line above yields until the two cells
            // have been exchanged.
            _gameBoard.ForgetSelectedNumbers();
        }
    }

    /// <summary>The score changes when the points that raise it arrive.</summary>
    public void SetGameScore(int score) => _scoreProjectileManager.WhenLanded(() => _score.SetNumericText(score));

    public void SetBestScore(int score) => _bestScore.SetNumericText(score);

    public void SetGameStage(int stage) => _stage.SetNumericText(stage);

    public void SetJourneyTarget(JourneyGameTargetViewModel target) => _headerJourneyTargetCrystals.SetTarget(target);

    public void ScrollGameBoardTo(GameBoardNumberViewModel number) => _gameBoard.SmoothScrollTo(number);

    public void SetSandboxControlsVisible(bool visible)
    {
        foreach (var button in SandboxButtons)
            button.Object.SetActive(visible);
    }

    /// <summary>
    /// An open tooltip wins over the pointer: a call with true while it is visible hides the
    /// pointer. The tooltip is looked at just during this call, so the pointer has to be asked for
    /// again once it has closed.
    /// </summary>
    public void SetLightbulbPointerVisible(bool visible) => _lightbulbHintPointer.SetVisible(visible && !_lightbulbHintTooltip.Visible);

    public void NotifyUseAddNumbersHint() => _btnAddNumbersHint.PlayButtonHintAnimation();

    public void SetBoardJourneyCrystals(List<GameBoardJourneyCrystalViewModel> boardCrystals) => _gameBoard.SetBoardJourneyCrystals(boardCrystals);

    public IEnumerator SetBoardNumbers(List<GameBoardNumberViewModel> boardNumbers, bool withAudio) => _gameBoard.SetNumbers(boardNumbers, withAudio);

    /// <summary>
    /// Starts the sounds and then sends the earned points from the scoring cells to the score. As
    /// an iterator it does nothing until it is run.
    /// </summary>
    public IEnumerator PlayEarnedScoreAnimation(EarnedScoreArgsViewModel earnedScoreArgs)
    {
        var place = _scoreProjectileManager.Transform.WorldPosition;
        // When none of the scoring cells is on the board, the points start from the projectile
        // manager's own position.
        var start = FindPlaceAbove(earnedScoreArgs) ?? place;
        if (earnedScoreArgs is { FirstNumber: { } bombed, SecondNumber: null } && _gameBoard.GetCellView(bombed) is { } cell)
            _bombBlast.Play(cell.Center, _gameBoard.CellSize); // nothing else scores with a single digit
        if (earnedScoreArgs.RowsRemoved)
        {
            // With a row gone the points rise from the score's horizontal position and keep the
            // height found above the cells.
            start.X = place.X;
            PostDelay(GetAudio()!.PlayBoardRemoveRowSfx, ScoreSfxDelay);
        }

        var step = (_scoreSfxPitchMax - _scoreSfxPitchMin) / _scoreSfxPitchStepsCount;
        // Each further pair in a row raises the pitch by one step. With a minimum of 1, a maximum
        // of 2 and 10 steps, a sequence of 3 gives 1 + 0.1 * 3 = 1.3, and one of 15 is cut from
        // 2.5 to 2. Math.Clamp throws if the minimum is above the maximum, so keep the two in
        // order.
        var pitch = _scoreSfxPitchMin + step * earnedScoreArgs.SuccessfulPairsSequenceLength;
        GetAudio()!.SetScoreSfxPitch(Math.Clamp(pitch, _scoreSfxPitchMin, _scoreSfxPitchMax));
        PostDelay(GetAudio()!.PlayScoreSfx, ScoreSfxDelay);
        // With the score hidden there is nowhere for points to fly, so none are launched and the
        // routine ends at once; the sounds have been scheduled already.
        if (_scorePlacement.IsActive)
            yield return _scoreProjectileManager.Launch(earnedScoreArgs.EarnedScore, start);
    }

    public IEnumerator PlayNumbersObstrutionAnimation(List<GameBoardNumberViewModel> cells) => _gameBoard.PlayNumbersObstrutionAnimation(cells);

    public IEnumerator PlayNumbersCopyAnimation() => _gameBoard.PlayNumbersCopyAnimation();

    public IEnumerator PlayStageUpAnimation(int stage)
    {
        GetAudio()!.PlayGameStageCompleteSfx();
        yield return _stageUpManager.PlayStageUpAnimation(stage);
    }

    public IEnumerator PlayBestScoreAnimation()
    {
        GetAudio()!.PlayGameNewRecord();
        yield return _bestScoreManager.PlayBestScoreAnimation();
    }

    public IEnumerator PlayOutOfMovesAnimation()
    {
        yield return _outOfMovesAnimation.Begin();
    }

    public IEnumerator PlayAddNumbersBonusScoreAnimation(AddNumbersBonusScoreAnimationArgs args)
    {
        // This goes through WhenLanded like any other score, which is why the loop below waits for
        // the projectiles before the bonus animation takes over the number.
        SetGameScore(args.InitialScore);
        while (_scoreProjectileManager.IsFlying)
            yield return null; // the bonus counts on from the move's own points
        yield return _addNumbersBonusScoreBehaviour.PlayBonusScoreAnimation(args);
    }

    public IEnumerator PlayCollectJourneyCrystalAnimation(List<GameBoardJourneyCrystalViewModel> crystals) =>
        _collectedJourneyCrystalsBehaviour.PlayCollectCrystalsAnimation(crystals);

    public IEnumerator PlayJourneyTargetPreviewAnimation(JourneyGameTargetViewModel target) =>
        _journeyTargetPreviewBehaviour.PlayTargetPreviewAnimation(target);

    public void SetAddNumbersHintCount(GameHintAccountantViewModel gameHintAccountant) => Bind(_btnAddNumbersHint, gameHintAccountant);

    public void SetLightbulbHintCount(GameHintAccountantViewModel gameHintAccountant) =>
        Bind(_btnLightbulbHint, gameHintAccountant, _lightbulbHintEndless);

    public void SetUndoHintCount(GameHintAccountantViewModel gameHintAccountant) => Bind(_btnUndoHint, gameHintAccountant, _undoHintEndless);

    /// <summary>
    /// The balance also goes to the active hint tooltip under the bomb's id, so that the count
    /// there keeps up with the button. Swap and eraser work the same way.
    /// </summary>
    public void SetBombHintCount(GameHintAccountantViewModel gameHintAccountant)
    {
        Bind(_btnBombHint, gameHintAccountant);
        _activeHintTooltip.SetHintCount(GameHintIdViewModel.Bomb, gameHintAccountant.Balance);
    }

    public void SetSwapHintCount(GameHintAccountantViewModel gameHintAccountant)
    {
        Bind(_btnSwapHint, gameHintAccountant);
        _activeHintTooltip.SetHintCount(GameHintIdViewModel.Swap, gameHintAccountant.Balance);
    }

    public void SetEraserHintCount(GameHintAccountantViewModel gameHintAccountant)
    {
        Bind(_btnEraserHint, gameHintAccountant);
        _activeHintTooltip.SetHintCount(GameHintIdViewModel.Eraser, gameHintAccountant.Balance);
    }

    /// <summary>
    /// Call SetLightbulbHintCount after turning this off: Bind skipped the balance and ad values
    /// while the hint was endless, and this method does not fetch them again.
    /// </summary>
    public void SetLightbulbHintEndless(bool endless)
    {
        _lightbulbHintEndless = endless;
        _btnLightbulbHint.SetEndless(endless);
    }

    public void SetUndoHintEndless(bool endless)
    {
        _undoHintEndless = endless;
        _btnUndoHint.SetEndless(endless);
    }

    /// <summary>
    /// Not an iterator: the pointer to the add numbers hint changes during the call, while the
    /// returned routine belongs to the tooltip and is left for the caller to run.
    /// </summary>
    public IEnumerator SetLightbulbTooltipVisible(bool visible)
    {
        _addNumbersHintPointer.SetVisible(visible);
        return _lightbulbHintTooltip.SetVisible(visible);
    }

    public void SetActiveHintTooltipData(HintTooltipViewModel data) => _activeHintTooltip.SetData(data);

    public IEnumerator SetActiveHintTooltipVisible(bool visible)
    {
        // The game buttons and the tooltip replace each other, so showing the tooltip runs the
        // buttons' hide animation and hiding it runs their show animation. The check keeps a
        // repeated call with the same value from playing it again.
        if (_activeHintTooltip.Visible != visible)
            AnimationsUtils.CreateTransition(_gameButtonsShowAnimation, _gameButtonsHideAnimation, isTransitionIn: !visible).Run();
        return _activeHintTooltip.SetVisible(visible);
    }

    public void NotifyNothingToUndo()
    {
        if (!_isNothingToUndoShown)
            StartRoutine(ShowNothingToUndo());
    }

    public void SetUndoHintActive(bool active) => _btnUndoHint.Object.SetActive(active);

    public void SetBombHintActive(bool active) => _btnBombHint.Object.SetActive(active);

    public void SetSwapHintActive(bool active) => _btnSwapHint.Object.SetActive(active);

    public void SetEraserHintActive(bool active) => _btnEraserHint.Object.SetActive(active);

    public void SetSelectedNumbers(List<GameBoardNumberViewModel> numbers) => _gameBoard.SetSelectedNumbers(numbers);

    public void SetHintedNumbers(List<GameBoardNumberViewModel> numbers) => _gameBoard.SetHintedNumbers(numbers);

    public void ShowHolidayEventContent(HolidayEventIdViewModel eventId) => _holidayEventsContentView.ShowContent(eventId);

    /// <summary>
    /// Does nothing when there is no audio player.
    /// </summary>
    public void SetMusicPlaylist(string playlistName) => AudioSystem.Instance.GetAudioPlayer()?.PlayPlaylist(playlistName);

    public void SetGameTime(double time) => _gameTimer.SetStartGameTime(time);

    public void StartGameTimer() => _gameTimer.SetActive(true);

    public void StopGameTimer() => _gameTimer.SetActive(false);

    /// <summary>
    /// The viewer's result is ignored, as the game goes on in the same way whether or not the ad
    /// was watched.
    /// </summary>
    public void ShowInterstitialAd(string placement, List<CustomAdEvent> customAdEvents) =>
        _disposables.Add(new InterstitialVideoAd(placement).Show(new InterstitialAdViewer(static _ => { }, customAdEvents)));

    public void ShowBanner(string placement) => _bannerAd.ShowBanner(placement);

    public void HideBanner() => _bannerAd.CloseBanner();

    public void DestroyBanner() => _bannerAd.DestroyBanner();

    public void ShowAdBreak() => _adBreakView.Show();

    public void HideAdBreak() => _adBreakView.Hide();

    public void OpenMainMenu(MainMenuViewModel mainMenu) => Navigator.OpenMainMenu(mainMenu);

    public void OpenGameResult(GameResultViewModel gameResult, InterstitialAdViewModel interstitialAd) =>
        Navigator.OpenGameResult(gameResult, interstitialAd);

    public void OpenDailyChallengeGameResult(GameResultViewModel gameResult, InterstitialAdViewModel interstitialAd) =>
        Navigator.OpenDailyChallengeGameResult(gameResult, interstitialAd);

    public void OpenJourneyGameResult(JourneyGameResultViewModel gameResult, InterstitialAdViewModel interstitialAd) =>
        Navigator.OpenJourneyGameResult(gameResult, interstitialAd);

    public void OpenAdDialog(AdDialogViewModel adDialog) => Navigator.OpenAdDialog(this, adDialog);

    public void OpenSettingsDialog() => Navigator.OpenSettings(this, new SettigsViewModel(SettingsPage.Application, closeGameAvailable: false));

    public void OpenReviveGameDialog(ReviveGameDialogViewModel reviveGameDialog) =>
        Navigator.OpenReviveGameDialog(this, reviveGameDialog);

    public void OpenJourneyEvent() => Navigator.OpenJourney();

    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void ShowHintUnlockedDialog(HintUnlockedDialogViewModel data) => Navigator.OpenHintUnlockedDialog(this, data);

    /// <summary>
    /// The ordinary and the daily challenge result screens get their own transition; any other
    /// destination, the journey result included, takes the default one.
    /// </summary>
    public override TransitionOperation SceneOut(string toScene) =>
        toScene is GameResultScene.Endpoint or DailyChallengeGameResultScene.Endpoint ? AnimationsUtils.CreateTransition(_gameResultTransition) : base.SceneOut(toScene);

    /// <summary>
    /// Creates the timer, prepares the board and the projectiles with their view templates, and
    /// turns each tap into one presenter call. No game rule is decided here.
    /// </summary>
    protected override void BindView()
    {
        _gameTimer = new GameTimer(this);
        _gameTimer.Tick += OnGameTimerTick;
        _bannerAd.Initialize();
        _gameBoard.Initialize(_gameBoardCellViewRef);
        _scoreProjectileManager.Initialize(_scoreProjectileViewRef);
        // Just the id crosses to the presenter, which has to look the cell up in its own state.
        _gameBoard.OnCellClickListener = (_, cell) => Presenter.OnGameBoardCellClick(cell.Id);
        // The board asks the presenter before it takes a click back, and reports through the next
        // listener once it has done so.
        _gameBoard.CanTakeBackClick = cell => Presenter.CanTakeBackGameBoardCellClick(cell.Id);
        _gameBoard.OnClickTakenBackListener = Presenter.OnGameBoardCellClickTakenBack;

        _btnAddNumbersHint.OnClickListener = _ => Presenter.OnBtnAddNumbersHintClick();
        _btnLightbulbHint.OnClickListener = _ => Presenter.OnBtnLightbulbHintClick();
        _btnUndoHint.OnClickListener = _ => Presenter.OnBtnUndoHintClick();
        _btnBombHint.OnClickListener = _ => Presenter.OnBtnBombHintClick();
        _btnSwapHint.OnClickListener = _ => Presenter.OnBtnSwapHintClick();
        _btnEraserHint.OnClickListener = _ => Presenter.OnBtnEraserHintClick();
        _activeHintTooltip.OnCloseClickListener = Presenter.OnBtnCloseActiveHintClick;
        _btnSettings.OnClickListener = _ => Presenter.OnBtnSettingsClick();
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();

        _btnFinishGame.OnClickListener = _ => Presenter.OnBtnFinishGameClick();
        _btnFinishGameSuccessfully.OnClickListener = _ => Presenter.OnBtnFinishGameSuccessfullyClick();
        _btnAutoCompleteGame.OnClickListener = _ => Presenter.OnBtnAutoCompleteGameClick();
        _btnAddGameTime.OnClickListener = _ => Presenter.OnBtnAddGameTimeClick();
        _btnAddGameScore.OnClickListener = _ => Presenter.OnBtnAddGameScoreClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The view must be attached first, because OnCreateView may already call the setters
        // above.
        Presenter.AttachView(this);
        // A scene opened without a game in its arguments starts a new one.
        Presenter.OnCreateView(OpenSceneArgs.Read(Args) ?? GameViewModel.NewGame);
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    /// <summary>
    /// Losing the focus, for instance to a dialog, holds the clock, stops the game timer and pauses
    /// the presenter; regaining it reverses all three.
    /// </summary>
    protected override void OnSceneFocus(bool focus)
    {
        base.OnSceneFocus(focus);
        Clock.Hold(this, !focus);
        // StartGameTimer and StopGameTimer set the same switch, so the latest call of the three
        // decides whether time runs.
        _gameTimer.SetActive(focus);
        Presenter.OnViewPause(!focus);
    }

    /// <summary>A window that is closed need not lose the focus first.</summary>
    protected override void OnPauseChanged(bool paused)
    {
        base.OnPauseChanged(paused);
        // The presenter can hear of one pause twice, from here and from OnSceneFocus, so
        // OnViewPause has to bear repeated calls with the same value.
        Presenter.OnViewPause(paused);
    }

    protected override void OnChildHierarchyChanged(IReadOnlyList<SceneNode> children)
    {
        base.OnChildHierarchyChanged(children);
        // Children that are not dialogs are left out, so the number is that of the open dialogs
        // and drops to 0 when the last one closes.
        Presenter.OnOverlayDialogsCountChanged(children.Count(static child => child.IsDialog));
    }

    protected override void OnAdDialogResult(AdDialogResult result) => Presenter.OnAdDialogResult(result);

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // The revive dialog is the one whose answer is read here; other dialogs are left to the
        // base class.
        if (dialog is ReviveGameDialogScene revive)
            Presenter.OnReviveGameDialogResult(revive.Result);
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        // A scene that leaves while unfocused still has its hold on the clock from OnSceneFocus,
        // and without this release the hold would outlast it.
        Clock.Hold(this, held: false);
        // Unsubscribed before the presenter is detached, so that no tick reaches a presenter
        // without a view.
        _gameTimer.Tick -= OnGameTimerTick;
        Presenter.DetachView();
        _disposables.Dispose();
    }

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        _holidayEventsContentView.HideActiveContent();
    }

    private void OnGameTimerTick(object? sender, double time) => Presenter.OnGameTimeChanged(time);

    /// <summary>
    /// Availability is set in either case. For an endless hint the method stops there, since a
    /// balance, an ad count or an ad mark would mean nothing on it.
    /// </summary>
    private static void Bind(GameHintButton button, GameHintAccountantViewModel accountant, bool endless = false)
    {
        button.SetAvailable(accountant.IsAvailable);
        if (endless)
            return;
        button.SetHintCount(accountant.Balance);
        button.SetAdFillCount(accountant.AdFillCount);
        button.SetAdIndicatorVisible(accountant.IsRequiredAd);
    }

    /// <summary>On the upper edge of the scoring cells, where no digit is hidden; none when they are not on the board.</summary>
    private Vector3? FindPlaceAbove(EarnedScoreArgsViewModel args)
    {
        // Missing numbers and numbers without a cell view come out as null and are dropped by
        // OfType, leaving 0, 1 or 2 cells.
        GameBoardCellView[] cells = [.. new[] { args.FirstNumber, args.SecondNumber }.Select(_gameBoard.GetCellView).OfType<GameBoardCellView>()];
        // Average and Max throw on an empty sequence, hence the test first. Cells centred at X 100
        // and 300 with upper edges at 500 and 620 give (200, 620, 0).
        return cells.Length == 0 ? null : new(cells.Average(static cell => cell.Center.X), cells.Max(static cell => cell.RectTransform.WorldRect.YMax), 0);
    }

    /// <summary>
    /// Runs the tooltip through showing, waiting and hiding in turn. The flag is cleared last, so a
    /// tap during the hide animation is still ignored.
    /// </summary>
    private IEnumerator ShowNothingToUndo()
    {
        _isNothingToUndoShown = true;
        if (_lightbulbHintTooltip.Visible)
            yield return SetLightbulbTooltipVisible(false); // they would cover each other
        yield return _undoHintTooltip.SetVisible(true);
        yield return new WaitSeconds(NothingToUndoSeconds);
        yield return _undoHintTooltip.SetVisible(false);
        _isNothingToUndoShown = false;
    }

    /// <summary>Which game to play.</summary>
    public sealed class OpenSceneArgs(GameViewModel data) : SceneArgs<GameViewModel>(data);
}

/*
 * Runs the game table as the view between the presenter and the widgets: the presenter sets hands,
 * board, scores and notices through its methods, and touches and dialog outcomes go back to the
 * presenter. BindView wires the widgets, OnCreateScene attaches and connects the presenter,
 * OnEnteredScene reports the view ready, and OnExitScene ends and detaches it. Each player has a
 * PlayerViewGroup, so paired methods differ mainly in the group they use. The turn timer, the turn
 * reminder and the chatting hint run as routines whose handles are kept for cancelling. Dialogs
 * report through WhenOpen when they open and through OnDialogResult when they close.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Core.Vibration;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The table at which a game is played. It shows what it is told, and passes every touch on.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class GameScene
    : BrindleScene<IGameContract.IGamePresenter, GamePresenter>, IGameContract.IGameView,
        BoardView.IViewListener, BoneyardView.IViewListener, PlayerHandView.IViewListener
{
    public const string Endpoint = "Game";

    /// <summary>
    /// The default for Notify. Score notices pass the shorter ScoreNoticeSeconds instead.
    /// </summary>
    private const float NoticeSeconds = 1.5f;
    private const float ScoreNoticeSeconds = 1;
    private const float ChattingHintDelay = 1.33f;
    private const float ReceivedMessageDelay = 1.73f;
    private const float SecondsToTakeLeave = 0.3f;

    private EmojiMessagesAdapter _emojiMessagesAdapter = null!;
    private LocalizedMessagesAdapter _localizedMessagesAdapter = null!;
    private Routine? _startChattingHintDelay;
    private Routine? _startTurnReminder;
    /// <summary>
    /// One handle serves both players, so a single turn timer runs at a time.
    /// </summary>
    private Routine? _playerTurnTimer;
    /// <summary>
    /// Fills "[name]" in the notices, so the opponent's profile has to be set before the first
    /// notice that names him.
    /// </summary>
    private string _opponentName = string.Empty;

    public void SetMainPlayerProfile(BrindlePlayerViewModel playerProfile) =>
        PlayerGameViewBinder.Default.Bind(_mainPlayerViewGroup.Player, playerProfile);

    public void SetOpponentPlayerProfile(BrindlePlayerViewModel playerProfile)
    {
        _opponentName = playerProfile.Name;
        PlayerGameViewBinder.Default.Bind(_opponentPlayerViewGroup.Player, playerProfile);
    }

    public void SetBoardVisible(bool visible) => _board.SetBoardVisible(visible);

    public void SetBoardDices(List<BoardDiceViewModel> boardDices) => _board.SetBoardDices(boardDices);

    public void SetBoardCursorPosition(Vector3 position, bool thresholdPassed) => _board.SetCursorPosition(position, thresholdPassed);

    public void SetMainPlayerHand(PlayerHandViewModel playerHand) => _mainPlayerViewGroup.InGameHand.SetPlayerHand(playerHand);

    public void SetOpponentPlayerHand(PlayerHandViewModel playerHand) => _opponentPlayerViewGroup.InGameHand.SetPlayerHand(playerHand);

    public void SetMainPlayerResultHand(PlayerHandViewModel playerHand) => _mainPlayerViewGroup.ResultHand.SetPlayerHand(playerHand);

    public void SetOpponentPlayerResultHand(PlayerHandViewModel playerHand) => _opponentPlayerViewGroup.ResultHand.SetPlayerHand(playerHand);

    public void SetMainPlayerScoreMultiplier(float multiplier) => _mainPlayerViewGroup.Player.SetOnWinScoreMultiplier(multiplier);

    public void SetMainPlayerScore(int score) => _mainPlayerViewGroup.Player.SetScore(score);

    public void SetOpponentPlayerScore(int score) => _opponentPlayerViewGroup.Player.SetScore(score);

    /// <summary>While it is open, the board keeps to the cloth above it.</summary>
    public void SetBoneyardVisible(bool visible)
    {
        _boneyard.SetVisible(visible);
        // Both values count from the cloth's lower edge: 838 with the boneyard open, 380 with the
        // hand and the notices alone.
        _board.CoveredHeight = visible ? BoneyardCover : HandCover;
        // The usual place of the notices reaches from 506 to 586, and the open boneyard begins at
        // 528, so they have to move below the hand.
        PlaceNotices(visible);
    }

    public void SetBoneyard(BoneyardViewModel boneyard) => _boneyard.SetBoneyard(boneyard);

    public void SetGameName(string gameName) => _gameInfo.SetGameName(gameName);

    public void SetBoneyardDicesCount(int boneyardDicesCount) => _gameInfo.SetBoneyard(boneyardDicesCount);

    public void SetRound(int round) => _gameInfo.SetRound(round);

    public void SetGameNameVisible(bool visible) => _gameInfo.SetGameVisible(visible);

    public void SetBoneyardCounterVisible(bool visible) => _gameInfo.SetBoneyardVisible(visible);

    public void SetRoundNumberVisible(bool visible) => _gameInfo.SetRoundVisible(visible);

    public void SetActionHintsEnabled(bool visible) => _consoleMessenger.SetMessangerEnabled(visible);

    public void StartOpponentPlayerTurnTimer(float timerDuration, float passed = 0) =>
        StartTurnTimer(_opponentPlayerViewGroup, timerDuration, passed, Presenter.OnOpponentPlayerMissTurnTimer);

    public void StartMainPlayerTurnTimer(float timerDuration, float passed = 0) =>
        StartTurnTimer(_mainPlayerViewGroup, timerDuration, passed, Presenter.OnMainPlayerMissTurnTimer);

    public void StopPlayerTurnTimer()
    {
        // The shared handle does not tell whose turn was running, so both panels are switched off.
        _mainPlayerViewGroup.Player.SetTurnTimerActive(false);
        _opponentPlayerViewGroup.Player.SetTurnTimerActive(false);
        // A routine stopped here never reaches its last step, so the presenter hears of no missed
        // turn.
        StopRoutine(_playerTurnTimer);
        _playerTurnTimer = null;
    }

    public void ScheduleStartTurnReminder(float delay)
    {
        // Scheduling again replaces a reminder that is still waiting, so the two do not both
        // appear.
        StopStartTurnReminder();
        _startTurnReminder = PostDelay(() => Notify(StringId.TableYourTurnText), delay);
    }

    public void StopStartTurnReminder()
    {
        StopRoutine(_startTurnReminder);
        _startTurnReminder = null;
    }

    public void NotifyOpponentPlayerPassed() => Notify(StringId.TableOpponentPassesText);

    public void NotifyMainPlayerPassed() => Notify(StringId.TablePassText);

    public void NotifyOpponentPlayerMustPickDiceFromBoneyard() => Notify(StringId.TableOpponentDrawsText);

    /// <summary>The boneyard itself asks to draw.</summary>
    public void NotifyMainPlayerMustPickDiceFromBoneyard() => Notify(StringId.TableNothingFitsText);

    public void NotifyOpponentPlayerScore(int score) => NotifyScore(StringId.TableOpponentScoresText, score);

    public void NotifyMainPlayerScore(int score) => NotifyScore(StringId.TableScoreText, score);

    /// <summary>
    /// Title and text are joined into one message, so they take up a single place among the waiting
    /// notices.
    /// </summary>
    public void NotifySpinnerPlaced() =>
        Notify($"{StringId.TableSpinnerTitle.ToText()} {StringId.TableSpinnerText.ToText()}");

    public void NotifyOpponentPlayerAway() => Notify(StringId.TableFriendAwayText);

    public void NotifyOpponentPlayerBack() => Notify(StringId.TableFriendBackText);

    public void NotifyInvitationWaiting() => StartRoutine(NotifySurely(StringId.TableInvitationText));

    public void NotifyRoundStarted(string message) => Notify(message);

    public void ShowMainPlayerDeltaScore(int score) => LaunchScore(_mainPlayerViewGroup, score);

    public void ShowOppponentPlayerDeltaScore(int score) => LaunchScore(_opponentPlayerViewGroup, score);

    public void ShowEndRoundReason(string reason)
    {
        // No time limit is set here. Clear hides the reason again.
        _endRoundReason.SetReason(reason);
        _endRoundReason.SetVisible(true);
    }

    public void ShowMainPlayerHandWeight(int weight) => _mainPlayerViewGroup.ShowHandWeight(weight);

    public void ShowOpponentPlayerHandWeight(int weight) => _opponentPlayerViewGroup.ShowHandWeight(weight);

    public void PlayBoardScoreAnimation() => _board.PlayScoreAnimation();

    /// <summary>
    /// If the dialog cannot open, the presenter gets the same call that OnDialogResult makes when
    /// it closes, so it has one way to go on. The ad break and the settings work alike.
    /// </summary>
    public void ShowRoundResult(RoundResultViewModel roundResult) =>
        WhenOpen(Navigator.OpenRoundResultDialog(this, roundResult), Presenter.OnRoundResultDialogOpen, Presenter.OnRoundResultDialogResult);

    public void DoDropDiceFeedback()
    {
        // Without an audio repository the sound is skipped, but the vibration still plays. The
        // other feedback methods do the same.
        GetAudio<IBrindleAudioRepository>()?.PlayDiceSfx();
        VibrationSystem.Instance.Play(VibrationId.Normal);
    }

    public void DoPlayPickDiceFeedback()
    {
        GetAudio<IBrindleAudioRepository>()?.PlayDrawDiceSfx();
        VibrationSystem.Instance.Play(VibrationId.Normal);
    }

    public void PlayOnScoreSfx()
    {
        GetAudio<IBrindleAudioRepository>()?.PlayScoreSfx();
        VibrationSystem.Instance.Play(VibrationId.Light);
    }

    public void ShowAdBreak(string placemenet) =>
        WhenOpen(Navigator.OpenAdBreakDialog(this, placemenet), Presenter.OnAdBreakDialogOpen, Presenter.OnAdBreakDialogResult);

    public void ShowBanner(string placement) => _bannerAd.ShowBanner(placement);

    public void HideBanner() => _bannerAd.CloseBanner();

    public void DestroyBanner() => _bannerAd.DestroyBanner();

    public void OpenGameResult(GameResultViewModel gameResult) => Navigator.OpenGameResult(gameResult);

    public void SetChatOpenBtnVisible(bool visible) => _btnOpenChatPannel.SetVisible(visible);

    public void SetChatPannelVisible(bool visible) => _chatPannel.SetVisible(visible);

    public void SetSendGameLogBtnVisible(bool visible) => _btnSendGameLog.SetVisible(visible);

    public void ShowStartChattingHint()
    {
        // Drops a hint that is still waiting, so repeated calls lead to one hint, counted from the
        // last call.
        StopRoutine(_startChattingHintDelay);
        _startChattingHintDelay = PostDelay(() => _hintStartChating.SetVisible(true), ChattingHintDelay);
    }

    public void HideStartChattingHint()
    {
        // The delay has to be stopped as well: a hint asked for less than 1.33 seconds ago would
        // otherwise appear after this call.
        StopRoutine(_startChattingHintDelay);
        _startChattingHintDelay = null;
        _hintStartChating.SetVisible(false);
    }

    /// <summary>
    /// The adapters for both kinds of ready messages are created in BindView, so data can be set
    /// only after that.
    /// </summary>
    public void SetChatEmojiMessages(List<EmojiMessageViewModel> emojiMessages) => _emojiMessagesAdapter.SetData(emojiMessages);

    public void SetChatLocalizedMessages(List<LocalizedMessageViewModel> localizedMessages) => _localizedMessagesAdapter.SetData(localizedMessages);

    public void ShowMainPlayerChatMessage(ChatMessageViewModel chatMessage) => _mainPlayerViewGroup.MessagesPublisher.PublishMessage(chatMessage);

    public void ShowOpponentPlayerChatMessage(ChatMessageViewModel chatMessage)
    {
        _opponentPlayerViewGroup.MessagesPublisher.PublishMessage(chatMessage);
        // The nod follows the bubble by 1.73 seconds. Its handle is not kept, so
        // HideStartChattingHint and Clear do not cancel it. Several quick messages each ask for a
        // nod.
        PostDelay(_receiveMessageAnimation.PlayIfNotStarted, ReceivedMessageDelay);
    }

    public void ShowBtnHome() => ShowWayOut(_btnHome, _btnLobby);

    public void ShowBtnLobby() => ShowWayOut(_btnLobby, _btnHome);

    /// <summary>
    /// Touches the pool alone and leaves hands, board and boneyard as they are, whereas Clear
    /// empties those first.
    /// </summary>
    public void Recycle() => _diceViewPoolManager.ReserveAll();

    public void Clear()
    {
        _mainPlayerViewGroup.ClearHands();
        _opponentPlayerViewGroup.ClearHands();
        _board.SetBoardVisible(false);
        _board.Clear();
        // Goes through the scene's own method and not straight to the view, because the board's
        // covered height and the place of the notices have to return to their closed state too.
        SetBoneyardVisible(false);
        _boneyard.Clear();
        _endRoundReason.SetVisible(false);
        // Comes last, when the hands, the board and the boneyard have been cleared of the tiles
        // they took from the pool.
        _diceViewPoolManager.ReserveAll();
    }

    public void OpenPlayerCardDialog(bool me) => Navigator.OpenPlayerCardDialog(me);

    public void OpenQuitGameDialog(QuitGameInfoViewModel quitGameInfo)
    {
        var request = OpenSceneParams.CreateDialogParams(QuitGameDialogScene.Endpoint)
            .SetParent(this).SetSceneArgs(new QuitGameDialogScene.OpenSceneArgs(quitGameInfo)).Create();
        // A dialog that does not open counts as an answer of false, the same call that otherwise
        // carries the dialog's own Result.
        WhenOpen(Manager.RequestScene(request), Presenter.OnQuitGameDialogOpen, () => Presenter.OnQuitGameDialogResult(false));
    }

    public void OpenSettingsDialog(SettingsDialogViewModel openSettingsDialog) =>
        WhenOpen(Navigator.OpenSettingsDialog(this, openSettingsDialog), Presenter.OnSettingsDialogOpen, Presenter.OnSettingsDialogResult);

    public void GoHome() => Navigator.OpenMainMenu(MainMenuPage.Home, withStartNewGameOption: false);

    public void GoLobby(string reconnectRoomId) => Navigator.OpenLobby(reconnectRoomId);

    /// <summary>The room first hears that the player has left it.</summary>
    public void CloseGame() => PostDelay(Navigator.CloseGame, SecondsToTakeLeave);

    /// <summary>
    /// A null tile is passed on as null, which tells the presenter that no tile on the board is
    /// chosen for a connection any more.
    /// </summary>
    public void OnBoardConnectionDiceChanged(BoardView boardView, BoardDiceView? boardDice) =>
        Presenter.OnBoardConnectionDiceChanged(boardDice?.BoardDice);

    public void OnBoardDiceClickListener(BoardView boardView, BoardDiceView boardDice) => Presenter.OnBoardDiceClick(boardDice.BoardDice);

    public void OnSelectedDiceChanged(PlayerDiceView diceView, bool confirmed) =>
        Presenter.OnPlayerHandDiceSelectionChanged(diceView.Dice, confirmed);

    public void OnDropDice(PlayerHandView handView, PlayerDiceView diceView) => Presenter.OnPlayerDropDice(diceView.Dice);

    public void OnDiceDrag(PlayerHandView handView, PlayerDiceView diceView, Vector3 position, bool thresholdPassed) =>
        Presenter.OnPlayerHandDraggingDice(diceView.Dice, position, thresholdPassed);

    /// <summary>
    /// The type of the tile sets this apart from the overload for the hand: boneyard tiles and hand
    /// tiles reach different presenter methods.
    /// </summary>
    public void OnSelectedDiceChanged(BoneyardDiceView diceView, bool confirmed) =>
        Presenter.OnPlayerBoneyardDiceSelectionChanged(diceView.BoneyardDice, confirmed);

    public void OnDropDice(BoneyardView boneyardView, BoneyardDiceView diceView) => Presenter.OnPlayerPickDice(diceView.BoneyardDice);

    /// <summary>
    /// Of the four hands just the main player's in-game hand gets this scene as its listener, so
    /// drags and selections in the other three are not reported through it. The adapters need the
    /// containers of the chat panel, so Build must have run.
    /// </summary>
    protected override void BindView()
    {
        _bannerAd.Initialize();
        _localizedMessagesAdapter = new(LocalizedMessageView.Template, _chatPannel.LocalizedMessagesContainer);
        _emojiMessagesAdapter = new(EmojiMessageView.Template, _chatPannel.EmojiMessagesContainer);
        (_board.Listener, _boneyard.Listener, _mainPlayerViewGroup.InGameHand.Listener) = (this, this, this);

        // A method group takes hold of the presenter at once, while the lambdas below look it up
        // on each touch. The presenter therefore has to exist before BindView runs.
        _localizedMessagesAdapter.OnClickListener = Presenter.OnLocalizedMessageClick;
        _emojiMessagesAdapter.OnClickListener = Presenter.OnEmojiMessageClick;
        _chatPannel.OnSubmitMessage = Presenter.OnSubmitCustomMessage;
        _hintStartChating.OnDimTouchListener = _ => Presenter.OnStartChattingHintClick();
        _btnOpenChatPannel.OnClickListener = _ => Presenter.OnBtnOpenChatClick();
        _chatPannel.OnBtnCloseClick = _ => Presenter.OnBtnCloseChatClick();
        _mainPlayerViewGroup.Player.OnClickListener = _ => Presenter.OnMainPlayerClick();
        _opponentPlayerViewGroup.Player.OnClickListener = _ => Presenter.OnOpponentPlayerClick();
        _btnHome.OnClickListener = _ => Presenter.OnBtnHomeClick();
        _btnLobby.OnClickListener = _ => Presenter.OnBtnLobbyClick();
        _btnSettings.OnClickListener = _ => Presenter.OnBtnSettingsClick();
        _btnSendGameLog.OnClickListener = _ => Presenter.OnBtnSendGameLogClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The view is attached before connecting, so that anything the connection brings up can
        // already be shown.
        Presenter.AttachView(this);
        Presenter.Connect();
        // Hands the question of closing the window to the presenter. Without a current host
        // nothing is assigned.
        GameHost.Current?.StaysOpen = Presenter.OnCloseWindow;
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        // Taken back before the presenter is detached, so the host keeps no callback into a game
        // that is over.
        GameHost.Current?.StaysOpen = null;
        // Releases a hold that OnPauseChanged may have left behind if the scene goes away while
        // paused.
        Clock.Hold(this, held: false);
        // End runs while the view is still attached, so it can make its last calls to it. Swapping
        // these two lines would take that away.
        Presenter.End();
        Presenter.DetachView();
    }

    /// <summary>The table itself is left by its button alone.</summary>
    protected override void OnBackButtonPressed()
    {
        // The base method is not called, so the usual handling of the back button does not run.
        // With the chat panel closed the press does nothing.
        if (_chatPannel.IsVisible)
            Presenter.OnBtnCloseChatClick();
    }

    /// <summary>A hidden table stands still. One that merely lost the focus to another window is still looked at.</summary>
    protected override void OnPauseChanged(bool paused)
    {
        base.OnPauseChanged(paused);
        // The scene itself is the key of the hold, and OnExitScene releases it with the same key.
        // Turn timers measure by this clock.
        Clock.Hold(this, paused);
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // Dialogs of other types are passed over without a call to the presenter.
        switch (dialog)
        {
            case RoundResultDialogScene:
                Presenter.OnRoundResultDialogResult();
                break;
            case AdBreakDialogScene:
                Presenter.OnAdBreakDialogResult();
                break;
            // The one dialog here whose answer is passed along. For the others it is enough that
            // they closed.
            case QuitGameDialogScene quit:
                Presenter.OnQuitGameDialogResult(quit.Result);
                break;
            case SettingsDialogScene:
                Presenter.OnSettingsDialogResult();
                break;
        }
    }

    /// <summary>Tells the presenter of a dialog that has opened, and also of one that never will: the game waits for it.</summary>
    private static async void WhenOpen(Task<SceneController?> dialog, Action opened, Action never)
    {
        // A null controller means that the dialog did not open, so OnDialogResult will not come
        // for it and the stand-by action has to take its place.
        if (await dialog is null)
            never();
        else
            opened();
    }

    private static void ShowWayOut(AbstractButton shown, AbstractButton hidden)
    {
        // Both buttons sit in the same corner, so they are switched together and never one alone.
        shown.SetVisible(true);
        hidden.SetVisible(false);
    }

    private void Notify(StringId text) => Notify(text.ToText());

    /// <summary>Other notices are dropped where too many wait, but this one answers what the player has just done.</summary>
    private IEnumerator NotifySurely(StringId text)
    {
        // Checked again and again until there is room, after which the notice is sent in the same
        // step.
        yield return new WaitUntil(() => !_consoleMessenger.IsFull);
        Notify(text);
    }

    /// <summary>
    /// A score of 15 turns "[n]" into "15" whatever the culture of the device. The name is filled
    /// in afterwards by Notify.
    /// </summary>
    private void NotifyScore(StringId text, int score) =>
        Notify(text.ToText().Replace("[n]", score.ToString(CultureInfo.InvariantCulture)), ScoreNoticeSeconds);

    /// <summary>
    /// Every notice ends up here, including the round message that the presenter words itself, so
    /// "[name]" works in all of them.
    /// </summary>
    private void Notify(string text, float seconds = NoticeSeconds) => _consoleMessenger.ShowMessage(text.Replace("[name]", _opponentName), seconds);

    /// <summary>
    /// The points take off from the middle of the player's score, given in world coordinates with a
    /// depth of 0.
    /// </summary>
    private void LaunchScore(PlayerViewGroup player, int score) =>
        _scoreProjectileManager.Launch(score, new(player.Player.ScoreTransform.WorldRect.Center, 0));

    private void StartTurnTimer(PlayerViewGroup player, float duration, float passed, Action onExpire)
    {
        // Whichever timer is running is stopped first, so a new turn replaces the old one and the
        // old one does not expire.
        StopPlayerTurnTimer();
        // The start is moved back by the time already used. With a duration of 20 and 5 passed,
        // the bar begins at 1 - 5 / 20 = 0.75 and expires 15 seconds later.
        _playerTurnTimer = StartRoutine(TurnTimer(player.Player, duration, Clock.Time - passed, onExpire));
    }

    private static IEnumerator TurnTimer(PlayerGameView player, float duration, double start, Action onExpire)
    {
        player.SetTurnTimerActive(true);
        // The share is worked out anew from the clock on each frame and not added up, so uneven
        // frames cause no drift. The comparison is approximate because the share is a float.
        for (var passed = Passed(); !Approximately.Equal(passed, 1); passed = Passed())
        {
            player.SetTurnTimerProgress(1 - passed);
            yield return null;
        }

        // The loop ends without drawing its last value, so the empty bar is set here.
        player.SetTurnTimerProgress(0);

        // Called once, as the last step. The panel's timer stays switched on until
        // StopPlayerTurnTimer is called.
        onExpire();

        // The times are subtracted as doubles and narrowed afterwards, which keeps short steps
        // exact when the clock has run long. The clamp holds a late frame at 1, so the loop is
        // sure to end.
        float Passed() => Math.Clamp((float)((Clock.Time - start) / duration), 0, 1);
    }
}

/*
 * Sets out the calls between the table on the screen and the presenter that leads it. The view's
 * methods return nothing, so what the player or a dialog decides comes back as a separate
 * presenter call. Turn timers work the same way: the view is told to start one and reports when a
 * turn was missed. The dialogs for the round result, the ad break, quitting and the settings each
 * have one handler for opening and one for their result.
 */
using System.Numerics;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The table and who leads it.</summary>
public interface IGameContract
{
    /// <summary>Durations and delays are seconds, places are points of the world.</summary>
    interface IGameView : IView
    {
        void SetMainPlayerProfile(BrindlePlayerViewModel playerProfile);

        void SetOpponentPlayerProfile(BrindlePlayerViewModel playerProfile);

        void SetBoardVisible(bool visible);

        void SetBoardDices(List<BoardDiceViewModel> boardDices);

        /// <summary>Where the dragged tile is, and whether it has left the hand.</summary>
        void SetBoardCursorPosition(Vector3 position, bool thresholdPassed);

        void SetMainPlayerHand(PlayerHandViewModel playerHand);

        void SetOpponentPlayerHand(PlayerHandViewModel playerHand);

        /// <summary>
        /// Kept apart from SetMainPlayerHand, so the hand shown with a result can differ from the
        /// one in play.
        /// </summary>
        void SetMainPlayerResultHand(PlayerHandViewModel playerHand);

        void SetOpponentPlayerResultHand(PlayerHandViewModel playerHand);

        void SetMainPlayerScoreMultiplier(float multiplier);

        void SetMainPlayerScore(int score);

        void SetOpponentPlayerScore(int score);

        void SetBoneyardVisible(bool visible);

        void SetBoneyard(BoneyardViewModel boneyard);

        void SetGameName(string gameName);

        /// <summary>
        /// Passes the bare number for the counter; the tiles themselves go through SetBoneyard.
        /// </summary>
        void SetBoneyardDicesCount(int boneyardDicesCount);

        void SetRound(int round);

        void SetGameNameVisible(bool visible);

        void SetBoneyardCounterVisible(bool visible);

        void SetRoundNumberVisible(bool visible);

        /// <summary>
        /// Switches the hints on or off and, unlike the calls above, does not show or hide a fixed
        /// element.
        /// </summary>
        void SetActionHintsEnabled(bool visible);

        /// <param name="passed">How much of the time is over already.</param>
        void StartOpponentPlayerTurnTimer(float timerDuration, float passed = 0);

        /// <inheritdoc cref="StartOpponentPlayerTurnTimer"/>
        void StartMainPlayerTurnTimer(float timerDuration, float passed = 0);

        /// <summary>
        /// Names no player, so this one call has to serve for both start methods. With a duration
        /// of 30 and 10 passed, for example, a timer has 20 seconds left to be stopped in.
        /// </summary>
        void StopPlayerTurnTimer();

        /// <summary>
        /// Waits the given seconds before reminding; StopStartTurnReminder calls it off.
        /// </summary>
        void ScheduleStartTurnReminder(float delay);

        void StopStartTurnReminder();

        void NotifyOpponentPlayerPassed();

        void NotifyMainPlayerPassed();

        void NotifyOpponentPlayerMustPickDiceFromBoneyard();

        void NotifyMainPlayerMustPickDiceFromBoneyard();

        void NotifyOpponentPlayerScore(int score);

        void NotifyMainPlayerScore(int score);

        void NotifySpinnerPlaced();

        void NotifyOpponentPlayerAway();

        void NotifyOpponentPlayerBack();

        void NotifyInvitationWaiting();

        /// <param name="message">The key of a text.</param>
        void NotifyRoundStarted(string message);

        /// <summary>
        /// Takes the points just gained, not the total: going from 20 to 35 is 15 here and 35 in
        /// SetMainPlayerScore.
        /// </summary>
        void ShowMainPlayerDeltaScore(int score);

        void ShowOppponentPlayerDeltaScore(int score);

        void ShowEndRoundReason(string reason);

        /// <param name="weight">The pips left in the hand; -1 for whoever has emptied it.</param>
        void ShowMainPlayerHandWeight(int weight);

        /// <inheritdoc cref="ShowMainPlayerHandWeight"/>
        void ShowOpponentPlayerHandWeight(int weight);

        void PlayBoardScoreAnimation();

        void ShowRoundResult(RoundResultViewModel roundResult);

        void DoDropDiceFeedback();

        void DoPlayPickDiceFeedback();

        void PlayOnScoreSfx();

        /// <summary>
        /// The presenter hears of the dialog through OnAdBreakDialogOpen and OnAdBreakDialogResult.
        /// </summary>
        void ShowAdBreak(string placemenet);

        void ShowBanner(string placement);

        void HideBanner();

        void DestroyBanner();

        /// <summary>
        /// Takes the result of the whole game, whereas ShowRoundResult takes that of a single
        /// round.
        /// </summary>
        void OpenGameResult(GameResultViewModel gameResult);

        void SetChatOpenBtnVisible(bool visible);

        void SetChatPannelVisible(bool visible);

        void SetSendGameLogBtnVisible(bool visible);

        void ShowStartChattingHint();

        void HideStartChattingHint();

        void SetChatEmojiMessages(List<EmojiMessageViewModel> emojiMessages);

        void SetChatLocalizedMessages(List<LocalizedMessageViewModel> localizedMessages);

        void ShowMainPlayerChatMessage(ChatMessageViewModel chatMessage);

        void ShowOpponentPlayerChatMessage(ChatMessageViewModel chatMessage);

        void ShowBtnHome();

        void ShowBtnLobby();

        /// <summary>Gives every tile back before the tiles are laid out anew.</summary>
        void Recycle();

        void Clear();

        /// <summary>
        /// True asks for the card of the player on this device, false for the opponent's.
        /// </summary>
        void OpenPlayerCardDialog(bool me);

        void OpenQuitGameDialog(QuitGameInfoViewModel quitGameInfo);

        void OpenSettingsDialog(SettingsDialogViewModel openSettingsDialog);

        void GoHome();

        /// <summary>
        /// Carries the id of a room to reconnect to, which GoHome does without.
        /// </summary>
        void GoLobby(string reconnectRoomId);

        void CloseGame();
    }

    /// <summary>
    /// Hears from the view what the player does and when dialogs open and end. Tiles come as the
    /// view models that the view was given, so they have to be matched to the game's own state
    /// here.
    /// </summary>
    interface IGamePresenter : IPresenter<IGameView>
    {
        void Connect();

        void End();

        void OnViewReady();

        void OnRoundResultDialogOpen();

        /// <summary>
        /// Carries no value, as a round result offers nothing to choose; only the quit dialog
        /// returns an answer.
        /// </summary>
        void OnRoundResultDialogResult();

        void OnAdBreakDialogOpen();

        void OnAdBreakDialogResult();

        void OnQuitGameDialogOpen();

        /// <param name="result">True leaves the game.</param>
        void OnQuitGameDialogResult(bool result);

        void OnSettingsDialogOpen();

        void OnSettingsDialogResult();

        void OnBoardDiceClick(BoardDiceViewModel boardDice);

        /// <param name="boardDice">The tile on the board under the dragged one, if any.</param>
        void OnBoardConnectionDiceChanged(BoardDiceViewModel? boardDice);

        /// <summary>
        /// The view keeps the time, so this call is how the presenter learns that the main player's
        /// turn ran out.
        /// </summary>
        void OnMainPlayerMissTurnTimer();

        void OnOpponentPlayerMissTurnTimer();

        /// <summary>
        /// Names only the tile from the hand. The board tile it is meant to join comes separately,
        /// through OnBoardConnectionDiceChanged, so that one has to be remembered until the drop.
        /// </summary>
        void OnPlayerDropDice(PlayerDiceViewModel playerDice);

        /// <summary>
        /// Null means that no tile is selected any more; the flag tells a confirmed choice from a
        /// mere change of selection.
        /// </summary>
        void OnPlayerHandDiceSelectionChanged(PlayerDiceViewModel? selectedDice, bool confirmed);

        /// <summary>
        /// Position and threshold have the same form as in SetBoardCursorPosition, so they can be
        /// handed on to the board as they are.
        /// </summary>
        void OnPlayerHandDraggingDice(PlayerDiceViewModel playerDice, Vector3 position, bool thresholdPassed);

        void OnPlayerPickDice(BoneyardDiceViewModel playerDice);

        /// <summary>
        /// Follows the rule of the hand's selection: null for no tile, and the flag for a confirmed
        /// choice.
        /// </summary>
        void OnPlayerBoneyardDiceSelectionChanged(BoneyardDiceViewModel? selectedDice, bool confirmed);

        void OnBtnCloseChatClick();

        void OnBtnOpenChatClick();

        void OnBtnSendGameLogClick();

        void OnStartChattingHintClick();

        void OnEmojiMessageClick(EmojiMessageViewModel emojiMessage);

        void OnLocalizedMessageClick(LocalizedMessageViewModel localizedMessage);

        /// <summary>
        /// Takes free text typed by the player, unlike the emoji and localized messages, which are
        /// picked from the lists given to the view.
        /// </summary>
        void OnSubmitCustomMessage(string message);

        void OnMainPlayerClick();

        void OnOpponentPlayerClick();

        void OnBtnHomeClick();

        void OnBtnLobbyClick();

        /// <returns>Whether the window stays open for now.</returns>
        bool OnCloseWindow();

        void OnBtnSettingsClick();
    }
}

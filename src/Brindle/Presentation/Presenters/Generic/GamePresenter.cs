/*
 * Leads a match between the remote game model and the view. Connect sets up the subscriptions;
 * when the connection reports true, OnConnected replays the present state and starts listening to
 * game events. Those go to the game handler, and to controllers that wait on one ActionThread to
 * be shown. The player's moves pass through TryMove, which lets out one at a time until a game
 * event, a new connection or the turn timer clears the way. Attach a view before Connect, because
 * Post drops what arrives without one; End takes the subscriptions down again.
 */
using System.Numerics;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.Presenters.Game;
using Kestrova.Core;
using Kestrova.Core.Actions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Leads the table: plays the game's events out one after another, and sends the player's moves.</summary>
public sealed partial class GamePresenter : IGamePresenter
{
    /// <summary>How long the room may take to have a turn played before it is asked again.</summary>
    private const float SecondsToAnswer = 5;

    private readonly PresenterGameModel _model;
    /// <summary>
    /// Events can arrive faster than they can be shown. They wait here in order, so that the end of
    /// a round is not drawn before the move that caused it.
    /// </summary>
    private readonly ActionThread _gameCoordinator = new(KSApplication.Handler!);
    private readonly CompositeDisposable _viewSubscriptions = [];
    private readonly CompositeDisposable _localGameEventsSubscriptions = [];
    /// <summary>
    /// Kept apart from the local ones because OnConnected clears and refills this set with each
    /// connection, while the local set lasts until End.
    /// </summary>
    private readonly CompositeDisposable _remoteGameEventsSubsriptions = [];
    private IGameView? _view;

    /// <summary>A move is on its way. Until the game answers, a further one would meet a table that the player has not seen.</summary>
    private bool _isMoveUnderway;

    /// <summary>
    /// Set by LeaveRoom. From then on TryMove and both turn timer handlers return before they touch
    /// the remote model.
    /// </summary>
    private bool _hasLeft;

    /// <summary>A bot sits in the place of the friend.</summary>
    private bool _isFriendAway;

    public GamePresenter() : this(new())
    {
    }

    internal GamePresenter(PresenterGameModel model) => _model = model;

    private ILocalGameModel Local => _model.Local;

    private IRemoteGameModel Remote => _model.Remote;

    /// <summary>
    /// Read afresh from the remote state, so it can turn true while the last moves still wait in
    /// _gameCoordinator to be shown.
    /// </summary>
    private bool IsGameOver => Remote.GameState().Get().GameRunningState == TriggerState.Idle;

    public void AttachView(IGameView view) => _view = view;

    public void DetachView()
    {
        // The queued controllers were created with this view, so they have to go before it does.
        // The subscriptions are left to End.
        _gameCoordinator.Clear();
        _view?.DestroyBanner();
        _view = null;
    }

    public void Connect()
    {
        MirrorTable();
        FollowMatch();
        FollowSettings();
        FollowPlayers();
        LoadChat();
        // Comes last, so that the subscriptions are in place before the first answer can arrive.
        Remote.Connect();
    }

    public void End()
    {
        _localGameEventsSubscriptions.Clear();
        _remoteGameEventsSubsriptions.Clear();
        _viewSubscriptions.Clear();
        Local.IsGameSceneOpen = false;
        Local.SetBannerVisible(false);

        // Whoever goes on with another device takes along what he won for this game.
        _model.Session.WinnerGameScoreMultiplier().Set(1);
        Remote.Dispose();
        // After a lobby game the connection stays open, and a game of another kind gives it up
        // here.
        if (!Local.IsLobbyGame)
            Remote.Disconnect();
    }

    public void OnViewReady() => Local.IsGameSceneOpen = true;

    public void OnBoardDiceClick(BoardDiceViewModel boardDice)
    {
        // The target has to be stored first: PlaceSelectedDice reads both halves of the move, the
        // held dice and its target, from Local.
        Local.SetPlayerBoardConnectionDice(boardDice.Dice);
        PlaceSelectedDice();
    }

    /// <summary>
    /// A null is stored as BoardDice.None, so that a later drop does not reuse the target the
    /// player has moved away from.
    /// </summary>
    public void OnBoardConnectionDiceChanged(BoardDiceViewModel? boardDice) =>
        Local.SetPlayerBoardConnectionDice(boardDice?.Dice ?? BoardDice.None);

    /// <remarks>What the player holds is known already.</remarks>
    public void OnPlayerDropDice(PlayerDiceViewModel playerDice) => PlaceSelectedDice();

    public void OnPlayerHandDiceSelectionChanged(PlayerDiceViewModel? selectedDice, bool confirmed)
    {
        Local.SetPlayerActiveHandDice(selectedDice?.Dice ?? PlayerDice.None);
        Local.SetPlayerActiveDiceConfirmation(confirmed);
    }

    public void OnPlayerHandDraggingDice(PlayerDiceViewModel playerDice, Vector3 position, bool thresholdPassed) =>
        _view?.SetBoardCursorPosition(position, thresholdPassed);

    public void OnPlayerPickDice(BoneyardDiceViewModel playerDice)
    {
        // The selection is cleared after an accepted pick. A refused one keeps it, and the player
        // can try again.
        if (TryMove(() => Remote.PickBoneyardDice(playerDice.Dice)))
            Local.ClearPlayerBoneyardSelection();
    }

    public void OnPlayerBoneyardDiceSelectionChanged(BoneyardDiceViewModel? selectedDice, bool confirmed)
    {
        Local.SetPlayerActiveBoneyardDice(selectedDice?.Dice ?? Dice.None);
        Local.SetPlayerBoneyardDiceConfirmed(confirmed);
    }

    public void OnMainPlayerMissTurnTimer()
    {
        if (_hasLeft)
            return;

        _isMoveUnderway = false; // an answer that has not come by now never will
        // Sent directly and not through TryMove, since it ends the turn rather than playing a
        // dice. Both selections belong to the lapsed turn and are dropped with it.
        Remote.CompleteMove();
        Local.ClearPlayerHandSelection();
        Local.ClearPlayerBoneyardSelection();
    }

    /// <summary>Whoever is still there keeps his seat, whatever keeps him from playing.</summary>
    public void OnOpponentPlayerMissTurnTimer()
    {
        if (_hasLeft)
            return;

        // An opponent who is offline will not answer, so the game goes on in offline mode and no
        // timer is started. One who is online has his turn completed for him, and the timer runs
        // for another 5 seconds; if it runs out too, this method is entered again.
        if (!Remote.OpponentPlayer().Get().IsOnline)
        {
            Remote.GoOfflineMode();
            return;
        }

        Remote.CompleteOpponentMove();
        _view?.StartOpponentPlayerTurnTimer(SecondsToAnswer);
    }

    public void OnMainPlayerClick() => _view?.OpenPlayerCardDialog(true);

    public void OnOpponentPlayerClick() => _view?.OpenPlayerCardDialog(false);

    private void PlaceSelectedDice()
    {
        // Both dice are read inside the lambda, thus after TryMove has let the move through.
        if (TryMove(() => Remote.PlaceDiceOnBoard(Local.PlayerActiveHandDice, Local.PlayerBoardConnectionDice)))
            Local.ClearPlayerHandSelection();
    }

    /// <summary>Sends a move unless one is underway. The game's answer may come before this returns.</summary>
    private bool TryMove(Func<ErrorVariant> move)
    {
        if (_isMoveUnderway || _hasLeft)
            return false;

        // Must be set before the call. The answer may come within move(), where OnGameEvent resets
        // the flag; setting it afterwards would block further moves although the answer is already
        // there.
        _isMoveUnderway = true;
        var error = move();
        if (error == ErrorVariant.None)
            return true;

        // A refused move brings no game event that would reset the flag, so it is reset here.
        _isMoveUnderway = false;
        Log.Info($"make move error: {error}");
        return false;
    }

    private void FollowMatch()
    {
        // The two room handlers run once: for the first reachable room, and for the first time a
        // lobby room is offline. OnConnected has no such limit and runs again after a reconnect.
        _localGameEventsSubscriptions.Add(
            _model.GameHandler.OnFinishGame().Subscribe(OnFinishGame),
            _model.Chat.EmojiMessages().Subscribe(OnEmojiMessagesChanged),
            _model.Chat.LocalizedMessages().Subscribe(OnLocalizedMessagesChanged),
            _model.Chat.OnReceiveChatMessage().Subscribe(OnReceiveChatMessage),
            _model.Firebase.OnDynamicLinkWaiting().Subscribe(OnInvitationWaiting),
            Remote.RoomState().Filter(static room => !room.IsUnreachable).Once().Subscribe(OnJoinRoom),
            Remote.RoomState().Filter(static room => IsLobby(room) && !room.IsOnline).Once().Subscribe(OnLobbyRoomBecomeOffline),
            Remote.IsConnected().Filter(static connected => connected).Subscribe(OnConnected));
    }

    /// <summary>A game is not left for an invitation, which is followed afterwards. One to this very table is fulfilled.</summary>
    private void OnInvitationWaiting(DynamicLinkPayload link)
    {
        // The empty subscription is disposed at once: the link is received and nothing is done
        // about it, as the player already sits in that room.
        if (link.LobbyRoomId == Remote.RoomState().Get().Id)
            _model.Firebase.OnReceiveDynamicLink().Subscribe(static _ => { }).Dispose();
        else if (link.LinkType == DynamicLinkType.LobbyInvite)
            _view?.NotifyInvitationWaiting();
    }

    private void FollowPlayers()
    {
        var toViewModel = BrindlePlayerViewModelMapper.Default;
        // Both players go unmapped to the game handler, from which OnFinishGame later reads them,
        // and mapped to the view.
        _viewSubscriptions.Add(
            Remote.MainPlayer().Subscribe(_model.GameHandler.HandleMainPlayer),
            Remote.OpponentPlayer().Subscribe(_model.GameHandler.HandleOpponentPlayer),
            Remote.OpponentPlayer().Subscribe(TellWhoPlays),
            Remote.MainPlayer().Map(toViewModel.Map).Subscribe(player => _view?.SetMainPlayerProfile(player)),
            Remote.OpponentPlayer().Map(toViewModel.Map).Subscribe(player => _view?.SetOpponentPlayerProfile(player)));
    }

    private void TellWhoPlays(BrindlePlayer opponent)
    {
        // Speaks up when the seat changes hands, not with each update. If IsBot comes as false,
        // true, true, false, the view hears "away" once and "back" once; the first false equals
        // the initial value and stays silent.
        if (!Local.IsLobbyGame || opponent.IsBot == _isFriendAway)
            return;

        _isFriendAway = opponent.IsBot;
        if (_isFriendAway)
            _view?.NotifyOpponentPlayerAway();
        else
            _view?.NotifyOpponentPlayerBack();
    }

    private void OnConnected(bool connected)
    {
        // On a reconnect the old subscriptions would otherwise handle each event a second time. An
        // answer still owed by the earlier connection is no longer waited for.
        _remoteGameEventsSubsriptions.Clear();
        _isMoveUnderway = false;
        var state = Remote.GameState().Get();
        Local.SetPlayersId(Remote.MainPlayerId().Get(), Remote.OpponentPlayerId().Get());
        var room = Remote.RoomState().Get();
        // An empty state is handed over as null and starts no round below; the first round then
        // arrives as a GameStart or RoundStart event.
        _model.GameHandler.SetGameStarted(state.Game, freeGame: IsLobby(room), room.IsOnline ? room.Id : "", state.IsEmpty ? null : state);
        _view?.SetMainPlayerScoreMultiplier(_model.GameHandler.WinScoreMultiplier().Get());
        if (!state.IsEmpty)
            StartRound(state);
        // Subscribed after StartRound, so that the round's opening is queued ahead of whatever the
        // next events bring.
        _remoteGameEventsSubsriptions.Add(
            Remote.OnGameEvent().Subscribe(_model.GameHandler.HandleGameEvent),
            Remote.OnGameEvent().Subscribe(OnGameEvent));
    }

    private void OnGameEvent(GameEvent gameEvent)
    {
        // Every event counts as the answer, whichever player caused it and whether or not its id
        // is supported below.
        _isMoveUnderway = false;
        switch (gameEvent.Id)
        {
            case GameEventId.GameStart or GameEventId.RoundStart:
                // Both start events have to carry a snapshot, since the round is built from it
                // alone.
                StartRound(gameEvent.DataSnapshot!);
                break;
            case GameEventId.RoundOver or GameEventId.GameOver:
                Post(view => new RoundOverController(_model, view, gameEvent));
                break;
            case GameEventId.PlayerAction:
                Post(view => new PlayerActionController(_model, view, gameEvent));
                break;
            default:
                Log.Warning($"GamePresenter: {gameEvent.Id} is not supported");
                break;
        }
    }

    private void StartRound(GameState state) => Post(view => new RoundStartController(_model, view, state));

    private void Post(Func<IGameView, GameEventController> create)
    {
        // The view is bound when the controller is created, not when it runs. Without a view the
        // event is dropped here and not kept for later, though the game handler receives it
        // through its own subscription.
        if (_view is not null)
            _gameCoordinator.Post(create(_view));
    }

    private void OnJoinRoom(BrindleRoom room)
    {
        // Must be stored before the buttons are chosen. End, TellWhoPlays and OnFinishGame rely on
        // the same value later.
        Local.SetLobbyGame(IsLobby(room));
        if (Local.IsLobbyGame)
            _view?.ShowBtnLobby();
        else
            _view?.ShowBtnHome();
    }

    private void OnLobbyRoomBecomeOffline(BrindleRoom room)
    {
        // The room is left before the lobby opens, so that no queued animation or running timer
        // acts on it during the change of screens.
        LeaveRoom();
        _view?.GoLobby(room.Id);
    }

    private void OnFinishGame(GameResult gameResult) =>
        _view?.OpenGameResult(new(gameResult, _model.GameHandler.MainPlayer().Get(), _model.GameHandler.OpponentPlayer().Get(), Local.IsLobbyGame));

    /// <summary>The screen stays for a moment longer, and must neither play on nor send anything.</summary>
    private void LeaveRoom()
    {
        // Set first, so that a tap or a timer that comes during the steps below finds the way
        // closed.
        _hasLeft = true;
        _gameCoordinator.Clear();
        _view?.StopPlayerTurnTimer();
        _view?.StopStartTurnReminder();
        Remote.Dispose();
        Remote.Disconnect();
    }

    private static bool IsLobby(BrindleRoom room) => room.Properties.RoomType == BrindleRoomType.Lobby;
}

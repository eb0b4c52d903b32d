/*
 * Brings friends together in a private room and keeps the room, players, game state and start
 * event as properties. Connect subscribes these to the game repository and then opens it;
 * CreateOrJoinLobby runs one attempt at a time, and EnterLobby does its steps: leave the old room,
 * connect, make an id and link, open or join the room, create a game if there is none. An attempt
 * runs under a token linked to _tokensRoot, which Disconnect releases and drops. From then on this
 * instance answers further attempts with an error.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Game;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Core.Async;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc cref="ILobbyModel"/>
public sealed class LobbyModel(
    IFirebaseRepository firebaseRepository,
    IBrindleConfigRepository configRepository,
    IGameRepository gameRepository,
    IBrindleSessionDataRepository sessionDataRepository,
    IRegisterBrindlePlayerFunction registerPlayer,
    ILobbyInviteAcceptHandlerFunction lobbyInviteAccept) : ILobbyModel
{
    /// <summary>
    /// Pause between leaving the old room and connecting again.
    /// </summary>
    private const double LeaveSeconds = 0.35;
    /// <summary>
    /// Pause between connecting and asking for a room.
    /// </summary>
    private const double ConnectSeconds = 0.1;

    private readonly BehaviorProperty<OperationState> _connectingState = new(OperationState.None);
    private readonly BehaviorProperty<BrindleRoom> _activeRoom = new(BrindleRoom.Unreachable);
    private readonly BehaviorProperty<Optional<Uri>> _inviteLink = new(Optional.Empty<Uri>());
    private readonly BehaviorProperty<GameState> _gameState = new(Entities.Game.GameState.Empty);
    /// <summary>
    /// Keeps the last start event as a value, so Disconnect has to put it back to None or an old
    /// start would still be readable.
    /// </summary>
    private readonly BehaviorProperty<GameEvent> _gameStarted = new(GameEvent.None);
    private readonly TablePlayers _players = new(gameRepository);
    private readonly CompositeDisposable _disposables = [];

    private DisposableCancellationTokenSource? _tokensRoot = new();
    /// <summary>
    /// Set only while an attempt runs, which is how a second call notices the first.
    /// </summary>
    private DisposableCancellationTokenSource? _createRoomToken;

    public LobbyModel() : this(
        new FirebaseRepository(),
        new BrindleConfigRepository(),
        new GameRepository(),
        new BrindleSessionDataRepository(),
        new RegisterBrindlePlayerFunction(),
        LobbyInviteAcceptHandlerFunction.Default)
    {
    }

    public IProperty<OperationState> ConnectingState() => _connectingState;

    public IProperty<BrindleRoom> ActiveRoom() => _activeRoom;

    public IProperty<GameEvent> GameStartedEvent() => _gameStarted;

    public IProperty<GameState> GameState() => _gameState;

    public IProperty<BrindlePlayer> MainPlayer() => _players.Main;

    public IProperty<BrindlePlayer> OpponentPlayer() => _players.Opponent;

    public IProperty<Optional<Uri>> LobbyInviteLink() => _inviteLink;

    public void Connect()
    {
        // Subscriptions of an earlier call go first, otherwise each value would arrive twice. The
        // repository is connected last, when the subscribers are in place.
        _disposables.Clear();
        _disposables.Add(gameRepository.GetGameState().Subscribe(_gameState.Set));
        _disposables.Add(gameRepository.GetRoomState().Subscribe(_activeRoom.Set));
        // Unreachable rooms are left out because that is the value for having no room; only a room
        // that exists but has gone offline makes the player leave.
        _disposables.Add(gameRepository.GetRoomState().Filter(static room => room is { IsUnreachable: false, IsOnline: false }).Subscribe(OnRoomBecomeOffline));
        _disposables.Add(gameRepository.OnGameEvent().Filter(static gameEvent => gameEvent.Id == GameEventId.GameStart).Subscribe(_gameStarted.Set));
        _disposables.Add(_players.Follow());
        gameRepository.Connect();
    }

    public void Disconnect()
    {
        _disposables.Clear();
        gameRepository.Disconnect();
        _gameStarted.Set(GameEvent.None);
        _activeRoom.Set(BrindleRoom.Unreachable);
        _players.Forget();
        _tokensRoot?.Release();
        _tokensRoot = null;
    }

    public void Login() => registerPlayer.Login().Forget();

    public async Task<OperationResult> CreateOrJoinLobby(string? inviteRoomId)
    {
        // This check stands before the try block, so a refused second call does not reach the
        // finally block and cannot release the token of the attempt that is still running.
        if (_createRoomToken is not null)
        {
            Log.Warning("already connecting to lobby");
            return OperationResult.Error;
        }

        // A null or empty id means opening a room of one's own, so it is not compared with the
        // current room.
        if (!string.IsNullOrEmpty(inviteRoomId) && inviteRoomId == _activeRoom.Get().Id)
        {
            Log.Warning("request to join current room -> return success");
            return OperationResult.Success;
        }

        try
        {
            // With the root gone after Disconnect, the throw leads to the cancel branch and the
            // caller gets Error.
            _createRoomToken = _tokensRoot?.CreateLinkedTokenSource() ?? throw new OperationCanceledException();
            _connectingState.Set(OperationState.InProgress);
            return await EnterLobby(inviteRoomId, _createRoomToken.Token);
        }
        catch (OperationCanceledException)
        {
            Log.Info("Create room canceled");
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
        finally
        {
            _createRoomToken?.Release();
            _createRoomToken = null;
            // Completed means only that the attempt is over, also after a failure or cancel; the
            // returned result tells how it went.
            _connectingState.Set(OperationState.Completed);
        }

        return OperationResult.Error;
    }

    public ErrorVariant CreateGame(GameId gameId, int gameScore) => gameRepository.CreateGame(gameId, gameScore);

    public ErrorVariant StartGame() => gameRepository.StartGame();

    /// <summary>
    /// Ends the subscriptions only; leaving the room takes Disconnect.
    /// </summary>
    public void Dispose() => _disposables.Clear();

    /// <summary>Friends wait for each other; no bot takes a seat here.</summary>
    private void OnRoomBecomeOffline(BrindleRoom room) => gameRepository.Disconnect();

    private async Task<OperationResult> EnterLobby(string? inviteRoomId, CancellationToken token)
    {
        // Calls the repository and not this class's own Disconnect, which would drop the
        // subscriptions and release the token root this attempt depends on.
        if (!_activeRoom.Get().IsUnreachable)
        {
            gameRepository.Disconnect();
            await Clock.Delay(LeaveSeconds, token);
        }

        gameRepository.Connect();
        await Clock.Delay(ConnectSeconds, token);

        var isInvited = !string.IsNullOrEmpty(inviteRoomId);
        var roomId = isInvited ? inviteRoomId! : gameRepository.CreateNetworkEntityId();

        // The link belongs to the room that a friend has opened. Without one nobody can open a room under an id that has ended.
        var inviteLink = isInvited ? "" : await CreateInviteLink(roomId).RunWithToken(token);
        // The link is part of the room's properties, so it has to be ready before the room is
        // created. A guest passes an empty one.
        var properties = BrindleRoomProperties.Lobby(gameRepository.RoomVersion(), inviteLink);
        var room = await gameRepository.CreateRoom(true, properties, roomId).RunWithToken(token);
        if (room.IsUnreachable)
            return OperationResult.ServerError;

        // Whoever comes back as master finds his game as he left it.
        if (room.IsMaster && _gameState.Get().IsEmpty)
            CreateGame(GameId.AllFives, configRepository.GetGameWinScore(BrindleGameId.AllFives));

        sessionDataRepository.WinnerGameScoreMultiplier().Set(1);
        if (isInvited)
            lobbyInviteAccept.Execute();
        // Reached only with a usable room, so the invite is not marked as accepted when the server
        // fails.
        return OperationResult.Success;
    }

    /// <returns>The id when there is no link: a friend can type it.</returns>
    private async Task<string> CreateInviteLink(string roomId)
    {
        // A failed link must not stop the lobby from opening, so errors are logged and the room id
        // takes the link's place, as it does when the service returns null.
        try
        {
            return (await firebaseRepository.CreateDynamicLink(new(DynamicLinkType.LobbyInvite, roomId)))?.ToString() ?? roomId;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return roomId;
        }
    }
}

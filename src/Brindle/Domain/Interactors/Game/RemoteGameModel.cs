/*
 * Mirrors the game in the player's room as properties and passes his moves to the repository.
 * Connect subscribes first and opens the repository last; the model counts as connected once there
 * are at least two players and a state that is not empty. From then on the game state advances
 * through the snapshots that game events carry, not through the repository's state source. The
 * room's master also starts the next round and renews a finished lobby game, and in matchmaking
 * rooms players who dropped out are handed to bots. Disconnect ends the subscriptions and the
 * connection.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc cref="IRemoteGameModel"/>
public sealed class RemoteGameModel(IGameRepository gameRepository, IHostRepository hostRepository) : IRemoteGameModel
{
    private readonly BehaviorProperty<bool> _connected = new(false);
    private readonly BehaviorProperty<GameState> _gameState = new(Entities.Game.GameState.Empty);
    /// <summary>
    /// Unreachable rooms are never stored, so this keeps the last room that could be reached. Code
    /// that must know whether the room is still there asks the repository.
    /// </summary>
    private readonly BehaviorProperty<BrindleRoom> _roomState = new(BrindleRoom.Unreachable);
    private readonly EventsSource<GameEvent> _onGameEvent = new();
    private readonly BehaviorProperty<List<BrindlePlayer>> _players = new([]);
    private readonly BehaviorProperty<BrindlePlayer> _opponentPlayer = new(BrindlePlayer.None);
    private readonly BehaviorProperty<BrindlePlayer> _mainPlayer = new(BrindlePlayer.None);
    private readonly BehaviorProperty<string> _opponentPlayerId = new("");
    private readonly BehaviorProperty<string> _mainPlayerId = new("");
    private readonly CompositeDisposable _disposables = [];
    private readonly RemoteGameModelLogger _modelLogger = new();

    /// <summary>
    /// The latest replacement run, completed from the start so that the first one may begin. While
    /// it is unfinished no other is started.
    /// </summary>
    private Task _replacement = Task.CompletedTask;

    public RemoteGameModel() : this(new GameRepository(), new HostRepository())
    {
    }

    public IProperty<bool> IsConnected() => _connected;

    public IProperty<GameState> GameState() => _gameState;

    public IProperty<BrindleRoom> RoomState() => _roomState;

    public ISource<GameEvent> OnGameEvent() => _onGameEvent;

    public IProperty<List<BrindlePlayer>> Players() => _players;

    public IProperty<BrindlePlayer> MainPlayer() => _mainPlayer;

    public IProperty<BrindlePlayer> OpponentPlayer() => _opponentPlayer;

    public IProperty<string> OpponentPlayerId() => _opponentPlayerId;

    public IProperty<string> MainPlayerId() => _mainPlayerId;

    public void SetLoggingEnabled(bool enabled)
    {
        _modelLogger.Enabled = enabled;
        gameRepository.SetLoggingEnabled(enabled);
    }

    public List<LogMessage> GetGameModelLog() => _modelLogger.GetLog();

    public List<LogMessage> GetGameServiceLog() => gameRepository.GetLog();

    public void Connect()
    {
        // Blocks only an established connection. A call made while still waiting for players drops
        // the subscriptions and begins again.
        if (_connected.Get())
        {
            Log.Warning("Already connected!");
            return;
        }

        _disposables.Clear();
        // One player alone does not pass; two or more do. This also keeps the player list from
        // shrinking to one when an opponent leaves.
        var fullTable = gameRepository.GetPlayersState().Filter(static players => players.Count > 1);
        var runningGame = gameRepository.GetGameState().Filter(static state => !state.IsEmpty);
        // The array follows the order of the sources, so index 0 must stay the players and index 1
        // the state, or the casts fail.
        var connection = new CombineLatestSource<(List<BrindlePlayer> Players, GameState State)>(
            static data => ((List<BrindlePlayer>)data[0], (GameState)data[1]), fullTable, runningGame);

        // First the room, which decides what a game costs, then the connection: what comes after needs to know who plays.
        _disposables.Add(gameRepository.GetRoomState().Filter(static room => !room.IsUnreachable).Subscribe(_roomState.Set));
        // Taken once: the ids of both players are fixed by the first complete pair and do not
        // follow later changes of the list.
        _disposables.Add(connection.Once().Subscribe(data => OnConnected(data.Players, data.State)));
        _disposables.Add(fullTable.Subscribe(_players.Set));
        // Events before the connection are dropped. Handling comes before passing on, so a
        // listener already finds the event's snapshot in GameState.
        _disposables.Add(gameRepository.OnGameEvent().Filter(_ => _connected.Get()).DoOnNext(HandleGameEvent).Subscribe(_onGameEvent.Accept));
        _disposables.Add(gameRepository.GetRoomState().Filter(IsMatchmakingRoomHasIdlePlayers).Subscribe(OnPlayersConnectionChanged));
        _disposables.Add(gameRepository.GetPlayersState().Subscribe(players => SetOpponent(players.Find(static player => !player.IsMe))));
        _disposables.Add(gameRepository.GetLocalPlayersState().Subscribe(_mainPlayer.Set));
        // Subscribed after the line that fills _roomState, because EndPause reads the master flag
        // from there.
        _disposables.Add(gameRepository.GetRoomState().Subscribe(_ => EndPause()));
        gameRepository.Connect();
    }

    public void Disconnect()
    {
        // Subscriptions end first, so nothing that the repository reports while leaving reaches
        // the properties. Apart from the connected flag they keep their last values.
        _disposables.Clear();
        gameRepository.Disconnect();
        _connected.Set(false);
    }

    public void CompleteMove()
    {
        _modelLogger.LogAutoCompleteMove(LogDetails());
        // With the id alone, the repository is asked to play the turn; PlaceDiceOnBoard uses the
        // overload that names the tile and its place.
        gameRepository.CompleteMove(_mainPlayerId.Get());
    }

    public void CompleteOpponentMove()
    {
        _modelLogger.LogAutoCompleteMove(LogDetails());
        gameRepository.CompleteMove(_opponentPlayerId.Get());
    }

    public TimeSpan GetTurnTime() => gameRepository.GetTurnTime();

    public ErrorVariant PickBoneyardDice(Dice dice)
    {
        // Logged before the call, so the entry shows the game as it stood before the move.
        _modelLogger.LogPlayerAction(PlayerActionId.PickDice, dice, null, LogDetails());
        return gameRepository.PickBoneyardDice(_mainPlayerId.Get(), dice);
    }

    public ErrorVariant PlaceDiceOnBoard(Dice dice, Dice connectTo)
    {
        _modelLogger.LogPlayerAction(PlayerActionId.DropDice, dice, connectTo, LogDetails());
        return gameRepository.CompleteMove(_mainPlayerId.Get(), dice, connectTo);
    }

    public void GoOfflineMode()
    {
        _modelLogger.LogPlayerGoOffline(LogDetails());
        gameRepository.SwitchRoomOffline();
    }

    /// <summary>
    /// Drops the subscriptions only; the repository stays connected unless Disconnect was called.
    /// </summary>
    public void Dispose() => _disposables.Clear();

    /// <summary>Whether somebody has left a game against a stranger, and nobody plays for him yet.</summary>
    private static bool IsMatchmakingRoomHasIdlePlayers(BrindleRoom room) =>
        room is { IsUnreachable: false, IsFilled: true, Properties.RoomType: BrindleRoomType.Matchmaking }
        && (!room.IsOnline || room.Players.Any(IsIdle));

    /// <summary>
    /// A seat counts as idle when a person other than this player is offline. Bots are excluded, so
    /// a seat that one already holds is not replaced again.
    /// </summary>
    private static bool IsIdle(BrindlePlayer player) => player is { IsOnline: false, IsBot: false, IsMe: false };

    private void OnConnected(List<BrindlePlayer> players, GameState state)
    {
        _opponentPlayerId.Set(players.Find(static player => !player.IsMe)?.Id ?? "");
        _mainPlayerId.Set(players.Find(static player => player.IsMe)?.Id ?? "");
        // State and ids are in place before the flag turns true, so whoever waits for the
        // connection can read them at once.
        _gameState.Set(state);
        _connected.Set(true);
    }

    private void SetOpponent(BrindlePlayer? opponent)
    {
        // When the opponent is missing from the list, the last known one stays, so his data
        // remains readable after he has gone.
        if (opponent is not null)
            _opponentPlayer.Set(opponent);
    }

    private void HandleGameEvent(GameEvent gameEvent)
    {
        _modelLogger.LogGameEvent(gameEvent.Id, LogDetails());
        // An event without a snapshot leaves the state as it was.
        if (gameEvent.DataSnapshot is { } snapshot)
            _gameState.Set(snapshot);

        // Only the master acts, otherwise each client in the room would start the round. For a
        // finished lobby game InvalidateGame makes the same check.
        if (gameEvent.Id == GameEventId.RoundOver && _roomState.Get().IsMaster)
            StartRound();
        else if (gameEvent.Id == GameEventId.GameOver && gameRepository.IsRoomLobby())
            InvalidateGame();
    }

    private void StartRound()
    {
        _modelLogger.LogStartRound(LogDetails());
        gameRepository.StartRound();
    }

    /// <summary>Friends in a lobby play again.</summary>
    private void InvalidateGame()
    {
        if (!_roomState.Get().IsMaster)
            return;

        Log.PublicInfo("Remote Game Model: InvalidateGame Called!");
        gameRepository.ReCreateGame();
    }

    private void OnPlayersConnectionChanged(BrindleRoom room)
    {
        Log.Info("OnPlayersConnectionChanged");
        _modelLogger.LogPlayersConnectionChanged(LogDetails());
        var state = _gameState.Get();
        // Without a running game there is no seat worth filling.
        if (state.IsEmpty || state.GameRunningState != TriggerState.Active)
            return;

        // A room that is offline but has no idle player gets this far and ends with the log entry.
        // If a run is still going, this update is skipped and a later one may start the next.
        if (room.Players.Any(IsIdle) && _replacement.IsCompleted)
            _replacement = ReplaceDisconnedtedPlayersWithBots();
    }

    /// <summary>The round may have ended before anybody looked here, or whoever led the game has gone between two rounds.</summary>
    /// <remarks>Where the next round is under way already, the room takes it once.</remarks>
    private void EndPause()
    {
        // A pause is a running game whose round is not running; an empty or finished game does not
        // count.
        var isPause = _gameState.Get() is { GameRunningState: TriggerState.Active } state && state.RoundRunningState != TriggerState.Active;
        if (isPause && _connected.Get() && _roomState.Get().IsMaster && !gameRepository.IsRoomUnreachable())
            StartRound();
    }

    private async Task ReplaceDisconnedtedPlayersWithBots()
    {
        try
        {
            // Both answers are fetched before the room is read, since the awaits take time and the
            // list of idle players could be out of date afterwards.
            var isHostReachable = await hostRepository.GetHostReachability();
            var defaultBot = await gameRepository.GetDefaultBot();

            // Meanwhile somebody may have come back, or the player himself may have left.
            if (!_connected.Get() || gameRepository.IsRoomUnreachable())
                return;

            // Maps each idle player's id to whoever plays on: with the host reachable the player's
            // own entry, otherwise the default bot. Players who came back during the awaits are no
            // longer idle and drop out here.
            var bots = _roomState.Get().Players.Where(IsIdle).ToDictionary(static player => player.Id, player => isHostReachable ? player : defaultBot);
            if (bots.Count == 0)
                return;

            foreach (var (id, bot) in bots)
                Log.Info($"Replace player {id} - {bot.Name}");
            _modelLogger.LogPlayerReplacePlayersWithBots(LogDetails());
            gameRepository.ReplacePlayersWithBots(bots);
        }
        catch (Exception exception)
        {
            // Caught here because nobody awaits this task; a failure is logged and the next room
            // update can try again.
            Log.Error(exception);
        }
    }

    /// <summary>
    /// Asks the repository whether the room is unreachable, because the stored room cannot show it.
    /// </summary>
    private GameLogDetails LogDetails() => new(_roomState.Get(), _gameState.Get(), gameRepository.IsRoomUnreachable(), gameRepository.IsRoomLobby());
}

using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Http.Firebase;
using Kestrova.Core.Logs;
using Kestrova.Core.Utils;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>The one table that this device's player can sit at: a room, and this device's copy of the game that runs there.</summary>
/// <remarks>Its sources outlive rooms, so that whoever listens need not care when the player enters or leaves one.</remarks>
internal sealed class GameTable
{
    public const ErrorVariant NobodyHere = ErrorVariant.NotAllPlayersConnected;

    private static readonly PerGame<GameTable> s_current = new(static () => new());

    private readonly BehaviorProperty<BrindleRoom> _roomState = new(BrindleRoom.Unreachable);
    private readonly BehaviorProperty<GameState> _gameState = new(GameState.Empty);
    private readonly EventsSource<GameEvent> _onGameEvent = new();
    private readonly EventsSource _onSeatTaken = new();
    private readonly CompositeDisposable _visit = [];
    private readonly BehaviorProperty<BrindlePlayer> _localPlayer = new(
        new(Guid.NewGuid().ToString(), "", "", "", "", "", "", "", IsMe: true, IsBot: false, IsOnline: true, DateTime.MinValue));

    private IReadOnlyList<string> _seats = [];
    private int _visits;
    private bool _isLogging;
    private bool _isCreating;
    private bool _startsOnceCreated;

    public GameTable() => Chat = new(() => _localPlayer.Get().Id);

    public static GameTable Current => s_current.Value;

    public IProperty<BrindleRoom> RoomState => _roomState;

    public IProperty<GameState> State => _gameState;

    public ISource<GameEvent> OnGameEvent => _onGameEvent;

    /// <summary>The player has sat down with another device, so this one has left the table.</summary>
    public ISource OnSeatTaken => _onSeatTaken;

    public IProperty<BrindlePlayer> LocalPlayer => _localPlayer;

    /// <summary>What is said in the room. Nobody hears what is said outside of one.</summary>
    public TableChat Chat { get; }

    /// <summary>The server's room that the player has left for good, also where it could not be told so.</summary>
    public string LeftRoom { get; private set; } = "";

    /// <summary>None while the player sits nowhere.</summary>
    public IGameRoom? Room { get; private set; }

    /// <inheritdoc cref="Room"/>
    public BrindleGameService? Game { get; private set; }

    /// <summary>Sits down with people. Where that can't be, or the player has gone elsewhere meanwhile, the answer is a room out of reach.</summary>
    public async Task<BrindleRoom> EnterOnline(BrindleRoomProperties properties, string roomId)
    {
        var visit = ++_visits;
        if (await SignIn() is not { } credentials)
            return BrindleRoom.Unreachable;

        var player = _localPlayer.Get();
        var form = new RoomForm(properties, player.DicesStyle, player.ApplicationStyle) { RoomId = roomId, LeftRoomId = LeftRoom };
        if (visit != _visits || await OnlineGameRoom.Enter(form, credentials) is not { } room)
            return BrindleRoom.Unreachable;

        if (visit != _visits || room.State.Get().IsUnreachable)
        {
            room.Dispose();
            return BrindleRoom.Unreachable;
        }

        Enter(room);
        return room.State.Get();
    }

    public void Enter(IGameRoom room)
    {
        Leave();
        _localPlayer.Edit(player => player with { Id = room.State.Get().Players.First(static seated => seated.IsMe).Id });
        Room = room;
        Game = new(room.Channel, room.Clock);
        Game.SetLoggingEnabled(_isLogging);
        Chat.Enter(room.Channel);
        _visit.Add(Game.GetGameStateObservalbe().Subscribe(_gameState.Set));
        _visit.Add(new BotTalk(this));
        _visit.Add(Game.GetGameEventsObservable().Subscribe(OnEvent));
        room.Start();
        _visit.Add(room.State.Subscribe(OnRoomChanged));
    }

    /// <summary>Ends the game here; a bot that is still thinking will not move.</summary>
    public void Leave()
    {
        _visits++;
        if (Room is null)
            return;

        _visit.Clear();
        if (Room is OnlineGameRoom)
            LeftRoom = _roomState.Get().Id;
        _isCreating = _startsOnceCreated = false;
        Chat.Leave();
        Game?.Dispose();
        Room.Dispose();
        (Room, Game, _seats) = (null, null, []);
        _gameState.Set(GameState.Empty);
        _roomState.Set(BrindleRoom.Unreachable);
    }

    public ErrorVariant CreateGame(GameId game, int maxScore)
    {
        if (Game is null)
            return NobodyHere;

        _isCreating = true;
        var error = Game.CreateGame(game, maxRounds: 0, maxScore); // as many rounds as it takes
        if (error != ErrorVariant.None)
            _isCreating = false;
        return error;
    }

    /// <summary>Starts the game, or has it start once its creation has come back from the room.</summary>
    public ErrorVariant StartGame()
    {
        if (Game is null)
            return NobodyHere;
        if (!_isCreating)
            return Game.StartGame();

        _startsOnceCreated = true;
        return ErrorVariant.None;
    }

    public void SetLocalPlayer(BrindlePlayer player)
    {
        _localPlayer.Set(player);
        Room?.UpdateLocalPlayer(player);
    }

    public void SetLoggingEnabled(bool enabled)
    {
        _isLogging = enabled;
        Game?.SetLoggingEnabled(enabled);
    }

    public List<LogMessage> GetLog() => Game?.GetLog() ?? [];

    private static async Task<FirebaseClientCredentials?> SignIn()
    {
        try
        {
            // Any request signs the player in, and renews a token that has grown old.
            await FirebaseClient.Execute(BrindleCloudServices.Wallets.Get());
            return FirebaseClient.DefaultInstance.Credentials;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return null;
        }
    }

    private void OnEvent(GameEvent gameEvent)
    {
        var starts = gameEvent.Id == GameEventId.CreateGame && _startsOnceCreated;
        if (gameEvent.Id is GameEventId.CreateGame or GameEventId.GameStart)
            _isCreating = _startsOnceCreated = false;

        _onGameEvent.Accept(gameEvent);
        if (starts)
            Game?.StartGame();
    }

    /// <summary>The game knows its players before anybody hears of them, and may start it.</summary>
    private void OnRoomChanged(BrindleRoom room)
    {
        if (room.IsUnreachable)
        {
            Leave();
            LeftRoom = ""; // he may want to go on here again
            _onSeatTaken.Accept();
            return;
        }

        // Whoever comes back to his room, or leads another, can't count on what was asked for before.
        var before = _roomState.Get();
        if ((room.Id, room.IsOnline, room.IsMaster) != (before.Id, before.IsOnline, before.IsMaster))
            _isCreating = _startsOnceCreated = false;

        Game!.SetMaster(room.IsMaster);
        var seats = room.Players.Select(static player => player.Id).ToList();
        if (!seats.SequenceEqual(_seats))
        {
            _seats = seats;
            Game.SetPlayers(seats);
        }

        foreach (var player in room.Players)
            Game.SetAutopilot(player.Id, room.IsMaster && player.IsBot);

        _roomState.Set(room);
    }
}

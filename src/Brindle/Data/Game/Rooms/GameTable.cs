using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Utils;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>The one table that this device's player can sit at: a room, and this device's copy of the game that runs there.</summary>
/// <remarks>Its sources outlive rooms, so that whoever listens need not care when the player enters or leaves one.</remarks>
internal sealed class GameTable
{
    private static readonly PerGame<GameTable> s_current = new(static () => new());

    private readonly BehaviorProperty<BrindleRoom> _roomState = new(BrindleRoom.Unreachable);
    private readonly BehaviorProperty<GameState> _gameState = new(GameState.Empty);
    private readonly EventsSource<GameEvent> _onGameEvent = new();
    private readonly CompositeDisposable _visit = [];
    private readonly BehaviorProperty<BrindlePlayer> _localPlayer = new(
        new(Guid.NewGuid().ToString(), "", "", "", "", "", "", "", IsMe: true, IsBot: false, IsOnline: true, DateTime.MinValue));

    private IReadOnlyList<string> _seats = [];
    private bool _isLogging;

    public GameTable() => Chat = new(() => _localPlayer.Get().Id);

    public static GameTable Current => s_current.Value;

    public IProperty<BrindleRoom> RoomState => _roomState;

    public IProperty<GameState> State => _gameState;

    public ISource<GameEvent> OnGameEvent => _onGameEvent;

    public IProperty<BrindlePlayer> LocalPlayer => _localPlayer;

    /// <summary>What is said in the room. Nobody hears what is said outside of one.</summary>
    public TableChat Chat { get; }

    /// <summary>None while the player sits nowhere.</summary>
    public IGameRoom? Room { get; private set; }

    /// <inheritdoc cref="Room"/>
    public BrindleGameService? Game { get; private set; }

    public void Enter(IGameRoom room)
    {
        Leave();
        Room = room;
        Game = new(room.Channel, new FrameGameClock());
        Game.SetLoggingEnabled(_isLogging);
        Chat.Enter(room.Channel);
        _visit.Add(Game.GetGameStateObservalbe().Subscribe(_gameState.Set));
        _visit.Add(Game.GetGameEventsObservable().Subscribe(_onGameEvent.Accept));
        _visit.Add(room.State.Subscribe(OnRoomChanged));
    }

    /// <summary>Ends the game here; a bot that is still thinking will not move.</summary>
    public void Leave()
    {
        if (Room is null)
            return;

        _visit.Clear();
        Chat.Leave();
        Game?.Dispose();
        Room.Dispose();
        (Room, Game, _seats) = (null, null, []);
        _gameState.Set(GameState.Empty);
        _roomState.Set(BrindleRoom.Unreachable);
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

    /// <summary>The game knows its players before anybody hears of them, and may start it.</summary>
    private void OnRoomChanged(BrindleRoom room)
    {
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

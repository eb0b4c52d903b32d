/*
 * Keeps a table on this device alone, with its room record in _state and no server behind it.
 * Changes of players go through Seat, which derives the counts from the new list, while SetClosed
 * edits only IsOpen. OnlineGameRoom also builds one from its last known room when it goes on
 * offline, and mirrors its State.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>A room on this device: its player and a bot.</summary>
internal sealed class LocalGameRoom(BrindleRoom room) : IGameRoom
{
    private readonly BehaviorProperty<BrindleRoom> _state = new(room);

    public LocalGameRoom(string id, BrindleRoomProperties properties, BrindlePlayer localPlayer) : this(new BrindleRoom()
    {
        Id = id,
        MaxPlayers = RoomData.Seats,
        CurrentPlayers = 1,
        IsMaster = true,
        IsOpen = true,
        IsPublic = properties.RoomType == BrindleRoomType.Matchmaking,
        Players = [localPlayer],
        Properties = properties,
    })
    {
    }

    public ITableChannel Channel { get; } = new LocalTableChannel();

    public IGameClock Clock { get; } = new FrameGameClock();

    public IProperty<BrindleRoom> State => _state;

    /// <summary>
    /// Nobody elsewhere waits for a turn here, so the time stays zero.
    /// </summary>
    public TimeSpan TurnTime => TimeSpan.Zero;

    public void Start()
    {
    }

    public void UpdateLocalPlayer(BrindlePlayer player) => Seat([.. _state.Get().Players.Select(seated => seated.IsMe ? player : seated)]);

    public void AddBot(BrindlePlayer bot)
    {
        // A bot for a full table is logged and dropped, and the state stays as it was.
        if (_state.Get().IsFilled)
            Log.Warning("No seat is free for a bot");
        else
            Seat([.. _state.Get().Players, bot]);
    }

    /// <summary>
    /// The player of this device is passed over even if his id is among the bots.
    /// </summary>
    public void ReplaceWithBots(IReadOnlyDictionary<string, BrindlePlayer> bots) => Seat(
    [
        .. _state.Get().Players.Select(seated => !seated.IsMe && bots.TryGetValue(seated.Id, out var bot)
            ? bot with { Id = seated.Id, IsBot = true, IsOnline = true }
            : seated),
    ]);

    public void SetClosed(bool closed)
    {
        // Equal values mean the room is not yet as asked: with closed true and IsOpen true, IsOpen
        // becomes false.
        if (_state.Get().IsOpen == closed)
            _state.Edit(room => room with { IsOpen = !closed });
    }

    public void SwitchOffline()
    {
    }

    public void Dispose()
    {
    }

    private void Seat(IReadOnlyList<BrindlePlayer> players)
    {
        // Compares the seats one by one, so a list with the same players causes no edit.
        if (!players.SequenceEqual(_state.Get().Players))
            _state.Edit(room => room with { Players = players, CurrentPlayers = players.Count, IsFilled = players.Count == RoomData.Seats });
    }
}

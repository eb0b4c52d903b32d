using Kestrova.Brindle.Server.Hosting;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Cloud.Data;
using Kestrova.Engine;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>All rooms, and who sits where. Nobody sits in two.</summary>
internal sealed class RoomHouse(ServerOptions options, RoomArchive archive, RoomResults results)
{
    /// <summary>How long a room waits for anybody to come back.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromMinutes(10);

    private readonly Lock _gate = new();
    private readonly Dictionary<string, Room> _rooms = [];
    private readonly Dictionary<string, Room> _seats = [];
    private readonly Dictionary<Room, long> _deserted = [];

    /// <summary>Takes up the rooms of the server before this one.</summary>
    public void Open()
    {
        // Players wait for their tables, and each takes a while to be laid again.
        foreach (var (saved, room) in archive.Load(options.Clock.GetUtcNow() - s_patience).AsParallel().Select(saved => (saved, Restore(saved))))
        {
            if (room is null)
                continue;

            _rooms[room.Id] = room;
            _deserted[room] = options.Clock.GetTimestamp();
            foreach (var player in saved.Room.Players.Where(player => !saved.Leavers.Contains(player.Id)))
                _seats[player.Id] = room;
        }
    }

    /// <returns>None where no seat is free.</returns>
    public (Room Room, RoomEntry Entry)? Enter(BrindlePlayer player, Guest guest, RoomForm form)
    {
        lock (_gate)
        {
            RemoveDeserted();
            if (form.IsReturn && _seats.TryGetValue(player.Id, out var present) && present.HasOtherDevice(player.Id, form.Visit))
            {
                guest.Tell(static line => line.Replaced());
                return null;
            }

            if (Choose(player.Id, form) is not { } room || room.Enter(player, guest, form.Visit, form.Known) is not { } entry)
                return null;

            if (_seats.TryGetValue(player.Id, out var former) && former != room)
                Leave(former, player.Id, guest: null, forGood: true);

            _seats[player.Id] = room;
            _deserted.Remove(room);
            return (room, entry);
        }
    }

    /// <summary>Whether the game that the player began in the room ends there.</summary>
    public bool IsPlaying(string id, string player)
    {
        lock (_gate)
            return _rooms.TryGetValue(id, out var room) && room.HasPlayer(player);
    }

    public void Leave(Room room, string player, Guest? guest, bool forGood)
    {
        lock (_gate)
        {
            // Where his seat is free already, the room may still wait for him.
            if (!room.Leave(player, guest, forGood) && guest is not null)
                return;

            if (forGood && _seats.GetValueOrDefault(player) == room)
                _seats.Remove(player);
            if (!room.IsDeserted)
                return;

            if (_seats.ContainsValue(room))
                _deserted[room] = options.Clock.GetTimestamp();
            else
                Remove(room);
        }
    }

    /// <summary>The player's result has come. Where he has ended the game by himself, nothing leads him back to it.</summary>
    public void Finish(string id, string player)
    {
        lock (_gate)
        {
            if (!_rooms.TryGetValue(id, out var room) || !room.Finish(player))
                return;

            if (_seats.GetValueOrDefault(player) == room)
                _seats.Remove(player);
            if (room.IsDeserted && !_seats.ContainsValue(room))
                Remove(room);
        }
    }

    /// <summary>The game that the player has neither finished nor left.</summary>
    public RunningGameData? FindGame(string player)
    {
        lock (_gate)
        {
            RemoveDeserted();
            return _seats.GetValueOrDefault(player)?.FindGame(player);
        }
    }

    private Room? Restore(SavedRoom saved)
    {
        try
        {
            return new(saved, archive, results, options.Clock);
        }
        catch (Exception exception)
        {
            // Whatever is wrong with it, its players must find others.
            EngineLog.Warning($"A room is forgotten: {exception.Message}");
            archive.Remove(saved.Room.Id);
            return null;
        }
    }

    private Room? Choose(string player, RoomForm form)
    {
        if (IsSearching(form))
        {
            return FindOwn(player, form)
                ?? _rooms.Values.FirstOrDefault(room => room.IsWaiting && room.Id != form.LeftRoomId && room.Properties == form.Properties)
                ?? Build(Guid.NewGuid().ToString(), form.Properties);
        }

        if (_rooms.TryGetValue(form.RoomId, out var known))
            return known.Properties.RoomVersion == form.Properties.RoomVersion ? known : null;

        return IsOpening(form) ? Build(form.RoomId, form.Properties) : null;
    }

    /// <summary>A stranger who was cut off before his game began wants no certain room: whoever waits now may wait elsewhere.</summary>
    private static bool IsSearching(RoomForm form) =>
        form.RoomId.Length == 0 || (form is { IsReturn: true, Known: 0 } && form.Properties.RoomType == BrindleRoomType.Matchmaking);

    /// <summary>Whoever opens a lobby brings the link that invites others; whoever follows one finds the lobby open, or none.</summary>
    private static bool IsOpening(RoomForm form) =>
        form.Known == 0 && (form.Properties.RoomType != BrindleRoomType.Lobby || form.Properties.InviteLink.Length > 0);

    /// <summary>Where the player was torn from a game that he wants to go on with, or has just sat down for it.</summary>
    private Room? FindOwn(string player, RoomForm form) =>
        _seats.TryGetValue(player, out var room) && room.Id != form.LeftRoomId && room.Properties == form.Properties && room.KeepsSeat(player) ? room : null;

    private Room Build(string id, BrindleRoomProperties properties) =>
        _rooms[id] = new(new(new(id, 0, "", IsOpen: true, properties, []), [], []), archive, results, options.Clock);

    private void RemoveDeserted()
    {
        foreach (var room in _deserted.Where(entry => options.Clock.GetElapsedTime(entry.Value) > s_patience).Select(static entry => entry.Key).ToList())
            Remove(room);
    }

    private void Remove(Room room)
    {
        _rooms.Remove(room.Id);
        _deserted.Remove(room);
        archive.Remove(room.Id);
        foreach (var player in _seats.Where(seat => seat.Value == room).Select(static seat => seat.Key).ToList())
            _seats.Remove(player);
    }
}

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>What a server tells those who sit in a room.</summary>
public interface IRoomGuest
{
    Task Changed(RoomData room);

    Task Received(RoomMessage message);

    /// <summary>The player has sat down with another device, and this one hears no more.</summary>
    Task Replaced();
}

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>What those who sit in a room ask of the server. It knows them by their connection.</summary>
public interface IRoomHost
{
    /// <summary>Where the server's rooms are found.</summary>
    const string Path = "/rooms";

    /// <returns>None where no seat is free.</returns>
    Task<RoomEntry?> Enter(RoomForm form);

    /// <returns>False for a command that is not allowed, or not any more.</returns>
    Task<bool> Post(byte code, string command);

    /// <summary>Tells the others how the player's tiles and table look now.</summary>
    Task Dress(string dicesStyle, string applicationStyle);

    /// <summary>Lets the master play for players who are away.</summary>
    Task StandIn(string[] playersIds);

    Task SetClosed(bool closed);

    /// <summary>Goes for good. Whoever is merely cut off may return.</summary>
    Task Leave();
}

using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>Asks for a seat in a room.</summary>
/// <param name="Properties">What the player wants to play.</param>
/// <param name="DicesStyle">How the player's tiles look to the others.</param>
public sealed record RoomForm(BrindleRoomProperties Properties, string DicesStyle, string ApplicationStyle)
{
    /// <summary>A certain room, which is made when there is none. Without it any that fits will do.</summary>
    public string RoomId { get; set; } = "";

    /// <summary>The room that the player has just left for good. It may hear of that only later.</summary>
    public string LeftRoomId { get; set; } = "";

    /// <summary>Tells this device's stay at its table from those of the player's other devices.</summary>
    public Guid Visit { get; init; }

    /// <summary>Whether the player sat there until his connection broke. Such a return takes no seat from a device that he has changed to.</summary>
    public bool IsReturn { get; init; }

    /// <summary>The last command that the player's copy of the game knows; 0 for a new copy.</summary>
    public long Known { get; init; }
}

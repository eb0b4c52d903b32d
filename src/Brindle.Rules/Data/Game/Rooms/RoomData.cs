using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>A room as all who sit there see it.</summary>
/// <param name="Version">Grows with each change.</param>
/// <param name="MasterId">Who creates and starts its games, and plays for those who are away.</param>
public sealed record RoomData(
    string Id, long Version, string MasterId, bool IsOpen, BrindleRoomProperties Properties, IReadOnlyList<BrindlePlayer> Players)
{
    public const int Seats = 2;
}

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>Welcomes somebody to a room.</summary>
/// <param name="Log">What has happened since he last heard of the game.</param>
/// <param name="TurnSeconds">How long the present turn has lasted.</param>
public sealed record RoomEntry(RoomData Room, IReadOnlyList<RoomMessage> Log, double TurnSeconds);

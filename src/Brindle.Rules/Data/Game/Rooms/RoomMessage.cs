namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>A command that has come to its turn.</summary>
/// <param name="Number">Grows with each command that changes the game; 0 for one that is forgotten once it was heard.</param>
/// <param name="Time">When it did, in milliseconds of the server's clock; 0 where no server has seen it.</param>
public sealed record RoomMessage(long Number, byte Code, string Command, long Time = 0);

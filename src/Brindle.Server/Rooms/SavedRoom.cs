using Kestrova.Common.Data.Game.Rooms;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>A room as it was when the server ended.</summary>
/// <param name="Leavers">Those whose seats are kept although they went of their own accord.</param>
internal sealed record SavedRoom(RoomData Room, IReadOnlyList<RoomMessage> Log, IReadOnlyCollection<string> Leavers);

using Kestrova.Common.Data.Game.Rooms;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>A room as it was when the server ended.</summary>
internal sealed record SavedRoom(RoomData Room, IReadOnlyList<RoomMessage> Log);

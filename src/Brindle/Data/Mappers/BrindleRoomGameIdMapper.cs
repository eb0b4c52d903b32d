/*
 * Reads a room's game text through GameIdConverter.FromRoom, the counterpart of
 * BrindleRoomGameIdSerializer.
 */
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Mappers;

public static class BrindleRoomGameIdMapper
{
    public static GameId Map(string text) => GameIdConverter.FromRoom(text);
}

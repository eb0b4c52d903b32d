/*
 * Writes a game id as room text through GameIdConverter.ToRoom.
 */
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Mappers;

public static class BrindleRoomGameIdSerializer
{
    public static string Serialize(GameId game) => GameIdConverter.ToRoom(game);
}

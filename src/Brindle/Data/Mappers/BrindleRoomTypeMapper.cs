/*
 * Reads a room type by exact, case-sensitive match; other text, null included, gives None.
 */
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Mappers;

public static class BrindleRoomTypeMapper
{
    public static BrindleRoomType Map(string text) => text switch
    {
        "matchmaking" => BrindleRoomType.Matchmaking,
        "lobby" => BrindleRoomType.Lobby,
        _ => BrindleRoomType.None,
    };
}

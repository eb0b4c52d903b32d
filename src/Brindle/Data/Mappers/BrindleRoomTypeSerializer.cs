/*
 * Writes the same texts that BrindleRoomTypeMapper reads, so the two switches must change
 * together.
 */
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Mappers;

public static class BrindleRoomTypeSerializer
{
    public static string Serialize(BrindleRoomType type) => type switch
    {
        BrindleRoomType.Matchmaking => "matchmaking",
        BrindleRoomType.Lobby => "lobby",
        _ => "",
    };
}

/*
 * Turns a room's domain properties into the form that travels, the reverse of
 * BrindleRoomPropertiesMapper.
 */
using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Writes what a room says of itself.</summary>
public static class SerializableBrindleRoomPropertiesMapper
{
    /// <summary>
    /// Arguments go by position, version first and score fourth; the serializers must write texts
    /// that the reading mappers know.
    /// </summary>
    public static SerializableBrindleRoomProperties Map(BrindleRoomProperties properties) => new(
        properties.RoomVersion,
        BrindleRoomGameIdSerializer.Serialize(properties.ActiveGameId),
        BrindleRoomTypeSerializer.Serialize(properties.RoomType),
        properties.MaxGameScore,
        properties.InviteLink);
}

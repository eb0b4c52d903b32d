/*
 * Turns serialized room properties into the domain form, with game and room type read from text by
 * their own mappers.
 */
using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Reads what a room says of itself.</summary>
public static class BrindleRoomPropertiesMapper
{
    /// <summary>
    /// The score leads here, while the serializable type takes the version first and the score
    /// fourth.
    /// </summary>
    public static BrindleRoomProperties Map(SerializableBrindleRoomProperties properties) => new(
        properties.MaxScore,
        BrindleRoomGameIdMapper.Map(properties.GameId),
        properties.RoomVersion,
        BrindleRoomTypeMapper.Map(properties.RoomType),
        properties.InviteLink);
}

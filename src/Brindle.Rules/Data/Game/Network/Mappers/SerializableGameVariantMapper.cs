using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Network.Mappers;

public sealed class SerializableGameVariantMapper
{
    public SerializableGameVariant Map(GameId variant) => GameIdConverter.ToSerializable(variant);
}

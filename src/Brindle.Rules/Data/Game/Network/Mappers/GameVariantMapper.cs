using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Network.Mappers;

public sealed class GameVariantMapper
{
    public GameId Map(SerializableGameVariant variant) => GameIdConverter.ToGameId(variant);
}

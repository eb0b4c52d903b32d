using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Network.Mappers;

public sealed class SerializableDiceMapper
{
    public SerializableDice Map(Dice dice) => new(dice.SideA, dice.SideB);
}

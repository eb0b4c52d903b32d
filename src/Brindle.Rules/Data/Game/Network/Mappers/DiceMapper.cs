using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Network.Mappers;

public sealed class DiceMapper
{
    public Dice Map(SerializableDice dice) => new(dice.SideA, dice.SideB);
}

using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Network.Mappers;

public sealed class PlayerDiceMapper
{
    public PlayerDice Map(SerializablePlayerDice dice) => new(dice.OwnerId, dice.SideA, dice.SideB);
}

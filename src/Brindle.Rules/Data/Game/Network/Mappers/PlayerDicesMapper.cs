using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Network.Mappers;

public sealed class PlayerDicesMapper
{
    private readonly PlayerDiceMapper _diceMapper = new();

    public PlayerHand Map(SerializablePlayerDices dices)
    {
        var hand = new PlayerHand(dices.OwnerId);
        hand.Dices.AddRange(dices.Dices.Select(_diceMapper.Map));
        return hand;
    }
}

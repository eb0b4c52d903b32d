using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Network.Mappers;

public sealed class SerializablePlayerDicesMapper
{
    private readonly SerializablePlayerDiceMapper _diceMapper = new();

    public SerializablePlayerDices Map(PlayerHand hand) => new(hand.OwnerId, [.. hand.Dices.Select(_diceMapper.Map)]);
}

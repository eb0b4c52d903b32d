/*
 * Checks a received deal before the model sees it, and throws at the first rule that is broken.
 * The players are checked first, as the hands are then compared with them.
 */
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Service;

/// <summary>Looks through a deal that came from elsewhere, so that nobody starts a game with a set of his own.</summary>
internal static class ReceivedDeal
{
    /// <summary>
    /// Also the upper limit for the players that a game service accepts.
    /// </summary>
    public const int Seats = 2;

    public static void Check(IReadOnlyList<string> playersIds, IReadOnlyList<Dice> boneyard, IReadOnlyList<PlayerHand> hands)
    {
        // Distinct catches one player on both seats: two equal ids count 2, but only 1 when
        // distinct.
        Require(playersIds.Count == Seats && playersIds.Distinct().Count() == Seats && !playersIds.Contains(""), "The table needs two players.");
        // Both sides are sorted, so the hands may come in any order.
        Require(hands.Select(static hand => hand.OwnerId).Order().SequenceEqual(playersIds.Order()), "Each player needs one hand.");
        Require(hands.All(static hand => hand.Dices.Count == TileSet.DefaultDicesCount), "A hand has the wrong size.");
        Require(hands.All(static hand => hand.Dices.TrueForAll(dice => dice.OwnerId == hand.OwnerId)), "A hand holds another player's tile.");

        Dice[] dealt = [.. boneyard, .. hands.SelectMany(static hand => hand.Dices)];
        // Both tests are needed: the set drops duplicates, so 29 tiles with one twice would pass
        // without the length. The boneyard needs no size check, as 28 - 2 * 7 leaves 14.
        Require(dealt.Length == TileSet.Dices.Count && dealt.ToHashSet().SetEquals(TileSet.Dices), "A deal needs each tile once.");
    }

    private static void Require(bool sound, string fault)
    {
        if (!sound)
            throw new InvalidDataException(fault);
    }
}

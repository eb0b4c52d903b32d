/*
 * Builds the full set once and deals random hands from a copy of it. A hand is filled tile by
 * tile, drawing only among the pool's tiles that Suits accepts, and what no hand took becomes the
 * boneyard. An attempt that finds no suitable tile gives null, and Deal makes one more before it
 * throws.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Extentions;

namespace Kestrova.Common.Data.Game.Service;

/// <summary>The 28 tiles, from the double six down, and how they are dealt.</summary>
public static class TileSet
{
    /// <summary>The tiles in a new hand.</summary>
    public const int DefaultDicesCount = 7;

    private const int HighestSide = 6;
    private const int MaxDoubles = 3;
    private const int MaxTilesWithOneSide = 3;

    public static IReadOnlyList<Dice> Dices { get; } = [.. AllDices()];

    /// <summary>Gives every seat a hand that is fun to play: some doubles, and no number too often.</summary>
    public static InitialRoundData Deal(IReadOnlyList<string> playersIds) =>
        TryDeal(playersIds) ?? TryDeal(playersIds) ?? throw new InvalidOperationException($"The tiles don't suffice for {playersIds.Count} hands.");

    private static InitialRoundData? TryDeal(IReadOnlyList<string> playersIds)
    {
        // Drawn tiles are removed from the pool, so it must not be the shared list.
        var pool = Dices.Copy();
        pool.Shuffle();

        List<PlayerHand> hands = [];
        foreach (var playerId in playersIds)
        {
            var hand = new PlayerHand(playerId);
            while (hand.Dices.Count < DefaultDicesCount)
            {
                // A dead end drops the whole attempt, earlier hands included, as no tile is ever
                // put back.
                if (pool.Filter(dice => Suits(hand, dice)).GetRandomElement() is not { } drawn)
                    return null;

                pool.Remove(drawn);
                hand.AddDice(drawn);
            }

            hands.Add(hand);
        }

        return new(pool, hands);
    }

    private static bool Suits(PlayerHand hand, Dice dice)
    {
        // A hand opens with a double, so it ends up with one to three of them.
        if (hand.Dices.Count == 0)
            return dice.IsDouble;

        // The counts are taken before the tile joins, so below 3 means at most 3 afterwards: with
        // 6-6, 2-6 and 4-6 in hand, 1-6 is refused.
        return Count(dice.SideA) < MaxTilesWithOneSide
            && Count(dice.SideB) < MaxTilesWithOneSide
            && (!dice.IsDouble || hand.Dices.Count(static held => held.IsDouble) < MaxDoubles);

        int Count(int side) => hand.Dices.Count(held => held.HasSide(side));
    }

    private static IEnumerable<Dice> AllDices()
    {
        // Gives 7 + 6 + 5 + 4 + 3 + 2 + 1 = 28 tiles. As a never exceeds b, 2-6 comes up but 6-2
        // doesn't.
        for (var b = HighestSide; b >= 0; b--)
        {
            for (var a = b; a >= 0; a--)
                yield return new Dice(a, b);
        }
    }
}

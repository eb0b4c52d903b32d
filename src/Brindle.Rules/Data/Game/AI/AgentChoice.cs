/*
 * Chooses a tile from what the agent may place, either to open the board or to connect to it.
 * FindMove sorts every move it looks at into lists by merit, then takes the best of the first list
 * that is not empty, unless luck decides. The choice is by rank and not by a combined score, so a
 * move that scores goes before any that only blocks.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Extentions;

namespace Kestrova.Common.Data.Game.AI;

/// <summary>What an agent would place: the most points first, then what leaves the opponent stuck, then doubles, the heavy ones before the light.</summary>
internal static class AgentChoice
{
    /// <summary>The tile that opens the board.</summary>
    public static Dice FindOpening(GameId variant, IReadOnlyCollection<Dice> playable)
    {
        // Outside AllFives this list is empty and doubles come first: of 6-5 and 2-2, the 2-2
        // opens, though it is lighter.
        var scoring = variant == GameId.AllFives ? playable.Filter(static dice => Fives.Round(dice.SideSum) == dice.SideSum) : [];
        return Heaviest(scoring) ?? Heaviest(playable.Filter(static dice => dice.IsDouble)) ?? Heaviest(playable)!;
    }

    /// <param name="missChance">How many moves of a hundred are left to luck.</param>
    public static AgentMove FindMove(
        GameId variant, IReadOnlyCollection<PlayerDice> playable, IReadOnlyList<BoardDiceEmptySlots> slots, PlayerHand opponent, int missChance)
    {
        List<AgentMove> all = [], doubles = [], scoring = [], blocking = [];
        int[] openNumbers = [.. slots.SelectMany(static slot => slot.EmptySlots)];
        foreach (var dice in playable)
        {
            foreach (var connection in dice.Connections)
            {
                var move = new AgentMove(dice, connection.Target, connection.Score);
                all.Add(move);
                if (dice.IsDouble)
                    doubles.Add(move);
                if (variant == GameId.AllFives && Fives.PointsOf(move.Score) > 0)
                    scoring.Add(move);
                // The first connection that blocks ends the search for this tile; its later ones
                // enter no list.
                if (!LeavesOpponentStuck(move, openNumbers, opponent))
                    continue;

                blocking.Add(move);
                break;
            }
        }

        // The roll is from 1 to 100, so 0 never leaves a move to luck, 25 does so for 25 rolls of
        // 100, and 100 always does.
        if (Random.Shared.Next(1, 101) <= missChance)
            return all.GetRandomElement()!;

        // MaxBy gives null for an empty list, which passes the choice on; the last list must hold
        // a move.
        return scoring.MaxBy(static move => move.Score) ?? Heaviest(blocking) ?? Heaviest(doubles) ?? Heaviest(all)!;
    }

    /// <summary>
    /// Works out the open numbers after the move: with 3 and 5 open, a 3-6 placed on the 3 leaves 5
    /// and 6, and an opponent with only 1-2 and 4-4 is stuck. Remove takes out one occurrence, so a
    /// number open twice stays open once.
    /// </summary>
    private static bool LeavesOpponentStuck(AgentMove move, IEnumerable<int> openNumbers, PlayerHand opponent)
    {
        List<int> left = [.. openNumbers];
        left.Remove(move.ActionDice.GetCommonSide(move.TargetDice));
        left.Add(move.ActionDice.GetOppositeSide(move.TargetDice));
        return !opponent.Dices.Exists(dice => left.Exists(dice.HasSide));
    }

    private static T? Heaviest<T>(IEnumerable<T> dices) where T : Dice => dices.MaxBy(static dice => dice.SideSum);

    private static AgentMove? Heaviest(IEnumerable<AgentMove> moves) => moves.MaxBy(static move => move.ActionDice.SideSum);
}

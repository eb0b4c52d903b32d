/*
 * Plays a random game without hands or turns, as material for layout tests. After a random first
 * tile it gathers each fitting pair of a laid and a remaining tile, picks one and links the two,
 * until nothing fits or the wanted count is reached. The list is in the order of laying, so a tile
 * always comes after the one it was joined to.
 */
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Tests.Presentation.UI.Game;

/// <summary>Boards as they come about when tiles are put to any end that they fit.</summary>
internal static class RandomBoards
{
    /// <param name="hasSpinner">The first double takes four neighbours.</param>
    /// <param name="count">Ends the game after so many tiles.</param>
    public static List<BoardDice> Play(Random random, bool hasSpinner, int count = 28)
    {
        // With b running from 0 to a, each pair appears once: 1 + 2 + ... + 7 = 28 tiles.
        List<BoardDice> rest = [.. from a in Enumerable.Range(0, 7) from b in Enumerable.Range(0, a + 1) select new BoardDice(a, b)];
        List<BoardDice> board = [];
        Put(rest[random.Next(rest.Count)], to: null);
        while (true)
        {
            var moves = (from end in board from dice in rest where Fits(end, dice) select (end, dice)).ToList();
            if (moves.Count == 0 || board.Count == count)
                return board;
            var (to, next) = moves[random.Next(moves.Count)];
            Put(next, to);
        }

        void Put(BoardDice dice, BoardDice? to)
        {
            rest.Remove(dice);
            // Tested before the tile is added, so only the first double on the board can become
            // the spinner.
            dice.IsSpinner = hasSpinner && dice.IsDouble && !board.Exists(static other => other.IsSpinner);
            board.Add(dice);
            if (to is null)
                return;
            // The new tile has no links yet, so the tile it joins becomes its first, which Fits
            // and the layout tests rely on.
            dice.ConnectedDices.Add(to);
            to.ConnectedDices.Add(dice);
        }
    }

    private static bool Fits(BoardDice end, BoardDice dice)
    {
        if (!end.HasEmptySlot || !end.HasCommonSide(dice))
            return false;
        if (end.IsDouble || end.IsSingle)
            return true;
        // A joined tile that is no double has only its far side open: 2-5 joined by its 5 takes
        // only a tile with a 2.
        return dice.HasSide(end.GetOppositeSide(end.FirstConnectedDice!));
    }
}

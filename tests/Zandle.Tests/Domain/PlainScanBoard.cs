/*
 * Finds pairs by brute force, as a yardstick for the faster searches of the real board. FindFirst
 * takes the first result of FindAll, which passes two live numbers at a time to Judge; Judge
 * checks the digits, names the direction and collects the live numbers in the way. The list has to
 * be in reading order, because the order of the results follows it.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Tests.Domain;

/// <summary>
/// The pair rule as one would tell it, without a thought for speed: every cell is tried with every later one, and every
/// cell of the board is asked whether it stands in the way. The board's own searches must find the same.
/// </summary>
public static class PlainScanBoard
{
    /// <summary>
    /// FindAll yields lazily, so the search stops at the first pair. The result is null when there
    /// is none.
    /// </summary>
    public static FindNumbersPairResult? FindFirst(List<GameBoardNumber> numbers, int sum) =>
        FindAll(numbers, sum, 0, numbers.Count).FirstOrDefault();

    /// <summary>
    /// The range limits only the first number of a pair. With 0 to 9, number 8 can still be paired
    /// with number 9 or a later one. An end beyond the list is cut to its length.
    /// </summary>
    public static IEnumerable<FindNumbersPairResult> FindAll(List<GameBoardNumber> numbers, int sum, int from, int to)
    {
        for (var i = from; i < Math.Min(to, numbers.Count); i++)
        {
            for (var j = i + 1; j < numbers.Count; j++)
            {
                if (!numbers[i].IsDead && !numbers[j].IsDead && Judge(numbers, numbers[i], numbers[j], sum) is { Success: true } pair)
                    yield return pair;
            }
        }
    }

    public static FindNumbersPairResult Judge(List<GameBoardNumber> numbers, GameBoardNumber first, GameBoardNumber second, int sum)
    {
        // Equal digits match whatever the sum: for 10, both 4 and 4 and 4 and 6 pass, while 4 and
        // 5 give an empty result.
        if (first.Number != second.Number && first.Number + second.Number != sum)
            return FindNumbersPairResult.Empty(first, second);

        var rows = Math.Abs(first.Position.Row - second.Position.Row);
        var columns = Math.Abs(first.Position.Column - second.Position.Column);
        // The order of the cases matters, as a shared row or column is settled before the
        // diagonal. Row 0, column 8 and row 1, column 0 differ by 1 and 8, so they fall through to
        // the last case.
        var (direction, areNeighbors) = (rows, columns) switch
        {
            (0, _) => (PairDirectionVariant.Horizontally, columns == 1),
            (_, 0) => (PairDirectionVariant.Vertically, rows == 1),
            _ when rows == columns => (PairDirectionVariant.Diagonally, rows == 1),
            _ => (PairDirectionVariant.OneByOne, false),
        };
        var obstructing = areNeighbors ? [] : numbers.FindAll(number => IsInTheWay(number, first, second, direction));
        return new(Pair.Create(first, second), obstructing, direction, areNeighbors, obstructing.Count == 0, sum);
    }

    private static bool IsInTheWay(GameBoardNumber number, GameBoardNumber first, GameBoardNumber second, PairDirectionVariant direction)
    {
        if (number.IsDead || ReferenceEquals(number, first) || ReferenceEquals(number, second))
            return false;

        if (!number.Position.IsBetween(first.Position, second.Position))
            return false;

        // IsBetween alone decides for pairs in a row or across line ends. Vertical and diagonal
        // pairs are blocked only by cells on their own line.
        return direction switch
        {
            PairDirectionVariant.Vertically => number.Position.Column == first.Position.Column,
            PairDirectionVariant.Diagonally => IsOnDiagonal(number.Position, first.Position) && IsOnDiagonal(number.Position, second.Position),
            _ => true,
        };
    }

    /// <summary>
    /// Must hold towards both ends. Between (0, 4) and (2, 6), the cell (1, 3) is diagonal to the
    /// first but not to the second, so only (1, 5) blocks.
    /// </summary>
    private static bool IsOnDiagonal(GameBoardPosition a, GameBoardPosition b) =>
        Math.Abs(a.Row - b.Row) == Math.Abs(a.Column - b.Column);
}

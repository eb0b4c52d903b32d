/*
 * Accepts two cells only when they lie as many rows as columns apart, then leaves the verdict to
 * the inherited helpers, by distance.
 */
namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Judges two cells of one diagonal.</summary>
public sealed class DiagonalNumbersPairFinder : NumbersPairFinder
{
    protected override FindNumbersPairResult PerformFind(
        List<GameBoardNumber> numbers,
        GameBoardNumber firstNumber,
        GameBoardNumber secondNumber,
        int sum)
    {
        const PairDirectionVariant direction = PairDirectionVariant.Diagonally;
        var rows = secondNumber.Position.Row - firstNumber.Position.Row;
        var columns = secondNumber.Position.Column - firstNumber.Position.Column;
        if (rows == 0 || Math.Abs(rows) != Math.Abs(columns))
            return FindNumbersPairResult.Empty(firstNumber, secondNumber);

        if (Math.Abs(rows) == 1)
            return Neighbors(firstNumber, secondNumber, direction, sum);

        // The distance in the gapless list between diagonal cells: with 9 columns, going down and
        // left is 9 - 1 = 8, so row 0, column 4 leads from index 4 over 12 to 20.
        var step = (Math.Sign(rows) * BoardLayout.GetColumnsCount(numbers)) + Math.Sign(columns);
        return Walk(numbers, firstNumber, secondNumber, step, direction, sum);
    }
}

/*
 * Sends cells in adjacent rows to Neighbors and others to WalkDown. It compares rows only, so a
 * shared column is the caller's to ensure.
 */
namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Judges two cells of one column.</summary>
public sealed class VerticalNumbersPairFinder : NumbersPairFinder
{
    protected override FindNumbersPairResult PerformFind(
        List<GameBoardNumber> numbers,
        GameBoardNumber firstNumber,
        GameBoardNumber secondNumber,
        int sum)
    {
        const PairDirectionVariant direction = PairDirectionVariant.Vertically;
        // The step is the column count, so with 9 columns index 4 is followed by 13.
        return Math.Abs(firstNumber.Position.Row - secondNumber.Position.Row) == 1
            ? Neighbors(firstNumber, secondNumber, direction, sum)
            : WalkDown(numbers, firstNumber, secondNumber, BoardLayout.GetColumnsCount(numbers), direction, sum);
    }
}

/*
 * Supplies the same-row case of NumbersPairFinder, whose Find looks up both cells first.
 */
namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Judges two cells of one row.</summary>
public sealed class HorizontalNumbersPairFinder : NumbersPairFinder
{
    protected override FindNumbersPairResult PerformFind(
        List<GameBoardNumber> numbers,
        GameBoardNumber firstNumber,
        GameBoardNumber secondNumber,
        int sum)
    {
        const PairDirectionVariant direction = PairDirectionVariant.Horizontally;
        // Cells of a row are adjacent in the list, so step 1 meets each column between: from 2 to
        // 5 it checks 3 and 4.
        return Math.Abs(firstNumber.Position.Column - secondNumber.Position.Column) == 1
            ? Neighbors(firstNumber, secondNumber, direction, sum)
            : WalkDown(numbers, firstNumber, secondNumber, step: 1, direction, sum);
    }
}

/*
 * Turns away pairs in one row or on one diagonal with an empty result, then judges the rest by
 * distance: close cells go to Neighbors, the others to WalkDown, which gets a step of one list
 * entry.
 */
namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Judges two cells that share no line: they see each other in reading order, across the row ends.</summary>
public sealed class OneByOneNumbersPairFinder : NumbersPairFinder
{
    protected override FindNumbersPairResult PerformFind(
        List<GameBoardNumber> numbers,
        GameBoardNumber firstNumber,
        GameBoardNumber secondNumber,
        int sum)
    {
        const PairDirectionVariant direction = PairDirectionVariant.OneByOne;
        var first = firstNumber.Position;
        var second = secondNumber.Position;
        var rows = Math.Abs(first.Row - second.Row);
        // Equal row and column offsets mean a diagonal: (2,3) and (4,5) differ by 2 and 2. Cells
        // (0,8) and (1,0) differ by 1 and 8, so they go on.
        if (rows == 0 || rows == Math.Abs(first.Column - second.Column))
            return FindNumbersPairResult.Empty(firstNumber, secondNumber);

        return GameBoardPosition.Distance(first, second) < 2
            ? Neighbors(firstNumber, secondNumber, direction, sum)
            : WalkDown(numbers, firstNumber, secondNumber, step: 1, direction, sum);
    }
}

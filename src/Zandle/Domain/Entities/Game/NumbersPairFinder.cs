namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>What the four finders share: looking up the cells and collecting what stands between them.</summary>
public abstract class NumbersPairFinder : INumbersPairFinder
{
    public virtual FindNumbersPairResult Find(
        List<GameBoardNumber> numbers,
        GameBoardPosition firstNumberPosition,
        GameBoardPosition secondNumberPosition,
        int sum)
    {
        var first = FindNumber(numbers, firstNumberPosition);
        var second = FindNumber(numbers, secondNumberPosition);
        if (first is null || second is null)
        {
            throw new InvalidOperationException(
                $"GameBoard.FindNumbersPairWithSum: requested numbers are null - firstNumber {first}; secondNumber {second}");
        }

        return PerformFind(numbers, first, second, sum);
    }

    protected abstract FindNumbersPairResult PerformFind(
        List<GameBoardNumber> numbers,
        GameBoardNumber firstNumber,
        GameBoardNumber secondNumber,
        int sum);

    protected static FindNumbersPairResult Neighbors(GameBoardNumber first, GameBoardNumber second, PairDirectionVariant direction, int sum) =>
        new(Pair.Create(first, second), [], direction, pairNeighbors: true, success: true, sum);

    /// <summary>Walks the list from one cell to the other in even steps; every live cell met is in the way.</summary>
    protected static FindNumbersPairResult Walk(
        List<GameBoardNumber> numbers,
        GameBoardNumber first,
        GameBoardNumber second,
        int step,
        PairDirectionVariant direction,
        int sum)
    {
        var from = BoardLayout.IndexOf(numbers, first.Position);
        var to = BoardLayout.IndexOf(numbers, second.Position);
        List<GameBoardNumber> obstructing = [];
        for (var index = from + step; index != to; index += step)
        {
            if (!numbers[index].IsDead)
                obstructing.Add(numbers[index]);
        }

        return new(Pair.Create(first, second), obstructing, direction, pairNeighbors: false, obstructing.Count == 0, sum);
    }

    /// <summary>The same walk from the earlier cell to the later one, so that what is in the way comes in reading order.</summary>
    protected static FindNumbersPairResult WalkDown(
        List<GameBoardNumber> numbers,
        GameBoardNumber first,
        GameBoardNumber second,
        int step,
        PairDirectionVariant direction,
        int sum)
    {
        if (first.CompareTo(second) <= 0)
            return Walk(numbers, first, second, step, direction, sum);

        var result = Walk(numbers, first, second, -step, direction, sum);
        result.ObstructingNumbers.Reverse();
        return result;
    }

    private static GameBoardNumber? FindNumber(List<GameBoardNumber> numbers, GameBoardPosition position) =>
        BoardLayout.IndexOf(numbers, position) is >= 0 and var index ? numbers[index] : null;
}

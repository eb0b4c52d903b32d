namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>The verdict on two cells. Two verdicts are equal when they concern the same cells, whichever came first.</summary>
public sealed class FindNumbersPairResult(
    Pair<GameBoardNumber> numbers,
    List<GameBoardNumber> obstructingNumbers,
    PairDirectionVariant pairDirection,
    bool pairNeighbors,
    bool success,
    int sum) : IEquatable<FindNumbersPairResult>
{
    private const int MissingId = -1;

    private readonly (int Smaller, int Larger) _hashId = Identify(numbers);

    /// <summary>The two cells as given, the board's own.</summary>
    public Pair<GameBoardNumber> Numbers { get; } = numbers;

    /// <summary>The live cells that stand between the two.</summary>
    public List<GameBoardNumber> ObstructingNumbers { get; } = obstructingNumbers;

    public PairDirectionVariant PairDirection { get; } = pairDirection;

    public bool PairNeighbors { get; } = pairNeighbors;

    /// <summary>The two cells may be cleared together.</summary>
    public bool Success { get; } = success;

    /// <summary>The pair sum that was asked for.</summary>
    public int Sum { get; } = sum;

    public static FindNumbersPairResult Empty(GameBoardNumber? first, GameBoardNumber? second) =>
        new(Pair.Create(first, second), [], PairDirectionVariant.None, false, false, 0);

    public bool Equals(FindNumbersPairResult? other) => other is not null && _hashId == other._hashId;

    public override bool Equals(object? obj) => Equals(obj as FindNumbersPairResult);

    public override int GetHashCode() => _hashId.GetHashCode();

    private static (int Smaller, int Larger) Identify(Pair<GameBoardNumber> numbers)
    {
        var first = numbers.First?.Id ?? MissingId;
        var second = numbers.Second?.Id ?? MissingId;
        return (Math.Min(first, second), Math.Max(first, second));
    }
}

namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Finds cells by their place in a list that is laid out without gaps in reading order.</summary>
internal static class BoardLayout
{
    /// <summary>The board's width, read off its last cell. A single row is as wide as it is long.</summary>
    public static int GetColumnsCount(List<GameBoardNumber> numbers)
    {
        var last = numbers[^1].Position;
        return last.Row == 0 ? numbers.Count : (numbers.Count - 1 - last.Column) / last.Row;
    }

    /// <summary>The list index of the cell at a place, or -1.</summary>
    public static int IndexOf(List<GameBoardNumber> numbers, GameBoardPosition position)
    {
        if (numbers.Count == 0)
            return -1;

        var index = ((long)position.Row * GetColumnsCount(numbers)) + position.Column;
        return index >= 0 && index < numbers.Count && numbers[(int)index].Position.Equals(position) ? (int)index : -1;
    }
}

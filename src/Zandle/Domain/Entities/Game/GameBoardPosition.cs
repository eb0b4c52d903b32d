namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>A place on the board; places are ordered the way one reads, row by row.</summary>
public sealed class GameBoardPosition(int row, int column) : IComparable, IEquatable<GameBoardPosition>
{
    public int Row { get; set; } = row;

    public int Column { get; set; } = column;

    /// <summary>The straight-line distance between two places, without its fraction.</summary>
    public static int Distance(GameBoardPosition a, GameBoardPosition b)
    {
        double rows = a.Row - b.Row;
        double columns = a.Column - b.Column;
        return (int)Math.Sqrt((rows * rows) + (columns * columns));
    }

    public int CompareTo(object? obj)
    {
        if (obj is not GameBoardPosition other)
            return -1;

        return Row == other.Row ? Column.CompareTo(other.Column) : Row.CompareTo(other.Row);
    }

    /// <summary>Whether this place lies between the two in reading order, both included.</summary>
    public bool IsBetween(GameBoardPosition a, GameBoardPosition b)
    {
        var (low, high) = a.CompareTo(b) <= 0 ? (a, b) : (b, a);
        return low.CompareTo(this) <= 0 && CompareTo(high) <= 0;
    }

    public bool Equals(GameBoardPosition? other) => other is not null && Row == other.Row && Column == other.Column;

    public override bool Equals(object? obj) => Equals(obj as GameBoardPosition);

    public override int GetHashCode() => HashCode.Combine(Row, Column);

    public override string ToString() => $"[{Row};{Column}]";
}

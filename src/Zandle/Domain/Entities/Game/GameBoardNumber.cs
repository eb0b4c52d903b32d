using System.Globalization;

namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>One cell of the board. Two cells are the same when their ids are, whatever they hold.</summary>
public sealed class GameBoardNumber(int id, int row, int column, int number, bool dead) : IComparable, IEquatable<GameBoardNumber>, ICloneable
{
    public int Id { get; } = id;

    public GameBoardPosition Position { get; } = new(row, column);

    /// <summary>The digit.</summary>
    public int Number { get; private set; } = number;

    /// <summary>The digit has been cleared; the cell keeps its place until its whole row goes.</summary>
    public bool IsDead { get; set; } = dead;

    public GameBoardNumber Clone() => new(Id, Position.Row, Position.Column, Number, IsDead);

    public int CompareTo(object? obj) => obj is GameBoardNumber other ? Position.CompareTo(other.Position) : -1;

    public void SetNumber(int number) => Number = number;

    public void SetPosition(int row, int column)
    {
        Position.Row = row;
        Position.Column = column;
    }

    public bool Equals(GameBoardNumber? other) => other is not null && Id == other.Id;

    public override bool Equals(object? obj) => Equals(obj as GameBoardNumber);

    public override int GetHashCode() => Id.GetHashCode();

    public override string ToString() => string.Format(
        CultureInfo.InvariantCulture,
        "Number {0} at position [{1};{2}] is dead {3}",
        Number,
        Position.Row,
        Position.Column,
        IsDead);

    object ICloneable.Clone() => Clone();
}

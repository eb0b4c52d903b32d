namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>A tile. Its two numbers, in their order, say which of the 28 it is, wherever it lies.</summary>
public class Dice(int sideA, int sideB) : IComparable<Dice>, ICloneable
{
    /// <summary>No tile.</summary>
    public static Dice None => new(-1, -1);

    public int SideA { get; } = sideA;

    public int SideB { get; } = sideB;

    public bool IsNone => SideA < 0 || SideB < 0;

    public int SideSum => SideA + SideB;

    public bool IsDouble => SideA == SideB;

    public bool HasSide(int side) => side == SideA || side == SideB;

    /// <summary>Whether the tile has these numbers in this order.</summary>
    public bool HasSides(int a, int b) => SideA == a && SideB == b;

    public bool HasCommonSide(Dice other) => other.HasSide(SideA) || other.HasSide(SideB);

    /// <summary>The number that both tiles have, or -1.</summary>
    public int GetCommonSide(Dice other) => !HasCommonSide(other) ? -1 : other.HasSide(SideA) ? SideA : SideB;

    /// <summary>The number that stays free when the tiles touch, or -1 when they can't.</summary>
    public int GetOppositeSide(Dice other) => !HasCommonSide(other) ? -1 : other.HasSide(SideA) ? SideB : SideA;

    /// <summary>Every double ranks above all others; among equals the sum decides.</summary>
    public virtual int CompareTo(Dice? other)
    {
        ArgumentNullException.ThrowIfNull(other);
        return IsDouble != other.IsDouble ? (IsDouble ? 1 : -1) : SideSum.CompareTo(other.SideSum);
    }

    public virtual object Clone() => new Dice(SideA, SideB);

    /// <summary>A tile on the board equals the same tile in a hand.</summary>
    public override bool Equals(object? obj) => obj is Dice other && HasSides(other.SideA, other.SideB);

    public override int GetHashCode() => unchecked(SideA * -1521134295 + SideB - 1953023303);

    public override string ToString() => $"Dice({SideA}; {SideB})";
}

/*
 * Tests whether places lie within an inclusive range; the overloads all end in the single-value
 * check.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>Places from one to another, both included.</summary>
public sealed record PositionRange(int Start, int End)
{
    public bool InRange(int value) => Start <= value && value <= End;

    /// <summary>
    /// Both ends must fit: 1 to 3 holds 2 to 3 but not 2 to 4.
    /// </summary>
    public bool InRange(int start, int end) => InRange(start) && InRange(end);

    public bool InRange(PositionRange other) => InRange(other.Start, other.End);
}

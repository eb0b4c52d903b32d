/*
 * Holds two values, compares them both for equality, but sorts by just one of them, chosen by
 * AComparable. Equal order therefore does not mean equal pairs: (1, "a") and (1, "b") compare as 0
 * by the first value, yet Equals returns false.
 */
namespace Pellux.Utils;

/// <summary>Two values that are ordered by one of them.</summary>
public class Pair<T, B> : IComparable
{
    /// <summary>
    /// AComparable stays false here, so such a pair sorts by its second value, while the other
    /// constructor sorts by the first unless told otherwise.
    /// </summary>
    public Pair()
    {
    }

    public Pair(T a, B b, bool compareByA = true) => (ValueA, ValueB, AComparable) = (a, b, compareByA);

    public T? ValueA { get; set; }

    public B? ValueB { get; set; }

    /// <summary>Orders by the first value when true, else by the second.</summary>
    public bool AComparable { get; set; }

    public override bool Equals(object? other) =>
        other is Pair<T, B> pair
        && EqualityComparer<T>.Default.Equals(ValueA, pair.ValueA)
        && EqualityComparer<B>.Default.Equals(ValueB, pair.ValueB);

    /// <summary>
    /// Built from the same two values as Equals, with null counting as 0 and overflow wrapping
    /// around. Both values can be set later, so a pair must not change while it is a key in a hash
    /// table.
    /// </summary>
    public override int GetHashCode() =>
        unchecked((ValueA?.GetHashCode() ?? 0) * -1521134295 + (ValueB?.GetHashCode() ?? 0) + 547981025);

    public int CompareTo(object? other)
    {
        ArgumentNullException.ThrowIfNull(other);
        if (other is not Pair<T, B> pair)
            return other.GetHashCode().CompareTo(GetHashCode());

        // The flag of the pair that is asked decides; the other pair's flag is not looked at.
        return AComparable ? Compare(ValueA, pair.ValueA) : Compare(ValueB, pair.ValueB);
    }

    private static int Compare<V>(V? mine, V? others) => mine is IComparable<V>
        ? Comparer<V>.Default.Compare(mine, others)
        : (mine?.GetHashCode() ?? 0).CompareTo(others?.GetHashCode() ?? 0);
}

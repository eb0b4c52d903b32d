/*
 * Defines which value types are stored and how they compare. Normalize and NormalizeMap call each
 * other to convert nested input on the way in, and To converts a single value on the way out.
 * Compare ranks by Kind first and looks at the contents only within one kind, descending into
 * lists and maps. It expects normalized values: an int, for one, would be ranked among the maps.
 */
using System.Collections;

namespace Kestrova.Platform.Cloud;

/// <summary>Brings values into the types that the service stores and back, and orders them.</summary>
public static class CloudValues
{
    /// <summary>
    /// The order of the cases matters: texts and maps are enumerable too, so they must be caught
    /// before the list case. A time of unspecified kind is taken as UTC with its clock reading
    /// unchanged. Types without a case, such as decimal or ulong, are refused, also deep inside a
    /// list.
    /// </summary>
    public static object? Normalize(object? value) => value switch
    {
        null or bool or long or double or string or ServerTime => value,
        int or short or sbyte or byte or ushort or uint => Convert.ToInt64(value, null),
        float number => (double)number,
        DateTime time => time.Kind == DateTimeKind.Local ? time.ToUniversalTime() : DateTime.SpecifyKind(time, DateTimeKind.Utc),
        DateTimeOffset time => time.UtcDateTime,
        IReadOnlyDictionary<string, object?> map => NormalizeMap(map),
        IEnumerable list => list.Cast<object?>().Select(Normalize).ToList(),
        _ => throw new CloudException(CloudErrorCode.InvalidArgument, $"Values of type {value.GetType()} can not be stored"),
    };

    public static CloudFields NormalizeMap(IReadOnlyDictionary<string, object?> map)
    {
        // Builds a new map, and nested maps and lists are rebuilt likewise, so later changes to
        // the caller's containers do not reach the result.
        var result = new CloudFields();
        foreach (var (key, value) in map)
            result[key] = Normalize(value);
        return result;
    }

    /// <summary>Reads a stored value as another type; numbers only fit where they keep their size.</summary>
    public static T To<T>(object? value)
    {
        // A value that already is a T comes back as the same instance, without a copy. Checked
        // casts throw OverflowException beyond the range, as 3000000000 does for an int, while a
        // fraction is cut off: 2.9 becomes 2.
        object? converted = value switch
        {
            T same => same,
            long or double when typeof(T) == typeof(int) => value is long whole ? checked((int)whole) : checked((int)(double)value),
            double number when typeof(T) == typeof(long) => checked((long)number),
            long number when typeof(T) == typeof(double) => (double)number,
            CloudFields map => new Dictionary<string, object?>(map),
            List<object?> list when typeof(T).IsAssignableFrom(typeof(List<Dictionary<string, object?>>)) =>
                list.ConvertAll(To<Dictionary<string, object?>>),
            _ => null,
        };
        // Null ends here as well, since it matches no type, not even a nullable one.
        return converted is T result
            ? result
            : throw new InvalidCastException($"A value of type {value?.GetType().Name ?? "null"} is no {typeof(T).Name}");
    }

    /// <summary>Orders values of one kind by size and different kinds by kind.</summary>
    public static int Compare(object? left, object? right)
    {
        var kinds = Kind(left).CompareTo(Kind(right));
        if (kinds != 0)
            return kinds;
        // Two longs are compared exactly. A long beside a double goes through double, so beyond
        // 2^53 neighbours can come out equal. The last case covers null against null.
        return (left, right) switch
        {
            (bool a, bool b) => a.CompareTo(b),
            (long a, long b) => a.CompareTo(b),
            (long or double, long or double) => Convert.ToDouble(left, null).CompareTo(Convert.ToDouble(right, null)),
            (DateTime a, DateTime b) => a.CompareTo(b),
            (string a, string b) => string.CompareOrdinal(a, b),
            (List<object?> a, List<object?> b) => CompareLists(a, b),
            (CloudFields a, CloudFields b) => CompareLists(Flatten(a), Flatten(b)),
            _ => 0,
        };
    }

    /// <summary>Whether two values are of the same kind, so that one can be smaller than the other.</summary>
    public static bool AreComparable(object? left, object? right) => Kind(left) == Kind(right);

    /// <summary>
    /// These numbers are the sort order between kinds: 5 comes before "a" because 2 is less than 4.
    /// Longs and doubles share a rank so that they compare by size.
    /// </summary>
    private static int Kind(object? value) => value switch
    {
        null => 0,
        bool => 1,
        long or double => 2,
        DateTime => 3,
        string => 4,
        List<object?> => 5,
        _ => 6,
    };

    private static int CompareLists(List<object?> left, List<object?> right)
    {
        // The first difference decides; without one the shorter list comes first, as [1, 2] before
        // [1, 2, 0].
        for (var i = 0; i < Math.Min(left.Count, right.Count); i++)
        {
            var order = Compare(left[i], right[i]);
            if (order != 0)
                return order;
        }

        return left.Count.CompareTo(right.Count);
    }

    /// <summary>
    /// Sorting by key makes insertion order irrelevant: {b: 2, a: 1} becomes ["a", 1, "b", 2].
    /// </summary>
    private static List<object?> Flatten(CloudFields map) =>
        [.. map.OrderBy(field => field.Key, StringComparer.Ordinal).SelectMany(field => new[] { field.Key, field.Value })];
}

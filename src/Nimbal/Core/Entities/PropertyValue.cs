/*
 * Wraps a statistic's value together with its kind, so that values of one kind can be ordered. The
 * constructors all end in the one that takes both, which rounds fractions through ProcessValue;
 * the others first derive the missing half with GetEmptyValue or GetValueType. Whether type and
 * value fit each other is not checked, so a caller must pass, for example, a long for Long.
 */
using System.Numerics;

namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A typed statistic value; doubles keep at most five decimals.</summary>
public readonly record struct PropertyValue : IComparable<PropertyValue>
{
    public const int MaxNumberOfSymbolsAfterComma = 5;
    public const int EmptyInteger = 0;
    public const long EmptyLong = 0;
    public const double EmptyDouble = 0.0;

    public PropertyValue(GamePropertyType type, object value)
    {
        if (value is null)
            throw new ArgumentNullException("Value can not be null!");

        Type = type;
        Value = ProcessValue(value);
    }

    /// <summary>The value that means that nothing was recorded yet.</summary>
    public PropertyValue(GamePropertyType type)
        : this(type, GetEmptyValue(type))
    {
    }

    /// <summary>
    /// An argument typed as GamePropertyType picks the constructor above instead and gives that
    /// kind's empty value.
    /// </summary>
    public PropertyValue(object value)
        : this(GetValueType(value), value)
    {
    }

    public GamePropertyType Type { get; }

    public object Value { get; }

    /// <summary>True only of a value that no constructor made.</summary>
    public bool IsNull => Value is null;

    /// <summary>
    /// Throws for different types, and for a default value, whose Value is null. Strings compare by
    /// the current culture.
    /// </summary>
    public int CompareTo(PropertyValue other)
    {
        if (Type != other.Type)
            throw new InvalidOperationException(
                $"Cannot compare two values with different types this.{Type} != other.{other.Type}");

        ArgumentNullException.ThrowIfNull(Value);
        ArgumentNullException.ThrowIfNull(other.Value);
        return Comparer<object>.Default.Compare(Value, other.Value);
    }

    public override string ToString() => $"'{Type}', '{Value}'";

    /// <summary>
    /// A float is widened to double, so Value never holds a float; 1.234567 is kept as 1.23457.
    /// </summary>
    private static object ProcessValue(object value) => value switch
    {
        float number => Math.Round((double)number, MaxNumberOfSymbolsAfterComma),
        double number => Math.Round(number, MaxNumberOfSymbolsAfterComma),
        _ => value,
    };

    /// <summary>
    /// Each arm is boxed as its own type: the empty Long is a long 0, which does not equal a boxed
    /// int 0.
    /// </summary>
    private static object GetEmptyValue(GamePropertyType type) => type switch
    {
        GamePropertyType.Integer => EmptyInteger,
        GamePropertyType.Long => EmptyLong,
        GamePropertyType.BigInteger => BigInteger.Zero,
        GamePropertyType.Double => EmptyDouble,
        GamePropertyType.String => string.Empty,
        _ => throw new NotImplementedException($"{type} is not supported!"),
    };

    private static GamePropertyType GetValueType(object value) => value switch
    {
        BigInteger => GamePropertyType.BigInteger,
        int => GamePropertyType.Integer,
        long => GamePropertyType.Long,
        float or double => GamePropertyType.Double,
        string => GamePropertyType.String,
        null => throw new ArgumentNullException(nameof(value)),
        _ => throw new NotImplementedException($"{value.GetType().Name} is not supported!"),
    };
}

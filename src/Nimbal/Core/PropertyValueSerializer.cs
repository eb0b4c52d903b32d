using System.Globalization;
using System.Numerics;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core;

/// <summary>The conversions that both stores share: a value is written as the kind that its type names.</summary>
public abstract class PropertyValueSerializer<TResult> : IPropertyValueSerializer<TResult>
{
    /// <summary>As wide as every stored number, so that the order of the texts is the order of the numbers.</summary>
    protected const string NumericValueSerializationTemplate = "00000000000000000000000000000000000000000000000000000000";

    public abstract TResult Serialize(PropertyValue value);

    protected static int GetIntegerValue(PropertyValue value) => value.Value switch
    {
        int number => number,
        long number => unchecked((int)number),
        double number => (int)number,
        var other => int.TryParse(GetText(other), CultureInfo.InvariantCulture, out var number) ? number : 0,
    };

    protected static long GetLongValue(PropertyValue value) => value.Value switch
    {
        int number => number,
        long number => number,
        double number => (long)number,
        var other => long.TryParse(GetText(other), CultureInfo.InvariantCulture, out var number) ? number : 0,
    };

    protected static double GetDoubleValue(PropertyValue value) => value.Value switch
    {
        int number => number,
        long number => number,
        double number => number,
        var other => float.TryParse(GetText(other), CultureInfo.InvariantCulture, out var number) ? number : 0,
    };

    protected static BigInteger GetBigIntegerValue(PropertyValue value) => value.Value switch
    {
        BigInteger number => number,
        int number => number,
        long number => number,
        double number => new BigInteger(number),
        var other => BigInteger.TryParse(GetText(other), CultureInfo.InvariantCulture, out var number) ? number : 0,
    };

    protected static string GetStringValue(PropertyValue value) => GetText(value.Value);

    /// <summary>Pads with zeros behind the sign, so that a negative number reads back as itself.</summary>
    protected static string SerializeNumericValue(string text)
    {
        var sign = text.StartsWith('-') ? "-" : string.Empty;
        var padding = NumericValueSerializationTemplate.Length - text.Length;
        ArgumentOutOfRangeException.ThrowIfNegative(padding, nameof(text));
        return string.Concat(sign, NumericValueSerializationTemplate.AsSpan(0, padding), text.AsSpan(sign.Length));
    }

    private static string GetText(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? string.Empty;
}

using System.Numerics;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core;

/// <summary>Applies a game's value to a stored one.</summary>
public static class PropertyValueEditor
{
    public static PropertyValue Update(PropertyValue value, PropertyValue delta, GamePropertyUpdateMethod method) =>
        method switch
        {
            GamePropertyUpdateMethod.Sum => Sum(value, delta),
            GamePropertyUpdateMethod.Min => Min(value, delta),
            GamePropertyUpdateMethod.Max => Max(value, delta),
            GamePropertyUpdateMethod.Last => delta,
            _ => throw new NotImplementedException($"{method} is not supported!"),
        };

    public static PropertyValue Sum(PropertyValue a, PropertyValue b) => new(CheckType(a, b), (a.Value, b.Value) switch
    {
        (int x, int y) => unchecked(x + y),
        (long x, long y) => unchecked(x + y),
        (BigInteger x, BigInteger y) => x + y,
        (double x, double y) => x + y,
        _ => throw NotSupported(a),
    });

    public static PropertyValue Subtract(PropertyValue a, PropertyValue b) => new(CheckType(a, b), (a.Value, b.Value) switch
    {
        (int x, int y) => unchecked(x - y),
        (long x, long y) => unchecked(x - y),
        (BigInteger x, BigInteger y) => x - y,
        (double x, double y) => x - y,
        _ => throw NotSupported(a),
    });

    /// <summary>The smaller value; an empty one counts as not recorded yet and loses.</summary>
    public static PropertyValue Min(PropertyValue a, PropertyValue b)
    {
        var empty = new PropertyValue(CheckType(a, b));
        return a != empty && (b == empty || a.CompareTo(b) < 0) ? a : b;
    }

    public static PropertyValue Max(PropertyValue a, PropertyValue b)
    {
        CheckType(a, b);
        return a.CompareTo(b) > 0 ? a : b;
    }

    public static float Div(PropertyValue a, PropertyValue b)
    {
        CheckType(a, b);
        return (a.Value, b.Value) switch
        {
            (int x, int y) => (float)x / y,
            (long x, long y) => (float)x / y,
            (BigInteger x, BigInteger y) => (float)(x / y),
            (double x, double y) => (float)(x / y),
            _ => throw NotSupported(a),
        };
    }

    private static GamePropertyType CheckType(PropertyValue a, PropertyValue b) =>
        a.Type == b.Type ? a.Type : throw new InvalidOperationException($"Type mismatch '{a}' != '{b}'");

    private static NotImplementedException NotSupported(PropertyValue value) => new($"{value.Type} type is not supported");
}

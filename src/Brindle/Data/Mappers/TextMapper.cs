namespace Kestrova.Common.Data.Mappers;

/// <summary>Reads the values of an enumeration from the texts that stand for them on the way.</summary>
/// <param name="fallback">What every other text stands for.</param>
public sealed class TextMapper<T>(T fallback, params (string Text, T Value)[] names) where T : struct, Enum
{
    public T Map(string? text)
    {
        foreach (var (name, value) in names)
        {
            if (name == text)
                return value;
        }

        return fallback;
    }

    /// <summary>The way back.</summary>
    public QueryMapper<T> Reversed() => new(names);
}

namespace Kestrova.Common.Data.Mappers;

/// <summary>Writes the values of an enumeration as the texts that stand for them on the way.</summary>
public sealed class QueryMapper<T>((string Text, T Value)[] names) where T : struct, Enum
{
    /// <summary>None for a value that never travels.</summary>
    public string? Map(T value)
    {
        foreach (var (name, named) in names)
        {
            if (EqualityComparer<T>.Default.Equals(named, value))
                return name;
        }

        return null;
    }
}

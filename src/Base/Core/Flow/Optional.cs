namespace Kestrova.Core.Flow;

/// <summary>Tells whether a value is there, and makes optionals.</summary>
public class Optional
{
    protected Optional(bool hasValue) => HasValue = hasValue;

    public bool HasValue { get; set; }

    public static Optional Empty() => new(false);

    public static Optional<T> Empty<T>() => new(default!, false);

    /// <summary>Holds the value whatever it is, null included.</summary>
    public static Optional<T> Of<T>(T value) => new(value, true);

    /// <summary>Holds the value unless it is null.</summary>
    public static Optional<T> OfNullable<T>(T? value) => value is null ? Empty<T>() : Of(value);
}

/// <summary>A value that may be missing, for sources that have to say so.</summary>
public class Optional<T> : Optional
{
    private readonly T _value;

    internal Optional(T value, bool hasValue) : base(hasValue) => _value = value;

    /// <summary>The value, or the type's default when there is none.</summary>
    public T Get() => _value;
}

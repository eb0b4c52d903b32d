namespace Kestrova.Zandle.Domain.Entities;

/// <summary>At most two entries, such as the player's selection.</summary>
public abstract class Pair
{
    public abstract bool IsFull { get; }

    public abstract bool IsEmpty { get; }

    /// <summary>Pushes both entries, so two equal ones cancel each other out.</summary>
    public static Pair<T> Create<T>(T? a, T? b) => new(a, b);

    /// <summary>A new pair that shares the entries of the given one.</summary>
    public static Pair<T> Clone<T>(Pair<T> pair)
    {
        var clone = new Pair<T>();
        if (pair.First is { } first)
            clone.Push(first);
        if (pair.Second is { } second)
            clone.Push(second);
        return clone;
    }
}

/// <summary>A pair in which pushing a held entry again takes it out, and a third entry pushes out the oldest.</summary>
public sealed class Pair<T> : Pair
{
    private readonly List<T?> _data = new(2);

    public Pair()
    {
    }

    public Pair(T? a, T? b)
    {
        Push(a);
        Push(b);
    }

    public delegate V Mapper<V>(T value);

    public T? First => _data.Count > 0 ? _data[0] : default;

    public T? Second => _data.Count > 1 ? _data[1] : default;

    public override bool IsFull => _data.Count == 2;

    public override bool IsEmpty => _data.Count == 0;

    public void Push(T? item)
    {
        if (_data.RemoveAll(held => AreEqual(held, item)) > 0)
            return;

        if (IsFull)
            _data.RemoveAt(0);
        _data.Add(item);
    }

    public void Push(params T[] items)
    {
        foreach (var item in items)
            Push(item);
    }

    public void Clear() => _data.Clear();

    public bool Contains(T? item) => _data.Exists(held => AreEqual(held, item));

    public List<V> ConvertAll<V>(Mapper<V> mapper) => _data.ConvertAll(item => mapper(item!));

    private static bool AreEqual(T? held, T? item) => held is not null && item is not null && held.Equals(item);
}

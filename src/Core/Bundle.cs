namespace Kestrova.Core;

/// <summary>The arguments handed to a scene when it opens, by name.</summary>
public class Bundle
{
    private readonly Dictionary<string, object?> _data = [];

    public Bundle()
    {
    }

    public Bundle(IReadOnlyDictionary<string, object?>? data)
    {
        if (data is not null)
            Set(data);
    }

    public void Set(string key, object? value) => _data[key] = value;

    public void Set(IReadOnlyDictionary<string, object?> args)
    {
        foreach (var (key, value) in args)
            Set(key, value);
    }

    /// <summary>The value under the key, or the default when there is none. A value of another type is an error, not a default.</summary>
    public T Get<T>(string key, T defaultValue) => _data.TryGetValue(key, out var value) ? (T)value! : defaultValue;

    public void Remove(string key) => _data.Remove(key);

    public void Clear() => _data.Clear();

    /// <summary>The live dictionary, not a copy.</summary>
    public Dictionary<string, object?> GetRawData() => _data;
}

using System.Text.Json.Serialization;

namespace Kestrova.Platform.Cloud;

/// <summary>
/// A map of field values in the few types that the service stores: nothing, truth values, 64-bit integers, doubles,
/// texts, UTC times, lists and further maps. Never changed once it is in a document.
/// </summary>
[JsonConverter(typeof(CloudFieldsConverter))]
public sealed class CloudFields : Dictionary<string, object?>
{
    public CloudFields()
        : base(StringComparer.Ordinal)
    {
    }

    public CloudFields(IReadOnlyDictionary<string, object?> fields)
        : base(fields, StringComparer.Ordinal)
    {
    }

    /// <summary>Finds a value by its dotted path.</summary>
    public bool TryFind(string path, out object? value)
    {
        value = this;
        foreach (var key in path.Split('.'))
        {
            if (value is not CloudFields map || !map.TryGetValue(key, out value))
                return false;
        }

        return true;
    }

    /// <summary>These fields with the others laid over them.</summary>
    public CloudFields MergedWith(CloudFields changes)
    {
        var result = new CloudFields(this);
        foreach (var (key, value) in changes)
        {
            result[key] = value is CloudFields { Count: > 0 } map && TryGetValue(key, out var old) && old is CloudFields oldMap
                ? oldMap.MergedWith(map)
                : value;
        }

        return result;
    }

    /// <summary>The same fields with the given value wherever the server's time belongs.</summary>
    public CloudFields WithServerTime(DateTime? time)
    {
        var result = new CloudFields();
        foreach (var (key, value) in this)
            result[key] = Stamp(value, time);
        return result;
    }

    private static object? Stamp(object? value, DateTime? time) => value switch
    {
        ServerTime => time,
        CloudFields map => map.WithServerTime(time),
        List<object?> list => list.ConvertAll(each => Stamp(each, time)),
        _ => value,
    };
}

/*
 * Turns field maps into JSON and back so that each value returns with the type it had. Write walks
 * the tree through WriteMap and WriteValue, which call each other for nested maps; Read parses the
 * whole value first and rebuilds it through ReadMap and ReadValue. Both directions share the
 * marker keys and the escaping of "$", so a change to one side needs its match on the other.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrova.Platform.Cloud;

/// <summary>Writes field values as JSON that keeps their types: what JSON has no word for becomes a map with one "$" key.</summary>
public sealed class CloudFieldsConverter : JsonConverter<CloudFields>
{
    private const string Time = "$time";
    private const string Number = "$number";

    public override CloudFields Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        using var document = JsonDocument.ParseValue(ref reader);
        return ReadMap(document.RootElement);
    }

    public override void Write(Utf8JsonWriter writer, CloudFields value, JsonSerializerOptions options) => WriteMap(writer, value);

    private static CloudFields ReadMap(JsonElement element)
    {
        var map = new CloudFields();
        // Undoes the escape of WriteMap: "$$time" becomes the plain key "$time". A repeated name
        // keeps its last value.
        foreach (var property in element.EnumerateObject())
            map[property.Name.StartsWith("$$", StringComparison.Ordinal) ? property.Name[1..] : property.Name] = ReadValue(property.Value);
        return map;
    }

    /// <summary>
    /// The markers are tried before the plain map, which works because WriteMap leaves no ordinary
    /// key with a single "$". A bare number must be a 64-bit integer, and GetInt64 throws on a
    /// fraction such as 1.5, since doubles arrive under their marker.
    /// </summary>
    private static object? ReadValue(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Null => null,
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        JsonValueKind.Number => element.GetInt64(),
        JsonValueKind.String => element.GetString(),
        JsonValueKind.Array => element.EnumerateArray().Select(ReadValue).ToList(),
        _ when element.TryGetProperty(Time, out var time) => time.ValueKind == JsonValueKind.Null
            ? ServerTime.Value
            : new DateTime(time.GetInt64(), DateTimeKind.Utc),
        _ when element.TryGetProperty(Number, out var number) => double.Parse(number.GetString()!, CultureInfo.InvariantCulture),
        _ => ReadMap(element),
    };

    private static void WriteMap(Utf8JsonWriter writer, CloudFields map)
    {
        writer.WriteStartObject();
        foreach (var (key, value) in map)
        {
            // A key "$time" is written as "$$time", or its map would be read back as a time.
            writer.WritePropertyName(key.StartsWith('$') ? "$" + key : key);
            WriteValue(writer, value);
        }

        writer.WriteEndObject();
    }

    private static void WriteValue(Utf8JsonWriter writer, object? value)
    {
        switch (value)
        {
            case null:
                writer.WriteNullValue();
                break;
            case bool truth:
                writer.WriteBooleanValue(truth);
                break;
            case long number:
                writer.WriteNumberValue(number);
                break;
            case string text:
                writer.WriteStringValue(text);
                break;
            case double number:
                writer.WriteStartObject();
                // The text keeps 1.0 a double: it is written as {"$number":"1"}, where a bare 1
                // would come back as a long. It also carries NaN and the infinities, which JSON
                // numbers can not.
                writer.WriteString(Number, number.ToString("R", CultureInfo.InvariantCulture));
                writer.WriteEndObject();
                break;
            case DateTime time:
                writer.WriteStartObject();
                // Ticks hold no time zone and are read back as UTC, so the time has to be UTC
                // already.
                writer.WriteNumber(Time, time.Ticks);
                writer.WriteEndObject();
                break;
            case ServerTime:
                writer.WriteStartObject();
                writer.WriteNull(Time);
                writer.WriteEndObject();
                break;
            case List<object?> list:
                writer.WriteStartArray();
                list.ForEach(each => WriteValue(writer, each));
                writer.WriteEndArray();
                break;
            default:
                // Other types, even an int, fail at this cast; CloudValues.Normalize brings them
                // into the stored types beforehand.
                WriteMap(writer, (CloudFields)value);
                break;
        }
    }
}

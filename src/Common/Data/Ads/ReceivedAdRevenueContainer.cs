/*
 * Turns the ad earnings per currency into JSON text and back, with a source-generated serializer
 * context that covers both types. Parse returns the bare list, while ToJson writes the container
 * around it, so a list must be put into Data before it can be stored again.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Ads;

/// <summary>The earnings as they are stored.</summary>
public sealed class ReceivedAdRevenueContainer
{
    [JsonPropertyName("_data")]
    public List<SerializableReceivedAdRevenue>? Data { get; set; }

    /// <summary>
    /// Empty text, a JSON null and a missing list all give a new empty list, but malformed text
    /// lets the JsonException through to the caller.
    /// </summary>
    public static List<SerializableReceivedAdRevenue> Parse(string json) =>
        json.Length == 0 ? [] : JsonSerializer.Deserialize(json, ReceivedAdRevenueJson.Default.ReceivedAdRevenueContainer)?.Data ?? [];

    public string ToJson() => JsonSerializer.Serialize(this, ReceivedAdRevenueJson.Default.ReceivedAdRevenueContainer);
}

/// <summary>What the ads have earned in one currency, as it is stored.</summary>
public sealed class SerializableReceivedAdRevenue
{
    [JsonPropertyName("_currency")]
    public string Currency { get; init; } = string.Empty;

    [JsonPropertyName("_revenue")]
    public double Revenue { get; set; }
}

[JsonSerializable(typeof(ReceivedAdRevenueContainer))]
internal sealed partial class ReceivedAdRevenueJson : JsonSerializerContext;

using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrova.Zandle.Data.HolidayEvents;

/// <summary>The seasons' dates as the cloud sends them.</summary>
public sealed record SerializableHolidayEventsSettings(
    [property: JsonPropertyName("data")] List<SerializableHolidayEventSettings>? Data)
{
    /// <summary>Reads the seasons in their order; an empty text holds none.</summary>
    public static List<SerializableHolidayEventSettings> Parse(string json) =>
        json.Length == 0 ? [] : JsonSerializer.Deserialize(json, HolidayEventsJson.Default.SerializableHolidayEventsSettings)?.Data ?? [];
}

/// <summary>One season's dates as the cloud sends them, in Unix seconds.</summary>
public sealed record SerializableHolidayEventSettings(
    [property: JsonPropertyName("holiday_event_id")] string? HolidayEventId,
    [property: JsonPropertyName("start_date")] long StartDate,
    [property: JsonPropertyName("end_date")] long EndDate,
    [property: JsonPropertyName("enabled")] bool Enabled);

/// <summary>When the gifts were taken.</summary>
public sealed record SerializableHolidayEventsSave([property: JsonPropertyName("_events")] List<SerializableHolidayEvent>? Events);

/// <summary>When one season's gift was last taken: the local clock, as if it showed UTC.</summary>
public sealed record SerializableHolidayEvent(
    [property: JsonPropertyName("_holidayEventId")] int HolidayEventId,
    [property: JsonPropertyName("_lastClaimRewardsTime")] long LastClaimRewardsTime);

[JsonSerializable(typeof(SerializableHolidayEventsSettings))]
[JsonSerializable(typeof(SerializableHolidayEventsSave))]
internal sealed partial class HolidayEventsJson : JsonSerializerContext;

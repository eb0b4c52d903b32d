using System.Text.Json;

namespace Kestrova.Common.Data.Saves;

/// <summary>The base of plain records whose public fields are stored as JSON.</summary>
public abstract class JsonObject
{
    private static readonly JsonSerializerOptions s_options = new() { IncludeFields = true };

    public static T? FromJson<T>(string json) => JsonSerializer.Deserialize<T>(json, s_options);

    public string ToJson() => JsonSerializer.Serialize(this, GetType(), s_options);
}

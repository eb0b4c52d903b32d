using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Facebook;

/// <summary>An event as the conversions endpoint reads it. The names of the members are its own.</summary>
public sealed class ConversionEvent(string eventName, long eventTime, ConversionEventAppData appData, ConversionEventUserData userData)
{
    public string EventName { get; } = eventName;

    /// <summary>Unix seconds.</summary>
    public long EventTime { get; } = eventTime;

    public string ActionSource => "app";

    public ConversionEventAppData AppData { get; } = appData;

    public ConversionEventUserData UserData { get; } = userData;

    public Dictionary<string, object>? CustomData { get; init; }

    /// <summary>Limited data use; country and state 0 leave it to the network where the player is.</summary>
    public List<string> DataProcessingOptions { get; } = ["LDU"];

    public int DataProcessingOptionsCountry => 0;

    public int DataProcessingOptionsState => 0;
}

/// <summary>What the endpoint wants to know about the application and the device.</summary>
public sealed record ConversionEventAppData(string AdvertiserTrackingEnabled, string ApplicationTrackingEnabled, List<string> Extinfo);

/// <summary>Who made the event.</summary>
public sealed record ConversionEventUserData(List<string> ExternalId, string Madid);

/// <summary>What is posted. No record, for its text form would show the token.</summary>
public sealed class ConversionRequestBody(List<ConversionEvent> data, string? accessToken)
{
    public List<ConversionEvent> Data { get; } = data;

    /// <summary>Left out where the body is only shown.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public string? AccessToken { get; } = accessToken;
}

[JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.SnakeCaseLower)]
[JsonSerializable(typeof(ConversionRequestBody))]
[JsonSerializable(typeof(bool))]
[JsonSerializable(typeof(int))]
[JsonSerializable(typeof(long))]
[JsonSerializable(typeof(float))]
[JsonSerializable(typeof(double))]
[JsonSerializable(typeof(string))]
internal sealed partial class ConversionsJson : JsonSerializerContext;

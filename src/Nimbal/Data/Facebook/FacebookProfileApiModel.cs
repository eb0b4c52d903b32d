/*
 * Holds the raw JSON fields of a profile as nullable internal properties and offers them to
 * callers as texts that are not null.
 */
using System.Text.Json.Serialization;

namespace Kestrova.Nimbal.Data.Facebook;

/// <summary>A profile as the graph request returns it. Whatever is missing reads as an empty text.</summary>
public sealed class FacebookProfileApiModel
{
    /// <summary>
    /// JsonInclude is needed because the serializer skips properties that are not public.
    /// </summary>
    [JsonInclude, JsonPropertyName("id")]
    internal string? IdField { get; init; }

    [JsonInclude, JsonPropertyName("name")]
    internal string? NameField { get; init; }

    [JsonInclude, JsonPropertyName("picture")]
    internal Picture? PictureField { get; init; }

    [JsonIgnore]
    public static FacebookProfileApiModel None { get; } = new() { IsNone = true };

    /// <summary>
    /// True only for None, since the setter is private and nothing else here sets it.
    /// </summary>
    [JsonIgnore]
    public bool IsNone { get; private init; }

    [JsonIgnore]
    public string Id => IdField ?? string.Empty;

    [JsonIgnore]
    public string Name => NameField ?? string.Empty;

    /// <summary>
    /// The reply nests the address as picture, data, url; if any of these steps is missing, the
    /// result is empty.
    /// </summary>
    [JsonIgnore]
    public string Avatar => PictureField?.Data?.Url ?? string.Empty;

    internal sealed record Picture([property: JsonPropertyName("data")] PictureData? Data);

    internal sealed record PictureData([property: JsonPropertyName("url")] string? Url);
}

[JsonSerializable(typeof(FacebookProfileApiModel))]
internal sealed partial class FacebookJson : JsonSerializerContext;

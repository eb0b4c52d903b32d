using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>What a place, or a range of places, wins.</summary>
public sealed record AwardData
{
    /// <summary>One place such as 3, or a range such as 4,10.</summary>
    [JsonPropertyName("place")]
    public string? PlaceText { get; init; }

    public IReadOnlyList<ContentObjectData>? Content { get; init; }

    [JsonIgnore]
    public PlaceData Place => new(PlaceText);

    public bool IsValid => Content is not null;

    public bool HasContent => Content is not null;
}

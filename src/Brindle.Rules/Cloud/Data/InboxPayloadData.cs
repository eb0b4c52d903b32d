using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>What a message says, and what comes with it.</summary>
public sealed record InboxPayloadData
{
    public string? Title { get; init; }

    public string? Message { get; init; }

    /// <summary>One place such as 3, or a range such as 4,10.</summary>
    [JsonPropertyName("place")]
    public string? PlaceText { get; init; }

    [JsonPropertyName("award")]
    public IReadOnlyList<ContentObjectData>? Awards { get; init; }

    [JsonIgnore]
    public PlaceData Place => new(PlaceText);

    [MemberNotNullWhen(true, nameof(Awards))]
    public bool HasAwards => Awards is { Count: > 0 };

    public bool IsValid => !string.IsNullOrEmpty(Title) && !string.IsNullOrEmpty(Message);
}

using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A league by name.</summary>
public sealed record LeaguePreviewData
{
    [JsonPropertyName("id")]
    public string? OwnId { get; init; }

    public string? LeagueId { get; init; }

    public string? LeagueName { get; init; }

    public int Index { get; init; }

    /// <summary>The league's id, which some senders give as the record's own.</summary>
    [JsonIgnore]
    public string Id => LeagueId ?? OwnId ?? "";

    public bool IsValid => Id.Length > 0;
}

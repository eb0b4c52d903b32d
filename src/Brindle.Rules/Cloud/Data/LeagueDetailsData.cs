/*
 * Describes one league season with its schedule, group size and awards, and is embedded in both
 * LeagueResultData and LeagueScoreData. It has no validity test of its own, so those two only
 * check it for null.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A season of a league.</summary>
public sealed record LeagueDetailsData
{
    [JsonPropertyName("scheduledStopAt")]
    public long StopAt { get; init; }

    public string? State { get; init; }

    public long CreatedAt { get; init; }

    public IReadOnlyList<AwardData>? Awards { get; init; }

    public string? Name { get; init; }

    public int Index { get; init; }

    public long StartedAt { get; init; }

    public int Season { get; init; }

    public int GroupSize { get; init; }

    public int Duration { get; init; }

    /// <summary>
    /// False for an empty list too, so true guarantees a first award.
    /// </summary>
    [MemberNotNullWhen(true, nameof(Awards))]
    public bool HasAwards => Awards is { Count: > 0 };
}

/*
 * Describes one grouped tournament, with its awards and the player's own position and score.
 * Validity rests on the id alone, so the name, class and awards may still be null in a valid
 * record.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A tournament whose players are ranked in groups, and where the player stands in it.</summary>
public sealed record GroupedLeaderboardData
{
    [AllowNull]
    public string Id { get; init => field = value ?? ""; } = "";

    public string? Name { get; init; }

    /// <summary>One of <see cref="Constants.TournamentClass"/>.</summary>
    public string? TourneyClass { get; init; }

    public string? TargetEntity { get; init; }

    public int Duration { get; init; }

    [JsonPropertyName("playerParticipating")]
    public bool IsPlayerParticipating { get; init; }

    public IReadOnlyList<AwardData>? Awards { get; init; }

    public long LastUpdate { get; init; }

    public long StartedAt { get; init; }

    public long FinishedAt { get; init; }

    public int Position { get; init; }

    public int Score { get; init; }

    public int GroupSize { get; init; }

    public bool IsValid => Id.Length > 0;

    /// <summary>
    /// True for an empty list as well, unlike LeagueDetailsData.HasAwards, so check the count
    /// before taking the first award.
    /// </summary>
    public bool HasAwards => Awards is not null;
}

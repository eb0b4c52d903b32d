/*
 * Wraps a group's ranked players, read from "playerScores"; an empty list is valid, a missing one
 * is not.
 */
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>The ranking of a tournament's group.</summary>
public sealed record GroupedLeaderboardResultData
{
    [JsonPropertyName("playerScores")]
    public IReadOnlyList<GroupedLeaderboardPlayerData>? Players { get; init; }

    public bool IsValid => Players is not null;
}

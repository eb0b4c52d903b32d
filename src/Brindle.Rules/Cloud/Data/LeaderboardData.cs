/*
 * Wraps the top and nearby player lists, read together from "top"; without that object it is
 * invalid.
 */
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>The leaderboard of all players.</summary>
public sealed record LeaderboardData
{
    [JsonPropertyName("top")]
    public BestPlayersData? BestPlayers { get; init; }

    public bool IsValid => BestPlayers is not null;
}

using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>The head of a leaderboard, and the players around the one who asks.</summary>
public sealed record BestPlayersData
{
    [JsonPropertyName("first")]
    public IReadOnlyList<LeaderboardPlayerData>? Top { get; init; }

    [JsonPropertyName("rest")]
    public IReadOnlyList<LeaderboardPlayerData>? Nearby { get; init; }

    public bool HasTop => Top is not null;

    public bool HasNearby => Nearby is not null;
}

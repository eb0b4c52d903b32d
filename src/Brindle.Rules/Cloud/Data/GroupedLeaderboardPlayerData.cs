/*
 * Holds one row of a tournament group's ranking, as listed in
 * GroupedLeaderboardResultData.Players.
 */
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A player in a tournament's group.</summary>
public sealed record GroupedLeaderboardPlayerData
{
    public string? DisplayName { get; init; }

    public string? UserId { get; init; }

    public string? PlayerId { get; init; }

    [JsonPropertyName("avatarUrl")]
    public string? Avatar { get; init; }

    public string? Location { get; init; }

    public int Score { get; init; }

    public int Position { get; init; }

    public long CreatedAt { get; init; }

    public string? GroupId { get; init; }

    /// <summary>
    /// Both ids are needed: a row with a UserId but an empty PlayerId is invalid, while a missing
    /// name or avatar does not matter.
    /// </summary>
    public bool IsValid => !string.IsNullOrEmpty(UserId) && !string.IsNullOrEmpty(PlayerId);
}

/*
 * Holds the player's league standing: score, group, season details and profile preview. IsValid
 * combines the two ids with both Has tests, so once it is true Player and LeagueDetails can be
 * used without null checks.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>Where a player stands in the current season of the leagues.</summary>
public sealed record LeagueScoreData
{
    [AllowNull]
    public string UserId { get; init => field = value ?? ""; } = "";

    public int Season { get; init; }

    [AllowNull]
    public string LeagueId { get; init => field = value ?? ""; } = "";

    [JsonPropertyName("amount")]
    public int Score { get; init; }

    public string? GroupId { get; init; }

    [AllowNull]
    public string State { get; init => field = value ?? ""; } = "";

    public PlayerPreviewData? Player { get; init; }

    [JsonPropertyName("league")]
    public LeagueDetailsData? LeagueDetails { get; init; }

    [MemberNotNullWhen(true, nameof(Player))]
    public bool HasPlayer => Player is { IsValid: true };

    [MemberNotNullWhen(true, nameof(LeagueDetails))]
    public bool HasLeagueDetails => LeagueDetails is not null;

    /// <summary>
    /// The dot is part of the match and case counts: "involved.x" gives true, while "involved" or
    /// an empty state gives false.
    /// </summary>
    public bool IsPlayerParticipating => State.Contains("involved.", StringComparison.Ordinal);

    [MemberNotNullWhen(true, nameof(Player), nameof(LeagueDetails))]
    public bool IsValid => UserId.Length > 0 && LeagueId.Length > 0 && HasLeagueDetails && HasPlayer;
}

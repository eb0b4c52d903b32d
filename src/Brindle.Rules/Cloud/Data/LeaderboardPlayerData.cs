/*
 * Joins a position and score to the player's profile preview.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A player on the leaderboard of all.</summary>
public sealed record LeaderboardPlayerData
{
    public int Position { get; init; }

    public int Score { get; init; }

    public string? UserId { get; init; }

    public PlayerPreviewData? Player { get; init; }

    /// <summary>
    /// The preview must itself be valid, not just present; once this is true, Player needs no null
    /// check.
    /// </summary>
    [MemberNotNullWhen(true, nameof(Player))]
    public bool IsValid => !string.IsNullOrEmpty(UserId) && Player is { IsValid: true };
}

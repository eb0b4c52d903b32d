/*
 * Holds one row of a league group's ranking, as listed in LeagueResultData.Results, with the zone
 * its place falls in.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A player in a league's group.</summary>
public sealed record LeaguePlayerResultData
{
    public int Position { get; init; }

    public int Score { get; init; }

    public string? UserId { get; init; }

    public PlayerPreviewData? Player { get; init; }

    /// <summary>One of <see cref="Constants.LeagueZoneId"/>.</summary>
    public string? Zone { get; init; }

    /// <summary>
    /// Zone is not checked, so a valid row may still have none.
    /// </summary>
    [MemberNotNullWhen(true, nameof(Player))]
    public bool IsValid => !string.IsNullOrEmpty(UserId) && Player is { IsValid: true };
}

/*
 * Holds a player's profile as read from JSON; both ids must be non-empty for it to be valid, and
 * the league is optional.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A player's profile.</summary>
public sealed record PlayerData
{
    [AllowNull]
    public string UserId { get; init => field = value ?? ""; } = "";

    [AllowNull]
    public string PlayerId { get; init => field = value ?? ""; } = "";

    public string? UserCountry { get; init; }

    public string? Locations { get; init; }

    public string? DisplayName { get; init; }

    public string? Avatar { get; init; }

    public long CreatedAt { get; init; }

    public long UpdatedAt { get; init; }

    public PlayerLeagueData? League { get; init; }

    /// <summary>
    /// A league that is present but fails its own validity test counts as none.
    /// </summary>
    [MemberNotNullWhen(true, nameof(League))]
    public bool HasLeague => League is { IsValid: true };

    public bool IsValid => UserId.Length > 0 && PlayerId.Length > 0;
}

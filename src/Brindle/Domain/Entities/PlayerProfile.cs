/*
 * Extends Player with its dates and league, which may be null.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>A player with his league.</summary>
public sealed class PlayerProfile(
    string id, string userId, string nickname, string avatarUrl, string country, bool isMe, DateTime createdAt, DateTime updatedAt, BaseLeagueInfo? league)
    : Player(id, userId, nickname, avatarUrl, country, isMe)
{
    public DateTime CreatedAt { get; } = createdAt;

    public DateTime UpdatedAt { get; } = updatedAt;

    public BaseLeagueInfo? League { get; } = league;

    /// <summary>
    /// Makes a new object on each read, so recognise it by IsNone and not by reference. Its two
    /// dates differ, so HasCustomChanges is true for it; test IsNone first.
    /// </summary>
    public static PlayerProfile None => new("", "", "", "", "", false, DateTime.MinValue, DateTime.MaxValue, BaseLeagueInfo.None) { IsNone = true };

    public bool IsNone { get; set; }

    public bool HasLeagueInfo => League is not null;

    /// <summary>Whether the profile was edited after it was made.</summary>
    public bool HasCustomChanges => CreatedAt != UpdatedAt;
}

/*
 * Adds score, position and zone to a Player, with None standing in for a missing row.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>A player in the table of his league.</summary>
public sealed class LeaguePlayer(
    string id, string userId, string nickname, string avatarUrl, string country, bool isMe, int score, int position, LeagueZone zone)
    : Player(id, userId, nickname, avatarUrl, country, isMe)
{
    public int Score { get; } = score;

    public int Position { get; } = position;

    public LeagueZone Zone { get; } = zone;

    /// <summary>Always the same object.</summary>
    public static LeaguePlayer None { get; } = new("", "", "", "", "", true, 0, 0, LeagueZone.None) { IsNone = true };

    /// <summary>
    /// Tells None from a real row. None is shared, so setting this on it would show wherever it is
    /// held.
    /// </summary>
    public bool IsNone { get; set; }
}

/*
 * Adds a score and a place, both fixed at construction, to the identity that the base Player
 * receives.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>A player in a ranking.</summary>
public sealed class TournamentPlayer(
    string id, string userId, string nickname, string avatarUrl, string country, bool isMe, int score, int position)
    : Player(id, userId, nickname, avatarUrl, country, isMe)
{
    public int Score { get; } = score;

    public int Position { get; } = position;
}

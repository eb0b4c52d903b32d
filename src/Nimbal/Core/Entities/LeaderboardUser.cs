/*
 * Places a user in a ranking; rows are equal when their User is, even with another score or
 * position.
 */
namespace Kestrova.Nimbal.Core.Entities;

/// <summary>One row of a leaderboard.</summary>
public readonly record struct LeaderboardUser(User User, GamePropertyValue Score, int Position)
{
    public bool Equals(LeaderboardUser other) => User == other.User;

    public override int GetHashCode() => User.GetHashCode();
}

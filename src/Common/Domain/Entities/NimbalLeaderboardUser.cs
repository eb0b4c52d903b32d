namespace Kestrova.Common.Domain.Entities;

/// <summary>One row of a leaderboard.</summary>
/// <param name="Position">The place, from 1.</param>
public sealed record NimbalLeaderboardUser<TUser, TScore>(TUser User, TScore Score, int Position);

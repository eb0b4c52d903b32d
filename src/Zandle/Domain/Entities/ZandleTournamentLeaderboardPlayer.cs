namespace Kestrova.Zandle.Domain.Entities;

/// <summary>One row of a season's leaderboard.</summary>
/// <param name="Position">The place, from 1.</param>
public sealed record ZandleTournamentLeaderboardPlayer(ZandleTournamentPlayer Player, int Score, int Position);

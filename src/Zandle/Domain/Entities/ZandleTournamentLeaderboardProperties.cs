namespace Kestrova.Zandle.Domain.Entities;

/// <summary>Names one leaderboard of one season.</summary>
public sealed record ZandleTournamentLeaderboardProperties(
    string TournamentId, string SeasonId, string GameId, ZandleTournamentLeaderboardId LeaderboardId);

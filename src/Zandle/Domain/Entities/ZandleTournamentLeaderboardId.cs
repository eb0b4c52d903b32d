namespace Kestrova.Zandle.Domain.Entities;

/// <summary>What a tournament's leaderboard ranks by.</summary>
public enum ZandleTournamentLeaderboardId
{
    TotalScore = 0,
    BestScore = 1,
}

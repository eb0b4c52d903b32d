/*
 * Carries the totals of games, rounds, score and time for one statistics type, unchangeable once
 * built.
 */
namespace Kestrova.Common.Domain.Entities.Brindle;

/// <summary>What a player has achieved in the games of one type.</summary>
public sealed class GameStatistics(
    GameStatisticsType statisticsType, int gamesPlayed, int gamesWon, int gamesLost, int roundsPlayed, int roundsWon, int roundsLost, int totalScore,
    TimeSpan timeInGame)
{
    public GameStatisticsType StatisticsType { get; } = statisticsType;

    /// <summary>
    /// Stored as given, not computed from wins and losses. Seven int arguments follow each other in
    /// the constructor, so their order matters.
    /// </summary>
    public int GamesPlayed { get; } = gamesPlayed;

    public int GamesWon { get; } = gamesWon;

    public int GamesLost { get; } = gamesLost;

    public int RoundsPlayed { get; } = roundsPlayed;

    public int RoundsWon { get; } = roundsWon;

    public int RoundsLost { get; } = roundsLost;

    public int TotalScore { get; } = totalScore;

    public TimeSpan TimeInGame { get; } = timeInGame;
}

/*
 * Groups one game's counters into an immutable value; changed totals need a new record.
 */
namespace Kestrova.Zandle.Domain.Entities;

/// <summary>A player's totals of one game.</summary>
public sealed record ZandleGameStatistics(
    int TotalGames,
    int TotalScore,
    int MaxScore,
    int GameStage,
    int TotalStages,
    int MaxStage,
    int TotalRemovedRows,
    double TotalGameTime,
    int TotalRemovedNumbers,
    int TotalAddNumbersHints,
    int TotalLightbulbHints)
{
    /// <summary>
    /// Builds a new instance on each read, yet they compare equal by value.
    /// </summary>
    public static ZandleGameStatistics Empty => new(0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0);
}

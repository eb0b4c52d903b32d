/*
 * Holds a game's totals as an immutable value, so that two moments can be compared.
 * GameSave.GetProgress builds one from a save, Since takes the difference, and ToStatistics turns
 * either a total or a difference into a report.
 */
namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>How far a game has come.</summary>
public sealed record GameProgress(
    int Score,
    int Stage,
    int RemovedRows,
    int RemovedNumbers,
    int UsedAddNumbersHints,
    int UsedLightbulbHints,
    double Time)
{
    /// <summary>What came on top since then: nothing where an undo went back behind it.</summary>
    public GameProgress Since(GameProgress earlier) => new(
        Math.Max(0, Score - earlier.Score),
        Math.Max(0, Stage - earlier.Stage),
        Math.Max(0, RemovedRows - earlier.RemovedRows),
        Math.Max(0, RemovedNumbers - earlier.RemovedNumbers),
        Math.Max(0, UsedAddNumbersHints - earlier.UsedAddNumbersHints),
        Math.Max(0, UsedLightbulbHints - earlier.UsedLightbulbHints),
        Math.Max(0, Time - earlier.Time));

    /// <summary>
    /// The maxima come from the caller because a difference has lost them: Since on scores 120 and
    /// 100 keeps only 20.
    /// </summary>
    public GameStatistics ToStatistics(int maxScore, int maxStage, bool gameOver) => new(
        Score,
        maxScore,
        Stage,
        maxStage,
        RemovedRows,
        RemovedNumbers,
        UsedAddNumbersHints,
        UsedLightbulbHints,
        Time,
        gameOver);
}

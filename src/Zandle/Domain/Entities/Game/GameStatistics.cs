namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>What a game, or the stretch of it since the last report, adds to the player's statistics.</summary>
public sealed record GameStatistics(
    int GameScore,
    int MaxScore,
    int GameStage,
    int MaxStage,
    int RemovedRows,
    int RemovedNumbers,
    int UsedAddNumbersHints,
    int UsedLightbulbHints,
    double GameTime,
    bool GameOver);

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A player's totals of the classic game.</summary>
public sealed record UserStatisticsViewModel(
    TimeSpan TotalGameTime,
    int TotalScore,
    int MaxScore,
    int TotalStages,
    int MaxStage,
    int TotalRemovedRows,
    int TotalRemovedNumbers,
    int TotalAddNumbersHints,
    int TotalLightbulbHints);

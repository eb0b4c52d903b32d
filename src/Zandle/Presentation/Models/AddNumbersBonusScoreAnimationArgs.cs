namespace Kestrova.Zandle.Presentation.Models;

/// <summary>The bonus at a stage's end: points for each add-numbers that is left, on top of the score before it.</summary>
public sealed record AddNumbersBonusScoreAnimationArgs(int AddHintCount, int ScoreForRemainingAddHint, int InitialScore);

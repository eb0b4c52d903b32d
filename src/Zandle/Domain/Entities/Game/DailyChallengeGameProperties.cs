namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Marks a game as the daily challenge of a day, with the score that completes it.</summary>
public sealed class DailyChallengeGameProperties(DateTime day, int targetScore)
{
    public static DailyChallengeGameProperties None => new(DateTime.MinValue, 0) { IsNone = true };

    public DateTime Day { get; } = day;

    public int TargetScore { get; } = targetScore;

    public bool IsNone { get; private init; }
}

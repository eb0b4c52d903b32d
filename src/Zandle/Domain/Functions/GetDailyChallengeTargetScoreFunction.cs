/*
 * Derives the target from the day's place in its month alone, so a date gives the same score each
 * time.
 */
namespace Kestrova.Zandle.Domain.Functions;

/// <summary>The target swings between 400 and 550, twice up and down over a month.</summary>
public sealed class GetDailyChallengeTargetScoreFunction : IGetDailyChallengeTargetScoreFunction
{
    private const float Lowest = 400;
    private const float Highest = 700;
    private const int Step = 10;

    public int Execute(DateTime day)
    {
        var partOfMonth = (float)day.Day / DateTime.DaysInMonth(day.Year, day.Month);
        var swing = Math.Clamp((MathF.Sin(partOfMonth * MathF.Tau) + 1) * 0.5f, 0, 1);
        var rising = Lowest + ((Highest - Lowest) * swing);
        var falling = Highest - ((Highest - Lowest) * swing);
        // Day 10 of 30 has a swing of about 0.93: rising 680 and falling 420 blend to 437, cut to
        // 430.
        return (int)(rising + (swing * (falling - rising))) / Step * Step;
    }
}

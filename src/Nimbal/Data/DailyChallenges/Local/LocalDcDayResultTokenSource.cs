namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>What is signed of a day's result.</summary>
public readonly record struct LocalDcDayResultTokenSource(long DayTimestamp, int Progress)
{
    public override string ToString() => $"{DayTimestamp}-{Progress}";
}

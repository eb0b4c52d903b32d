namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>What is signed of a taken reward.</summary>
public readonly record struct LocalDcUserMonthRewardTokenSource(long MonthTimestamp)
{
    public override string ToString() => $"{MonthTimestamp}";
}

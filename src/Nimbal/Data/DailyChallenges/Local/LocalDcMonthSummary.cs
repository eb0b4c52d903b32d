namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>A month's result and, when it was taken, its reward.</summary>
public readonly record struct LocalDcMonthSummary(LocalDcMonthResult Result, LocalDcUserMonthReward? UserReward)
{
    /// <summary>Whether no row of the month was changed by hand.</summary>
    public bool IsAuthentic() => LocalDcMonthResultAuthenticator.IsAuthentic(Result)
        && (UserReward is not { } reward || LocalDcUserMonthRewardAuthenticator.IsAuthentic(reward));

    public bool Equals(LocalDcMonthSummary other) => Result == other.Result;

    public override int GetHashCode() => Result.GetHashCode();

    public override string ToString() => $"'{Result}', '{UserReward?.ToString() ?? "none"}'";
}

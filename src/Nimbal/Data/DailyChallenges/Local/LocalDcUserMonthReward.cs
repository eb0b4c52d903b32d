namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>A row of DAILY_CHALLENGES_USERS_MONTHS_REWARDS: its presence says that the month's reward was taken.</summary>
public readonly record struct LocalDcUserMonthReward(string UserId, long MonthTimestamp, string Token, bool IsDirty)
{
    /// <summary>A row signed for this device.</summary>
    public static LocalDcUserMonthReward Sign(string userId, long monthTimestamp, bool isDirty) =>
        new(userId, monthTimestamp, LocalDcUserMonthRewardAuthenticator.CreateToken(monthTimestamp), isDirty);

    public bool Equals(LocalDcUserMonthReward other) =>
        (UserId, MonthTimestamp) == (other.UserId, other.MonthTimestamp);

    public override int GetHashCode() => HashCode.Combine(UserId, MonthTimestamp);

    public override string ToString() => $"'{UserId}', '{MonthTimestamp}', '{Token}', '{IsDirty}'";
}

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>The months' rewards taken on this device.</summary>
public interface ILocalDcUsersMonthsRewardsRepository
{
    /// <summary>Stores the rows; each needs the result of its month.</summary>
    void AddOrUpdateLocalDcUsersMonthsRewards(IEnumerable<LocalDcUserMonthReward> rewards);

    void SetLocalDcUsersMonthsRewardsDirty(string userId, bool isDirty);

    IReadOnlyList<LocalDcUserMonthReward> GetLocalDcUsersMonthsRewards(string userId);

    IReadOnlyList<LocalDcUserMonthReward> GetDirtyLocalDcUsersMonthsRewards(string userId);
}

/*
 * Records which months' rewards a user has taken, one row for each user and month. Dirty rows can
 * be listed for a push here, while LocalDcMonthsSummariesRepository reads the same table joined to
 * the months' results and confirms what was pushed.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads and writes DAILY_CHALLENGES_USERS_MONTHS_REWARDS.</summary>
public sealed class LocalDcUsersMonthsRewardsRepository(
    IDatabase database, IMapper<ICursor, LocalDcUserMonthReward> localDcUserMonthRewardFromCursorMapper)
    : ILocalDcUsersMonthsRewardsRepository
{
    public void AddOrUpdateLocalDcUsersMonthsRewards(IEnumerable<LocalDcUserMonthReward> rewards) =>
        database.InTransaction(() =>
        {
            foreach (var (userId, monthTimestamp, token, isDirty) in rewards)
            {
                // Storing the same reward twice keeps one row and replaces only its token and
                // dirty flag, so repeating the call adds nothing.
                database.Store(
                    """
                    INSERT INTO DAILY_CHALLENGES_USERS_MONTHS_REWARDS(USER_ID, MONTH_TIMESTAMP, TOKEN, IS_DIRTY)
                    VALUES(?, ?, ?, ?)
                    ON CONFLICT(USER_ID, MONTH_TIMESTAMP) DO UPDATE SET
                        TOKEN = excluded.TOKEN, IS_DIRTY = excluded.IS_DIRTY;
                    """,
                    userId, monthTimestamp, token, isDirty);
            }
        });

    /// <summary>
    /// Changes existing rows only; a user without rewards gets no row from this.
    /// </summary>
    public void SetLocalDcUsersMonthsRewardsDirty(string userId, bool isDirty) => database.Store(
        "UPDATE DAILY_CHALLENGES_USERS_MONTHS_REWARDS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);

    /// <summary>
    /// No ORDER BY is given, so callers must not rely on the months' order.
    /// </summary>
    public IReadOnlyList<LocalDcUserMonthReward> GetLocalDcUsersMonthsRewards(string userId) =>
        database.Fetch("SELECT * FROM DAILY_CHALLENGES_USERS_MONTHS_REWARDS WHERE USER_ID = ?;", localDcUserMonthRewardFromCursorMapper, userId);

    public IReadOnlyList<LocalDcUserMonthReward> GetDirtyLocalDcUsersMonthsRewards(string userId) =>
        database.Fetch(
            "SELECT * FROM DAILY_CHALLENGES_USERS_MONTHS_REWARDS WHERE USER_ID = ? AND IS_DIRTY = 1;", localDcUserMonthRewardFromCursorMapper, userId);
}

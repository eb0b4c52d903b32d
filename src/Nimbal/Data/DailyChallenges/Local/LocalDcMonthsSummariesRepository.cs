/*
 * Reads each month's result together with its reward, so that both can be pushed as one summary. A
 * summary counts as dirty when either of its rows is. Confirming and flagging therefore update
 * both tables inside one transaction.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads month results joined with their reward rows.</summary>
public sealed class LocalDcMonthsSummariesRepository(
    IDatabase database, IMapper<ICursor, LocalDcMonthSummary> localDcMonthSummaryFromCursorMapper)
    : ILocalDcMonthsSummariesRepository
{
    /// <summary>
    /// The left join keeps months whose reward was not taken; REWARDS.ROWID is then null and
    /// becomes -1, which the mapper reads as no reward. The aliases keep the reward's TOKEN and
    /// IS_DIRTY apart from the result's columns of the same names.
    /// </summary>
    private const string SelectSummaries =
        """
        SELECT RESULTS.*, IFNULL(REWARDS.ROWID, -1) HAS_USER_REWARD,
            REWARDS.TOKEN USER_REWARD_TOKEN, REWARDS.IS_DIRTY IS_USER_REWARD_DIRTY
        FROM DAILY_CHALLENGES_MONTHS_RESULTS RESULTS
        LEFT JOIN DAILY_CHALLENGES_USERS_MONTHS_REWARDS REWARDS
            ON REWARDS.USER_ID = RESULTS.USER_ID AND REWARDS.MONTH_TIMESTAMP = RESULTS.MONTH_TIMESTAMP
        WHERE RESULTS.USER_ID = ?
        """;


    public LocalDcMonthSummary? GetLocalDcMonthSummary(string userId, long monthTimestamp) =>
        database.Fetch($"{SelectSummaries} AND RESULTS.MONTH_TIMESTAMP = ?;", localDcMonthSummaryFromCursorMapper, userId, monthTimestamp)
            is [var summary, ..]
            ? summary
            : null;

    public IReadOnlyList<LocalDcMonthSummary> GetLocalDcMonthsSummaries(string userId) =>
        database.Fetch($"{SelectSummaries} ORDER BY RESULTS.MONTH_TIMESTAMP ASC;", localDcMonthSummaryFromCursorMapper, userId);

    /// <summary>
    /// Without a reward row, REWARDS.IS_DIRTY is null and its comparison is not true, so the
    /// result's flag alone decides.
    /// </summary>
    public IReadOnlyList<LocalDcMonthSummary> GetDirtyLocalDcMonthsSummaries(string userId) => database.Fetch(
        $"{SelectSummaries} AND (RESULTS.IS_DIRTY = 1 OR REWARDS.IS_DIRTY = 1) ORDER BY RESULTS.MONTH_TIMESTAMP ASC;",
        localDcMonthSummaryFromCursorMapper, userId);

    public void ConfirmPushedLocalDcMonthsSummaries(IEnumerable<LocalDcMonthSummary> summaries) => database.InTransaction(() =>
    {
        foreach (var (result, reward) in summaries)
        {
            var (userId, month) = (result.DcMonthResult.UserId, result.DcMonthResult.MonthTimestamp);
            // A result stored under another token since the summary was read does not match, and
            // stays dirty.
            database.Store(
                "UPDATE DAILY_CHALLENGES_MONTHS_RESULTS SET IS_DIRTY = 0 WHERE USER_ID = ? AND MONTH_TIMESTAMP = ? AND TOKEN = ?;",
                userId, month, result.Token);
            // The summary was read without a reward, so one taken since then keeps its dirty flag.
            if (reward is not null)
            {
                database.Store(
                    "UPDATE DAILY_CHALLENGES_USERS_MONTHS_REWARDS SET IS_DIRTY = 0 WHERE USER_ID = ? AND MONTH_TIMESTAMP = ?;",
                    userId, month);
            }
        }
    });

    /// <summary>
    /// Both tables get the same flag, for the user's whole set of months.
    /// </summary>
    public void SetLocalDcMonthSummariesDirty(string userId, bool isDirty) => database.InTransaction(() =>
    {
        database.Store("UPDATE DAILY_CHALLENGES_MONTHS_RESULTS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);
        database.Store(
            "UPDATE DAILY_CHALLENGES_USERS_MONTHS_REWARDS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);
    });
}

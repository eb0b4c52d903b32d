/*
 * Keeps months' results in the local database, one row for each user and month. States are written
 * through the injected mapper as entry ids and read back by the cursor mapper, so the two mappings
 * must agree. This class sets and reads the dirty flag, while LocalDcMonthsSummariesRepository
 * clears it for pushed months together with the reward.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads and writes DAILY_CHALLENGES_MONTHS_RESULTS.</summary>
public sealed class LocalDcMonthsResultsRepository(
    IDatabase database,
    IMapper<ICursor, LocalDcMonthResult> localDcMonthResultFromCursorMapper,
    IMapper<DcMonthState, string> monthStateEntryIdFromDcMonthStateMapper)
    : ILocalDcMonthsResultsRepository
{
    /// <summary>
    /// The WHERE is left open so that callers can add conditions or an order; the user id binds
    /// first.
    /// </summary>
    private const string SelectResults = "SELECT * FROM DAILY_CHALLENGES_MONTHS_RESULTS WHERE USER_ID = ?";


    public void AddOrUpdateDcMonthResult(IEnumerable<LocalDcMonthResult> results) => database.InTransaction(() =>
    {
        foreach (var (result, token, isDirty) in results)
        {
            // A month already stored gets its new state, counts, token and dirty flag, but keeps
            // CREATED_AT. The update has no condition, so a completed month can be replaced by an
            // unfinished one if the caller passes it. Values bind by position and must follow the
            // column list, where the month id and state come before the timestamp.
            database.Store(
                """
                INSERT INTO DAILY_CHALLENGES_MONTHS_RESULTS(
                    USER_ID, DAILY_CHALLENGE_MONTH_ID, DAILY_CHALLENGE_MONTH_STATE_ID, MONTH_TIMESTAMP,
                    DAYS_TOTAL, DAYS_COMPLETED, DAYS_IN_PROGRESS, CREATED_AT, UPDATED_AT, TOKEN, IS_DIRTY)
                VALUES(?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)
                ON CONFLICT(USER_ID, MONTH_TIMESTAMP) DO UPDATE SET
                    DAILY_CHALLENGE_MONTH_ID = excluded.DAILY_CHALLENGE_MONTH_ID,
                    DAILY_CHALLENGE_MONTH_STATE_ID = excluded.DAILY_CHALLENGE_MONTH_STATE_ID,
                    DAYS_TOTAL = excluded.DAYS_TOTAL, DAYS_COMPLETED = excluded.DAYS_COMPLETED,
                    DAYS_IN_PROGRESS = excluded.DAYS_IN_PROGRESS, UPDATED_AT = excluded.UPDATED_AT,
                    TOKEN = excluded.TOKEN, IS_DIRTY = excluded.IS_DIRTY;
                """,
                result.UserId, result.MonthId, monthStateEntryIdFromDcMonthStateMapper.Map(result.State), result.MonthTimestamp,
                result.DaysTotal, result.DaysCompleted, result.DaysInProgress, result.CreatedAt, result.UpdatedAt,
                token, isDirty);
        }
    });

    /// <summary>
    /// Marks or clears the user's months at once, leaving tokens and UPDATED_AT as they are.
    /// </summary>
    public void SetLocalDcMonthsResultsDirty(string userId, bool isDirty) => database.Store(
        "UPDATE DAILY_CHALLENGES_MONTHS_RESULTS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);

    /// <summary>
    /// No stored month gives an empty list, which fails the pattern and returns null.
    /// </summary>
    public LocalDcMonthResult? GetLocalDcMonthResult(string userId, long monthTimestamp) =>
        database.Fetch($"{SelectResults} AND MONTH_TIMESTAMP = ?;", localDcMonthResultFromCursorMapper, userId, monthTimestamp)
            is [var result, ..]
            ? result
            : null;

    public IReadOnlyList<LocalDcMonthResult> GetLocalDcMonthsResults(string userId) =>
        database.Fetch($"{SelectResults} ORDER BY MONTH_TIMESTAMP ASC;", localDcMonthResultFromCursorMapper, userId);

    /// <summary>
    /// Oldest month first, like the full list.
    /// </summary>
    public IReadOnlyList<LocalDcMonthResult> GetDirtyLocalDcMonthsResults(string userId) =>
        database.Fetch($"{SelectResults} AND IS_DIRTY = 1 ORDER BY MONTH_TIMESTAMP ASC;", localDcMonthResultFromCursorMapper, userId);
}

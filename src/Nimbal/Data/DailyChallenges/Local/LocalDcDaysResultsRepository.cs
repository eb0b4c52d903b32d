/*
 * Keeps days' results in the local database, one row for each user and day. Reads join the saved
 * games to learn whether a day has one, and pass each row to the injected mapper. Rows stored with
 * the dirty flag are found by GetDirtyLocalDcDaysResults and, once pushed, cleared by
 * ConfirmPushedLocalDcDaysResults. Tokens are stored and compared here but not validated.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads and writes DAILY_CHALLENGES_DAYS_RESULTS.</summary>
public sealed class LocalDcDaysResultsRepository(
    IDatabase database, IMapper<ICursor, LocalDcDayResult> localDcDayResultFromCursorMapper)
    : ILocalDcDaysResultsRepository
{
    /// <summary>
    /// The left join keeps days without a saved game; their ROWID is null and becomes -1. Callers
    /// append their own WHERE with the RESULTS prefix, since both tables have columns such as
    /// IS_DIRTY.
    /// </summary>
    private const string SelectResults =
        """
        SELECT RESULTS.*, IFNULL(SAVES.ROWID, -1) HAS_GAME_SAVE
        FROM DAILY_CHALLENGES_DAYS_RESULTS RESULTS
        LEFT JOIN DAILY_CHALLENGES_GAMES_SAVES SAVES
            ON SAVES.DAILY_CHALLENGE_DAY_RESULT_USER_ID = RESULTS.USER_ID
            AND SAVES.DAILY_CHALLENGE_DAY_RESULT_DAY_TIMESTAMP = RESULTS.DAY_TIMESTAMP
        """;

    /// <summary>
    /// Reads the two column aliases of GetDcDaysProgress, so the names must match there.
    /// </summary>
    private static readonly Mapper<ICursor, DcDaysProgress> s_progressMapper =
        new(cursor => new(cursor.GetInt("DAYS_IN_PROGRESS"), cursor.GetInt("DAYS_COMPLETED")));


    public void AddOrUpdateLocalDcDaysResults(IEnumerable<LocalDcDayResult> results) => database.InTransaction(() =>
    {
        foreach (var (result, token, isDirty) in results)
        {
            // In the final WHERE, PROGRESS is the stored value, so a completed day is not
            // overwritten: stored 100 with incoming 40 changes nothing, while stored 40 with
            // incoming 100 is updated. CREATED_AT keeps its first value on conflict.
            database.Store(
                """
                INSERT INTO DAILY_CHALLENGES_DAYS_RESULTS(
                    USER_ID, DAY_TIMESTAMP, PROGRESS, CREATED_AT, UPDATED_AT, TOKEN, IS_DIRTY)
                VALUES(?, ?, ?, ?, ?, ?, ?)
                ON CONFLICT(USER_ID, DAY_TIMESTAMP) DO UPDATE SET
                    PROGRESS = excluded.PROGRESS, UPDATED_AT = excluded.UPDATED_AT,
                    TOKEN = excluded.TOKEN, IS_DIRTY = excluded.IS_DIRTY
                WHERE PROGRESS < 100;
                """,
                result.UserId, result.DayTimestamp, result.Progress, result.CreatedAt, result.UpdatedAt, token, isDirty);
        }
    });

    public void ConfirmPushedLocalDcDaysResults(IEnumerable<LocalDcDayResult> results) => database.InTransaction(() =>
    {
        foreach (var (result, token, _) in results)
        {
            // The token must still match the pushed one. If progress was stored anew under another
            // token meanwhile, no row matches and the day stays dirty for the next push.
            database.Store(
                "UPDATE DAILY_CHALLENGES_DAYS_RESULTS SET IS_DIRTY = 0 WHERE USER_ID = ? AND DAY_TIMESTAMP = ? AND TOKEN = ?;",
                result.UserId, result.DayTimestamp, token);
        }
    });

    public void SetLocalDcDayResultDirty(string userId, bool isDirty) => database.Store(
        "UPDATE DAILY_CHALLENGES_DAYS_RESULTS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);

    public IReadOnlyList<LocalDcDayResult> GetDirtyLocalDcDaysResults(string userId) =>
        database.Fetch($"{SelectResults} WHERE RESULTS.USER_ID = ? AND RESULTS.IS_DIRTY = 1;", localDcDayResultFromCursorMapper, userId);

    /// <summary>
    /// The range is half open: startDate is included and endDate is not, so adjoining ranges don't
    /// count a day twice.
    /// </summary>
    public IReadOnlyList<LocalDcDayResult> GetLocalDcDaysResults(string userId, long startDate, long endDate) =>
        database.Fetch(
            $"{SelectResults} WHERE RESULTS.USER_ID = ? AND RESULTS.DAY_TIMESTAMP >= ? AND RESULTS.DAY_TIMESTAMP < ?;",
            localDcDayResultFromCursorMapper, userId, startDate, endDate);

    public LocalDcDayResult? GetLocalDcDayResult(string userId, long dayTimestamp) =>
        database.Fetch(
            $"{SelectResults} WHERE RESULTS.USER_ID = ? AND RESULTS.DAY_TIMESTAMP = ?;", localDcDayResultFromCursorMapper, userId, dayTimestamp)
            is [var result, ..]
            ? result
            : null;

    /// <summary>
    /// An aggregate without GROUP BY yields one row even when no day matches, so index 0 exists and
    /// both counts are 0. Progress 0 counts as in progress; for 0, 40 and 100 the result is 2 in
    /// progress and 1 completed.
    /// </summary>
    public DcDaysProgress GetDcDaysProgress(string userId, long startDate, long endDate) => database.Fetch(
        """
        SELECT COUNT(CASE WHEN PROGRESS >= 0 AND PROGRESS < 100 THEN 1 END) DAYS_IN_PROGRESS,
            COUNT(CASE WHEN PROGRESS = 100 THEN 1 END) DAYS_COMPLETED
        FROM DAILY_CHALLENGES_DAYS_RESULTS
        WHERE USER_ID = ? AND DAY_TIMESTAMP >= ? AND DAY_TIMESTAMP < ?;
        """,
        s_progressMapper, userId, startDate, endDate)[0];
}

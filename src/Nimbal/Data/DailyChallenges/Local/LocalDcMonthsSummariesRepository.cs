using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads month results joined with their reward rows.</summary>
public sealed class LocalDcMonthsSummariesRepository(
    IDatabase database, IMapper<ICursor, LocalDcMonthSummary> localDcMonthSummaryFromCursorMapper)
    : ILocalDcMonthsSummariesRepository
{
    private const string SelectSummaries =
        """
        SELECT RESULTS.*, IFNULL(REWARDS.ROWID, -1) HAS_USER_REWARD,
            REWARDS.TOKEN USER_REWARD_TOKEN, REWARDS.IS_DIRTY IS_USER_REWARD_DIRTY
        FROM DAILY_CHALLENGES_MONTHS_RESULTS RESULTS
        LEFT JOIN DAILY_CHALLENGES_USERS_MONTHS_REWARDS REWARDS
            ON REWARDS.USER_ID = RESULTS.USER_ID AND REWARDS.MONTH_TIMESTAMP = RESULTS.MONTH_TIMESTAMP
        WHERE RESULTS.USER_ID = ?
        """;

    private readonly IDatabase _database = database;
    private readonly IMapper<ICursor, LocalDcMonthSummary> _mapper = localDcMonthSummaryFromCursorMapper;

    public LocalDcMonthSummary? GetLocalDcMonthSummary(string userId, long monthTimestamp) =>
        _database.Fetch($"{SelectSummaries} AND RESULTS.MONTH_TIMESTAMP = ?;", _mapper, userId, monthTimestamp)
            is [var summary, ..]
            ? summary
            : null;

    public IReadOnlyList<LocalDcMonthSummary> GetLocalDcMonthsSummaries(string userId) =>
        _database.Fetch($"{SelectSummaries} ORDER BY RESULTS.MONTH_TIMESTAMP ASC;", _mapper, userId);

    public IReadOnlyList<LocalDcMonthSummary> GetDirtyLocalDcMonthsSummaries(string userId) => _database.Fetch(
        $"{SelectSummaries} AND (RESULTS.IS_DIRTY = 1 OR REWARDS.IS_DIRTY = 1) ORDER BY RESULTS.MONTH_TIMESTAMP ASC;",
        _mapper, userId);

    public void ConfirmPushedLocalDcMonthsSummaries(IEnumerable<LocalDcMonthSummary> summaries) => _database.InTransaction(() =>
    {
        foreach (var (result, reward) in summaries)
        {
            var (userId, month) = (result.DcMonthResult.UserId, result.DcMonthResult.MonthTimestamp);
            _database.Store(
                "UPDATE DAILY_CHALLENGES_MONTHS_RESULTS SET IS_DIRTY = 0 WHERE USER_ID = ? AND MONTH_TIMESTAMP = ? AND TOKEN = ?;",
                userId, month, result.Token);
            if (reward is not null)
            {
                _database.Store(
                    "UPDATE DAILY_CHALLENGES_USERS_MONTHS_REWARDS SET IS_DIRTY = 0 WHERE USER_ID = ? AND MONTH_TIMESTAMP = ?;",
                    userId, month);
            }
        }
    });

    public void SetLocalDcMonthSummariesDirty(string userId, bool isDirty) => _database.InTransaction(() =>
    {
        _database.Store("UPDATE DAILY_CHALLENGES_MONTHS_RESULTS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);
        _database.Store(
            "UPDATE DAILY_CHALLENGES_USERS_MONTHS_REWARDS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);
    });
}

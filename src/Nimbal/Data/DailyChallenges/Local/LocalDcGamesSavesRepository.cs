/*
 * Keeps at most one saved game for each user and day in the local database. Saves stored as dirty
 * are fetched by GetDirtyLocalDcGamesSaves and cleared by ConfirmPushedLocalDcGamesSaves after a
 * push. Tokens are stored and compared but not validated here.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;

namespace Kestrova.Nimbal.Data.DailyChallenges.Local;

/// <summary>Reads and writes DAILY_CHALLENGES_GAMES_SAVES.</summary>
public sealed class LocalDcGamesSavesRepository(
    IDatabase database, IMapper<ICursor, LocalDcGameSave> localDcGameSaveFromCursorMapper)
    : ILocalDcGamesSavesRepository
{
    /// <summary>
    /// Ends inside its WHERE clause, so callers can append AND conditions and the closing
    /// semicolon. The user id is the first parameter.
    /// </summary>
    private const string SelectSaves =
        "SELECT * FROM DAILY_CHALLENGES_GAMES_SAVES WHERE DAILY_CHALLENGE_DAY_RESULT_USER_ID = ?";


    public void AddOrUpdateLocalDcGamesSaves(IEnumerable<LocalDcGameSave> gameSaves) => database.InTransaction(() =>
    {
        foreach (var (save, token, isDirty) in gameSaves)
        {
            // A second save for the same day replaces the game id, data, token and dirty flag, but
            // CREATED_AT keeps the value of the first insert. Unlike days' results, the update has
            // no condition, so the last save written wins.
            database.Store(
                """
                INSERT INTO DAILY_CHALLENGES_GAMES_SAVES(
                    DAILY_CHALLENGE_DAY_RESULT_USER_ID, DAILY_CHALLENGE_DAY_RESULT_DAY_TIMESTAMP,
                    GAME_ID, DATA, TOKEN, IS_DIRTY, CREATED_AT, UPDATED_AT)
                VALUES(?, ?, ?, ?, ?, ?, ?, ?)
                ON CONFLICT(DAILY_CHALLENGE_DAY_RESULT_USER_ID, DAILY_CHALLENGE_DAY_RESULT_DAY_TIMESTAMP) DO UPDATE SET
                    GAME_ID = excluded.GAME_ID, DATA = excluded.DATA, TOKEN = excluded.TOKEN,
                    IS_DIRTY = excluded.IS_DIRTY, UPDATED_AT = excluded.UPDATED_AT;
                """,
                save.UserId, save.DayTimestamp, save.GameId, save.Data, token, isDirty, save.CreatedAt, save.UpdatedAt);
        }
    });

    public void ConfirmPushedLocalDcGamesSaves(IEnumerable<LocalDcGameSave> gameSaves) => database.InTransaction(() =>
    {
        foreach (var (save, token, _) in gameSaves)
        {
            // The token covers the game id and data, so a save replaced with other data since it
            // was read no longer matches and remains dirty.
            database.Store(
                """
                UPDATE DAILY_CHALLENGES_GAMES_SAVES SET IS_DIRTY = 0
                WHERE DAILY_CHALLENGE_DAY_RESULT_USER_ID = ? AND DAILY_CHALLENGE_DAY_RESULT_DAY_TIMESTAMP = ? AND TOKEN = ?;
                """,
                save.UserId, save.DayTimestamp, token);
        }
    });

    /// <summary>
    /// Touches the whole set of the user's saves, whatever their day or token.
    /// </summary>
    public void SetLocalDcGameSavesDirty(string userId, bool isDirty) => database.Store(
        "UPDATE DAILY_CHALLENGES_GAMES_SAVES SET IS_DIRTY = ? WHERE DAILY_CHALLENGE_DAY_RESULT_USER_ID = ?;",
        isDirty, userId);

    /// <summary>
    /// The key allows one row at most; an empty list fails the pattern and gives null.
    /// </summary>
    public LocalDcGameSave? GetLocalDcGameSave(string userId, long dayTimestamp) =>
        database.Fetch(
            $"{SelectSaves} AND DAILY_CHALLENGE_DAY_RESULT_DAY_TIMESTAMP = ?;", localDcGameSaveFromCursorMapper, userId, dayTimestamp)
            is [var gameSave, ..]
            ? gameSave
            : null;

    public IReadOnlyList<LocalDcGameSave> GetLocalDcGamesSaves(string userId) =>
        database.Fetch($"{SelectSaves};", localDcGameSaveFromCursorMapper, userId);

    public IReadOnlyList<LocalDcGameSave> GetDirtyLocalDcGamesSaves(string userId) =>
        database.Fetch($"{SelectSaves} AND IS_DIRTY = 1;", localDcGameSaveFromCursorMapper, userId);
}

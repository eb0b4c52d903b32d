/*
 * Keeps game saves in one table, where a user id and a save id together name a row. Reads hand the
 * rows to the mapper, and the upsert binds the save's fields and its token in the order of the
 * columns. The token comes with the save; this class only stores it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;

namespace Kestrova.Nimbal.Data.Games.Local;

/// <summary>Reads and writes GAMES_SAVES.</summary>
public sealed class LocalGamesSavesRepository(IDatabase database, IMapper<ICursor, LocalGameSave> mapper)
    : ILocalGamesSavesRepository
{
    public IReadOnlyList<LocalGameSave> GetLocalGamesSaves(string userId) =>
        database.Fetch("SELECT * FROM GAMES_SAVES WHERE USER_ID = ?;", mapper, userId);

    public LocalGameSave? GetLocalGameSave(string userId, string saveId)
    {
        var rows = database.Fetch(
            "SELECT * FROM GAMES_SAVES WHERE USER_ID = ? AND SAVE_ID = ?;", mapper, userId, saveId);
        // No matching row gives null, not an error.
        return rows is [var row, ..] ? row : null;
    }

    /// <summary>
    /// Inserts the save or, when the user already has one with that id, overwrites it. CREATED_AT
    /// is not in the update list, so a row keeps its first creation time however often it is saved.
    /// </summary>
    public void AddOrUpdateGameSave(LocalGameSave gameSave)
    {
        var save = gameSave.GameSave;
        database.Store(
            """
            INSERT INTO GAMES_SAVES(SAVE_ID, USER_ID, GAME_ID, DATA, TOKEN, CREATED_AT, UPDATED_AT)
            VALUES(?, ?, ?, ?, ?, ?, ?)
            ON CONFLICT(USER_ID, SAVE_ID) DO UPDATE SET
                GAME_ID = excluded.GAME_ID, DATA = excluded.DATA, TOKEN = excluded.TOKEN, UPDATED_AT = excluded.UPDATED_AT;
            """,
            save.SaveId, save.UserId, save.GameId, save.Data, gameSave.Token, save.CreatedAt, save.UpdatedAt);
    }

    public void RemoveGameSave(string userId, string saveId) =>
        database.Execute("DELETE FROM GAMES_SAVES WHERE USER_ID = ? AND SAVE_ID = ?;", userId, saveId);
}

using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.Sync;

/// <summary>Remembers that a player chose to go on with another account, also when the game ends before that is done.</summary>
internal sealed class SignInNote(IDatabase database)
{
    private static readonly ColumnValueMapper<string> s_noteMapper = new(SharedPreferencesScheme.Value);

    public bool Exists(string userId) =>
        database.Fetch("SELECT ITEM_VALUE FROM SHARED_PREFERENCES WHERE ITEM_KEY = ?;", s_noteMapper, CreateKey(userId)).Count > 0;

    public void Write(string userId) =>
        database.Store("REPLACE INTO SHARED_PREFERENCES(ITEM_KEY, ITEM_VALUE) VALUES(?, '');", CreateKey(userId));

    public void Delete(string userId) => database.Store("DELETE FROM SHARED_PREFERENCES WHERE ITEM_KEY = ?;", CreateKey(userId));

    private static string CreateKey(string userId) => SyncNoteKeys.Create(userId, ["sign-in"]);
}

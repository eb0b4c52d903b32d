using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.Sync;

/// <summary>
/// Keeps of every row that is marked for the cloud what it held when the cloud last agreed with it. So only the change
/// is added to the cloud's value, and what other devices of the player did meanwhile stays.
/// </summary>
/// <param name="keyColumns">The table's key, the user first.</param>
internal sealed class AgreedRows(IDatabase database, string table, string valueColumn, params IReadOnlyList<string> keyColumns)
{
    private static readonly ColumnValueMapper<string> s_noteMapper = new(SharedPreferencesScheme.Value);

    // A row's own token signs the value that is kept of it.
    private readonly string _keep =
        $"""
        REPLACE INTO SHARED_PREFERENCES(ITEM_KEY, ITEM_VALUE) SELECT ?, {valueColumn} || ' ' || TOKEN FROM {table}
        WHERE IS_DIRTY = 0 AND {string.Join(" AND ", keyColumns.Select(column => $"{column} = ?"))};
        """;

    /// <summary>To be called before the row is written.</summary>
    public void PrepareWrite(bool isDirty, params IReadOnlyList<string> key)
    {
        if (isDirty)
            database.Store(_keep, [CreateNoteKey(key), .. key]);
        else
            database.Store("DELETE FROM SHARED_PREFERENCES WHERE ITEM_KEY = ?;", CreateNoteKey(key));
    }

    /// <returns>The row's value and token as they were; none when the cloud never knew it.</returns>
    public (string Value, string Token)? Find(params IReadOnlyList<string> key)
    {
        var notes = database.Fetch("SELECT ITEM_VALUE FROM SHARED_PREFERENCES WHERE ITEM_KEY = ?;", s_noteMapper, CreateNoteKey(key));
        if (notes is not [var note, ..])
            return null;

        var end = note.LastIndexOf(' ');
        return (note[..end], note[(end + 1)..]);
    }

    private string CreateNoteKey(IReadOnlyList<string> key) => SyncNoteKeys.Create(key[0], [table, .. key.Skip(1)]);
}

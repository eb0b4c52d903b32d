/*
 * Reads and writes one text per key without a cache, so each GetValue asks the database. Sync
 * notes lie in the same table under keys that begin with sync/, so other keys should keep clear of
 * that prefix.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.SharedPreferences;

/// <summary>Reads and writes SHARED_PREFERENCES.</summary>
public sealed class SharedPreferencesGateway(IDatabase database) : ISharedPreferencesGateway
{
    private readonly ColumnValueMapper<string> _valueMapper = new(SharedPreferencesScheme.Value);

    public string GetValue(string key) =>
        database.Fetch("SELECT ITEM_VALUE FROM SHARED_PREFERENCES WHERE ITEM_KEY = ?", _valueMapper, key)
            is [var value, ..]
            ? value
            : string.Empty;

    public void SetValue(string key, string value) =>
        database.Store("REPLACE INTO SHARED_PREFERENCES(ITEM_KEY,ITEM_VALUE) VALUES(?,?);", key, value);
}

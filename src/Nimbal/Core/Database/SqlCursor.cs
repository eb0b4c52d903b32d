/*
 * Adapts a SQLiteCursor to ICursor by forwarding each call. It can not advance by itself:
 * SqlDatabase.Fetch moves the wrapped cursor and hands this same object to the mapper for every
 * row, so a mapper must copy out what it needs.
 */
using Kestrova.SQLite;

namespace Kestrova.Nimbal.Core.Database;

/// <summary>The framework's view of one row of the SQLite wrapper's cursor.</summary>
public sealed class SqlCursor(SQLiteCursor cursor) : ICursor
{
    public IReadOnlyList<string> GetColumns() => cursor.GetColumns();

    public int GetPosition() => cursor.GetPosition();

    public int GetInt(string columnName) => cursor.GetInt(columnName);

    public bool GetBool(string columnName) => cursor.GetBool(columnName);

    public long GetLong(string columnName) => cursor.GetLong(columnName);

    public double GetDouble(string columnName) => cursor.GetDouble(columnName);

    public double GetFloat(string columnName) => cursor.GetFloat(columnName);

    /// <summary>
    /// A null becomes empty text, so a mapper can not tell the two apart.
    /// </summary>
    public string GetString(string columnName) => cursor.GetString(columnName) ?? string.Empty;

    public byte[] GetByteArray(string columnName) => cursor.GetByteArray(columnName);

    public void Dispose() => cursor.Dispose();
}

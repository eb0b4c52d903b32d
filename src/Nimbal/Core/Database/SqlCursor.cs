using Kestrova.SQLite;

namespace Kestrova.Nimbal.Core.Database;

/// <summary>The framework's view of one row of the SQLite wrapper's cursor.</summary>
public sealed class SqlCursor(SQLiteCursor cursor) : ICursor
{
    private readonly SQLiteCursor _cursor = cursor;

    public IReadOnlyList<string> GetColumns() => _cursor.GetColumns();

    public int GetPosition() => _cursor.GetPosition();

    public int GetInt(string columnName) => _cursor.GetInt(columnName);

    public bool GetBool(string columnName) => _cursor.GetBool(columnName);

    public long GetLong(string columnName) => _cursor.GetLong(columnName);

    public double GetDouble(string columnName) => _cursor.GetDouble(columnName);

    public double GetFloat(string columnName) => _cursor.GetFloat(columnName);

    public string GetString(string columnName) => _cursor.GetString(columnName) ?? string.Empty;

    public byte[] GetByteArray(string columnName) => _cursor.GetByteArray(columnName);

    public void Dispose() => _cursor.Dispose();
}

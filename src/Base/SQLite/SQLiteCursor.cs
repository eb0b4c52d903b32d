using SQLitePCL;

namespace Kestrova.SQLite;

/// <summary>Walks forward through the rows of a query and reads their columns by name.</summary>
public class SQLiteCursor : IDisposable
{
    private readonly Dictionary<string, int> _header;
    private readonly sqlite3 _database;
    private readonly sqlite3_stmt _statement;
    private int _position;
    private bool _isAtEnd;
    private bool _disposed;

    internal SQLiteCursor(sqlite3 database, sqlite3_stmt statement, Dictionary<string, int> header) =>
        (_database, _statement, _header) = (database, statement, header);

    /// <summary>Goes to the next row; false after the last one.</summary>
    /// <remarks>A read that breaks off throws: it must not pass for the end of the rows.</remarks>
    public bool MoveNext()
    {
        ObjectDisposedException.ThrowIf(_disposed, this);
        _position++;
        if (_isAtEnd)
        {
            return false; // SQLite would run the statement once more.
        }

        var result = SQLite3.Step(_statement);
        if (result is not (SQLite3.Result.Row or SQLite3.Result.Done))
            throw new SQLiteException(result, _database.IsClosed ? "the database was closed" : SQLite3.GetErrmsg(_database));

        _isAtEnd = result == SQLite3.Result.Done;
        return !_isAtEnd;
    }

    /// <summary>Goes back before the first row, with the same arguments.</summary>
    public void Reset()
    {
        ObjectDisposedException.ThrowIf(_disposed, this);
        _ = raw.sqlite3_reset(_statement); // repeats the error of the last step, which was raised there
        _position = 0;
        _isAtEnd = false;
    }

    /// <summary>How often <see cref="MoveNext"/> was called: 1 on the first row.</summary>
    public int GetPosition() => _position;

    public List<string> GetColumns() => [.. _header.Keys];

    public int GetInt(string column) => raw.sqlite3_column_int(_statement, IndexOf(column));

    public long GetLong(string column) => raw.sqlite3_column_int64(_statement, IndexOf(column));

    public double GetDouble(string column) => raw.sqlite3_column_double(_statement, IndexOf(column));

    public float GetFloat(string column) => (float)GetDouble(column);

    public string? GetString(string column) => SQLite3.ColumnString(_statement, IndexOf(column));

    /// <summary>True for 1 only.</summary>
    public bool GetBool(string column) => GetInt(column) == 1;

    public byte[] GetByteArray(string column) => SQLite3.ColumnByteArray(_statement, IndexOf(column));

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        if (_disposed)
            return;

        _statement.Dispose();
        _disposed = true;
    }

    private int IndexOf(string column)
    {
        ObjectDisposedException.ThrowIf(_disposed, this);
        return _header[column];
    }
}

namespace Kestrova.SQLite;

/// <summary>A failure that SQLite reported, with its result code.</summary>
public class SQLiteException(SQLite3.Result result, string message) : Exception($"SQLite {result}: {message}")
{
    public SQLite3.Result Result { get; } = result;
}

using SQLitePCL;

namespace Kestrova.SQLite;

/// <summary>SQLite's result codes, and its conversions between native values and ours.</summary>
public static class SQLite3
{
    static SQLite3() => Batteries_V2.Init();

    public enum Result
    {
        OK = 0,
        Error = 1,
        Internal = 2,
        Perm = 3,
        Abort = 4,
        Busy = 5,
        Locked = 6,
        NoMem = 7,
        ReadOnly = 8,
        Interrupt = 9,
        IOError = 10,
        Corrupt = 11,
        NotFound = 12,
        TooBig = 18,
        Constraint = 19,
        Row = 100,
        Done = 101,
    }

    internal static Result Open(string path, out sqlite3 db) => (Result)raw.sqlite3_open(path, out db);

    internal static Result Step(sqlite3_stmt statement) => (Result)raw.sqlite3_step(statement);

    internal static string GetErrmsg(sqlite3 db) => raw.sqlite3_errmsg(db).utf8_to_string();

    /// <summary>Compiles the first statement of the text; throws with SQLite's own message when it cannot.</summary>
    internal static sqlite3_stmt Prepare2(sqlite3 db, string text)
    {
        var result = (Result)raw.sqlite3_prepare_v2(db, text, out var statement);
        return result == Result.OK ? statement : throw new SQLiteException(result, GetErrmsg(db));
    }

    /// <summary>The column's text; null for an SQL NULL.</summary>
    internal static string? ColumnString(sqlite3_stmt statement, int index) =>
        raw.sqlite3_column_type(statement, index) == raw.SQLITE_NULL ? null : raw.sqlite3_column_text(statement, index).utf8_to_string();

    /// <summary>A copy of the column's bytes; empty for an SQL NULL.</summary>
    internal static byte[] ColumnByteArray(sqlite3_stmt statement, int index) => raw.sqlite3_column_blob(statement, index).ToArray();
}

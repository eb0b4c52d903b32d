using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Storage;

/// <summary>Reads and changes rows within the transaction that is open.</summary>
public sealed class Tables(SQLiteConnection connection)
{
    /// <summary>Returns how many rows it changed.</summary>
    public int Change(string sql, params object?[] arguments)
    {
        var changed = connection.Execute(sql, arguments);
        return changed >= 0 ? changed : throw new InvalidOperationException($"The data does not allow: {sql}");
    }

    /// <summary>The first row; none where there is none.</summary>
    public T? First<T>(Func<SQLiteCursor, T> read, string sql, params object?[] arguments)
    {
        using var rows = connection.Query(sql, arguments);
        return rows.MoveNext() ? read(rows) : default;
    }

    public List<T> All<T>(Func<SQLiteCursor, T> read, string sql, params object?[] arguments)
    {
        using var rows = connection.Query(sql, arguments);
        List<T> all = [];
        while (rows.MoveNext())
            all.Add(read(rows));
        return all;
    }

    /// <summary>The number in the first row's column "value"; 0 where there is no row.</summary>
    public long Number(string sql, params object?[] arguments) => First(row => row.GetLong("value"), sql, arguments);
}

using Kestrova.Core.Extentions;
using Kestrova.Core.Logs;
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database;

public static class DatabaseExtentions
{
    /// <summary>All rows; those before it when one can not be read.</summary>
    public static List<T> Read<T>(this SQLiteCursor target, Func<SQLiteCursor, T> mapper)
    {
        List<T> rows = [];
        try
        {
            while (target.MoveNext())
                rows.Add(mapper(target));
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }

        return rows;
    }

    public static T? ReadFirst<T>(this SQLiteCursor target, Func<SQLiteCursor, T> mapper, T? defaultValue) where T : class =>
        target.Read(mapper).GetFirst(defaultValue!);

    /// <summary>The column's text; empty where there is none.</summary>
    public static string GetText(this SQLiteCursor row, string column) => row.GetString(column) ?? "";
}

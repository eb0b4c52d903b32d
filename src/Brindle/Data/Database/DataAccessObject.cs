using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database;

/// <summary>Reads and writes one table. Whoever writes several rows puts a transaction around them.</summary>
public abstract class DataAccessObject(ApplicationDatabase database)
{
    private readonly EventsSource _onDataChanged = new();

    protected ApplicationDatabase DB => database;

    /// <summary>Tells those who show the table's rows that they have changed.</summary>
    public ISource OnDataChanged() => _onDataChanged;

    /// <summary>For whoever wrote, once all of it is stored.</summary>
    public void NotifyDataSetChanged() => _onDataChanged.Accept();

    protected List<T> Select<T>(Func<SQLiteCursor, T> mapper, string statement, params object?[] arguments)
    {
        using var rows = DB.Query(statement, arguments);
        return rows.Read(mapper);
    }

    protected T? SelectFirst<T>(Func<SQLiteCursor, T> mapper, string statement, params object?[] arguments) where T : class
    {
        using var rows = DB.Query(statement, arguments);
        return rows.ReadFirst(mapper, null);
    }
}

using System.Globalization;
using Kestrova.Engine;
using SQLitePCL;

namespace Kestrova.SQLite;

/// <summary>One statement with its arguments, which are bound to its placeholders and never become part of its text.</summary>
public class SQLiteCommand
{
    private const int SQLiteLeftmostIndex = 1;

    private readonly SQLiteConnection _connection;
    private readonly List<Binding> _bindings = [];

    public SQLiteCommand(SQLiteConnection? connection, string sqlCommand, object?[]? arguments)
    {
        if (connection is null || !connection.IsOpen())
            throw new SQLiteException(SQLite3.Result.Error, "Cannot create commands from unopened database");

        _connection = connection;
        SqlCommand = sqlCommand;
        foreach (var argument in arguments ?? [])
            _bindings.Add(new(null, argument));
    }

    public string SqlCommand { get; }

    private sqlite3 Database => _connection.GetDatabaseHandle()!;

    /// <summary>Runs the statement. Returns the number of rows it changed, or -1 when it gave a row or broke a constraint.</summary>
    /// <remarks>Callers leave refused rows out by that -1; every other failure would lose data in silence, so it throws.</remarks>
    public int Execute()
    {
        Trace();
        _connection.CheckTransaction();
        using var statement = SQLitePrepare();
        var result = SQLite3.Step(statement);
        return result switch
        {
            SQLite3.Result.Done => raw.sqlite3_changes(Database),
            SQLite3.Result.Row or SQLite3.Result.Constraint => -1,
            _ => throw new SQLiteException(result, SQLite3.GetErrmsg(Database)),
        };
    }

    /// <summary>Starts the query; the caller disposes the cursor.</summary>
    public SQLiteCursor Query()
    {
        Trace();
        var statement = SQLitePrepare();
        var header = new Dictionary<string, int>();
        for (var index = 0; index < raw.sqlite3_column_count(statement); index++)
            header[raw.sqlite3_column_name(statement, index).utf8_to_string()] = index;

        return new SQLiteCursor(Database, statement, header);
    }

    public override string ToString() =>
        string.Join(System.Environment.NewLine, [SqlCommand, .. _bindings.Select((binding, index) => $"{index}: {binding.Value}")]);

    private void Trace()
    {
        if (_connection.IsTraceEnabled())
            EngineLog.Info($"Executing: {this}");
    }

    private sqlite3_stmt SQLitePrepare()
    {
        var statement = SQLite3.Prepare2(Database, SqlCommand);
        try
        {
            var position = SQLiteLeftmostIndex;
            foreach (var binding in _bindings)
            {
                var index = binding.Name is null ? position++ : raw.sqlite3_bind_parameter_index(statement, binding.Name);
                var result = BindParameter(statement, index, binding.Value);
                // Arguments beyond the last placeholder are harmless; a value that was not taken would be stored as NULL.
                if (result != raw.SQLITE_OK && result != raw.SQLITE_RANGE)
                    throw new SQLiteException((SQLite3.Result)result, SQLite3.GetErrmsg(Database));
            }

            return statement;
        }
        catch
        {
            statement.Dispose();
            throw;
        }
    }

    private static int BindParameter(sqlite3_stmt statement, int index, object? value) => value switch
    {
        null => raw.sqlite3_bind_null(statement, index),
        int or byte or sbyte or short or Enum => raw.sqlite3_bind_int(statement, index, Convert.ToInt32(value, CultureInfo.InvariantCulture)),
        bool flag => raw.sqlite3_bind_int(statement, index, flag ? 1 : 0),
        uint or long => raw.sqlite3_bind_int64(statement, index, Convert.ToInt64(value, CultureInfo.InvariantCulture)),
        float or double or decimal => raw.sqlite3_bind_double(statement, index, Convert.ToDouble(value, CultureInfo.InvariantCulture)),
        string text => raw.sqlite3_bind_text(statement, index, text),
        DateTime time => raw.sqlite3_bind_text(statement, index, time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)),
        byte[] bytes => raw.sqlite3_bind_blob(statement, index, bytes),
        _ => throw new NotSupportedException($"Cannot store type: {value.GetType()}"),
    };

    private readonly record struct Binding(string? Name, object? Value);
}

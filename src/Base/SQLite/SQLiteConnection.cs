using Kestrova.Engine;
using SQLitePCL;

namespace Kestrova.SQLite;

/// <summary>One open database file, with transactions that nest by count.</summary>
public class SQLiteConnection(string databasePath, bool isTraceEnabled) : IDisposable
{
    private readonly TimeSpan _busyTimeout = TimeSpan.FromMilliseconds(100);
    private sqlite3? _dbHandle;
    private int _transactionCounter;
    private bool _isInTransaction;

    public bool IsOpen() => _dbHandle is not null;

    public bool IsInTransaction() => _isInTransaction;

    public bool IsTraceEnabled() => isTraceEnabled;

    public void Open()
    {
        if (IsOpen())
        {
            EngineLog.Warning("Database connection is already active!");
            return;
        }

        var result = SQLite3.Open(databasePath, out var handle);
        if (result != SQLite3.Result.OK)
        {
            handle?.Dispose();
            throw new SQLiteException(result, "Could not open database file: " + databasePath);
        }

        _ = raw.sqlite3_busy_timeout(handle, (int)_busyTimeout.TotalMilliseconds);
        _dbHandle = handle;
    }

    /// <summary>Runs a statement with its arguments bound in order; see <see cref="SQLiteCommand.Execute"/>.</summary>
    public int Execute(string text, params object?[]? arguments) => new SQLiteCommand(this, text, arguments).Execute();

    /// <summary>Runs a query with its arguments bound in order; the caller disposes the cursor.</summary>
    public SQLiteCursor Query(string text, params object?[]? arguments) => new SQLiteCommand(this, text, arguments).Query();

    /// <summary>Begins a transaction, or goes one level deeper in the running one.</summary>
    public void BeginTransaction()
    {
        if (!_isInTransaction)
        {
            Execute("BEGIN TRANSACTION;");
            _isInTransaction = true;
        }

        _transactionCounter++;
    }

    /// <summary>Ends one level; the outermost one writes everything. When that fails it throws, and the transaction can still be rolled back.</summary>
    public void Commit()
    {
        if (!_isInTransaction)
            return;

        if (_transactionCounter == 1 && Execute("COMMIT;") < 0)
            throw new SQLiteException(SQLite3.Result.Constraint, SQLite3.GetErrmsg(_dbHandle!));

        _transactionCounter--;
        _isInTransaction = _transactionCounter > 0;
    }

    /// <summary>Undoes the whole transaction, however deep the level.</summary>
    public void Rollback()
    {
        if (!_isInTransaction)
            return;

        // SQLite has rolled back by itself after some errors, such as a full disk.
        if (IsOpen() && raw.sqlite3_get_autocommit(_dbHandle) == 0)
            Execute("ROLLBACK;");

        ForgetTransaction();
    }

    /// <summary>Replaces the other database by what this one holds: all of it, or nothing when it throws.</summary>
    public void CopyTo(SQLiteConnection other)
    {
        using var copy = raw.sqlite3_backup_init(other._dbHandle, "main", _dbHandle, "main");
        var result = (SQLite3.Result)(copy.IsInvalid ? raw.sqlite3_errcode(other._dbHandle) : raw.sqlite3_backup_step(copy, -1));
        if (result != SQLite3.Result.Done)
            throw new SQLiteException(result, "The database could not be copied");
    }

    /// <summary>Closes the file; an open transaction is undone.</summary>
    public void Close()
    {
        // Cursors that are still open keep the native connection until they are disposed.
        _dbHandle?.manual_close_v2();
        _dbHandle = null;
        ForgetTransaction();
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        Close();
    }

    internal sqlite3? GetDatabaseHandle() => _dbHandle;

    /// <summary>
    /// After some errors, such as a full disk, SQLite undoes a transaction by itself. What follows would then be stored
    /// without what came before it.
    /// </summary>
    internal void CheckTransaction()
    {
        if (_isInTransaction && raw.sqlite3_get_autocommit(_dbHandle) != 0)
            throw new SQLiteException(SQLite3.Result.Abort, "the transaction was undone");
    }

    private void ForgetTransaction()
    {
        _transactionCounter = 0;
        _isInTransaction = false;
    }
}

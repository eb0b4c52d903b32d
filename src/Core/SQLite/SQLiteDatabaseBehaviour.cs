using Kestrova.Engine;

namespace Kestrova.SQLite;

/// <summary>The database that a game brings along: its name, and the file that a first run starts from.</summary>
public sealed record DatabaseAsset(string Name, byte[] Bytes);

/// <summary>Owns the connection to a database in the player's data folder, which starts as a copy of a packaged one.</summary>
public class SQLiteDatabaseBehaviour : Component
{
    private const SQLite3.Result NotADatabase = (SQLite3.Result)26;

    private SQLiteConnection? _db;

    /// <summary>The packaged database; set where the component is added.</summary>
    public DatabaseAsset? DatabaseFile { get; set; }

    /// <summary>Whether every statement is written to the log.</summary>
    public bool DebugTrace { get; set; }

    protected SQLiteConnection Database =>
        _db ?? throw new SQLiteException(SQLite3.Result.Error, "Cannot create commands from unopened database");

    /// <summary>Opens the database, or closes and reopens it.</summary>
    public void Initialize()
    {
        if (_db is not null)
        {
            Flush();
            EngineLog.Warning("Starting database reinitialization!");
        }

        var asset = DatabaseFile ?? throw new InvalidOperationException("SQLiteDatabaseBehaviour.Initialize: there is no database asset");
        var path = PlayerData.PathOf(asset.Name + ".bytes");
        CreateFileIfMissing(path, asset.Bytes);
        try
        {
            Open(path);
        }
        catch (SQLiteException exception) when (exception.Result is SQLite3.Result.Corrupt or NotADatabase)
        {
            SetAside(path);
            CreateFileIfMissing(path, asset.Bytes);
            Open(path);
        }
    }

    public bool HasDatabaseConnection() => _db is not null;

    public virtual int Execute(string text, params object?[]? arguments) => Database.Execute(text, arguments);

    public virtual SQLiteCursor Query(string text, params object?[]? arguments) => Database.Query(text, arguments);

    public virtual void BeginTransaction() => Database.BeginTransaction();

    public virtual void Rollback() => Database.Rollback();

    public virtual void Commit() => Database.Commit();

    public bool IsInTransaction() => Database.IsInTransaction();

    /// <summary>Closes the connection but keeps it: later calls are refused.</summary>
    public void Close()
    {
        if (_db is null)
            return;

        Trace("Close");
        _db.Close();
    }

    /// <summary>Closes the connection and drops it.</summary>
    public void Dispose()
    {
        if (_db is null)
            return;

        Trace("Dispose");
        _db.Dispose();
        _db = null;
    }

    public void Flush()
    {
        Close();
        Dispose();
    }

    public void Trace(string message)
    {
        if (DebugTrace)
            EngineLog.Info($"{Object.Name}: {message};");
    }

    protected override void OnDestroyed() => Flush();

    private static void CreateFileIfMissing(string path, byte[] bytes)
    {
        if (File.Exists(path))
            return;

        try
        {
            PlayerData.Replace(path, bytes);
        }
        catch (Exception exception)
        {
            throw new AggregateException($"Failed to create database at the path: {path}; error {exception.Message};", exception);
        }
    }

    protected static void SetAside(string path)
    {
        // A journal left behind would be played into the new file.
        foreach (var file in new[] { path, path + "-journal", path + "-wal", path + "-shm" }.Where(File.Exists))
            PlayerData.SetAside(file);
    }

    /// <summary>Goes on without a file, with a database that is lost when it is closed.</summary>
    protected void OpenInMemory()
    {
        Flush();
        Open(":memory:");
    }

    private void Open(string path)
    {
        var connection = new SQLiteConnection(path, DebugTrace);
        try
        {
            connection.Open();
            // SQLite looks into the file only when it has to: one whose tables can not be found is noticed here.
            using var schema = connection.Query("SELECT COUNT(*) FROM sqlite_master;");
            schema.MoveNext();
        }
        catch
        {
            connection.Dispose();
            throw;
        }

        _db = connection;
    }
}

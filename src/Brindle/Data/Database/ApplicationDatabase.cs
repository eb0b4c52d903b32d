using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database;

/// <summary>The game's one database: a cache of what the server said last.</summary>
/// <remarks>
/// All of it comes from the server again, so nothing in it is worth a repair: a damaged file is set aside and a new one
/// begun, and where none can be written the cache lasts until the game ends.
/// </remarks>
public abstract class ApplicationDatabase : SQLiteDatabaseBehaviour
{
    private const SQLite3.Result NotADatabase = (SQLite3.Result)26;
    private const int NoVersion = -1;

    private static readonly GameSlot<ApplicationDatabase> s_instance = new();

    private readonly Dictionary<Type, DataAccessObject> _accessObjects = [];

    /// <summary>None before <see cref="Create"/>.</summary>
    public static ApplicationDatabase? Instance => s_instance.Value;

    /// <summary>The version of the tables that this game works with.</summary>
    public int Version { get; private set; }

    /// <summary>Whether the tables can be used.</summary>
    public bool Initialized { get; private set; }

    /// <summary>Makes the database object, once; its file is opened by <see cref="Prepare"/>.</summary>
    public static void Create<T>(string name, int version) where T : ApplicationDatabase, new() => s_instance.GetOrCreate(() =>
    {
        var holder = new SceneObject(name);
        holder.KeepAcrossScenes();
        return holder.Add<T>(database =>
        {
            database.DatabaseFile = new(name, []);
            database.Setup(version);
        });
    });

    public static void TransactionBegin() => Instance?.BeginTransaction();

    public static void TransactionCommit() => Instance?.Commit();

    public static void TransactionRollback() => Instance?.Rollback();

    public void Setup(int version) => Version = version;

    /// <summary>Opens the file and brings its tables to this game's version, once.</summary>
    public void Prepare()
    {
        if (Initialized)
            return;

        try
        {
            OpenSound();
        }
        catch (Exception exception)
        {
            Log.PublicWarning("The cache can not be written and lasts only until the game ends.");
            Log.PublicWarning(exception);
            OpenInMemory();
            PrepareTables();
        }

        Initialized = true;
    }

    /// <summary>Makes the tables anew when they are of any other version. It happens as a whole or not at all.</summary>
    public void InvalidateDatabaseVersion()
    {
        Execute("CREATE TABLE IF NOT EXISTS META(VERSION INTEGER PRIMARY KEY);");
        var stored = ReadVersion();
        if (stored == Version)
            return;

        BeginTransaction();
        try
        {
            Migrate(Version, stored);
            Execute("DELETE FROM META;");
            Execute("REPLACE INTO META(VERSION) VALUES(?);", Version);
            Commit();
        }
        catch
        {
            Rollback();
            throw;
        }
    }

    /// <summary>Brings the tables from the version that the file has, -1 for none, to the one that it should have.</summary>
    protected abstract void Migrate(int actualVersion, int currentVersion);

    /// <summary>The one access object of its kind.</summary>
    protected static T Access<T>(Func<ApplicationDatabase, T> create) where T : DataAccessObject
    {
        var database = Instance ?? throw new InvalidOperationException("The database was not created.");
        // The start opens it before anybody waits for it; who comes without a start is served as well.
        database.Prepare();
        if (!database._accessObjects.TryGetValue(typeof(T), out var access))
            database._accessObjects[typeof(T)] = access = create(database);

        return (T)access;
    }

    private void OpenSound()
    {
        try
        {
            Open();
        }
        catch (SQLiteException exception) when (exception.Result is SQLite3.Result.Error or SQLite3.Result.Corrupt or NotADatabase)
        {
            Log.PublicWarning(exception);
            Flush();
            SetAside(PlayerData.PathOf(DatabaseFile!.Name + ".bytes"));
            Open();
        }
    }

    private void Open()
    {
        Initialize();
        CheckPages();
        // Writers then wait for the disk only now and then.
        Execute("PRAGMA journal_mode = WAL;");
        Execute("PRAGMA synchronous = NORMAL;");
        PrepareTables();
    }

    private void PrepareTables()
    {
        // Answers come in any order, so a row may be there before the one that it refers to. Our SQLite would refuse it.
        Execute("PRAGMA foreign_keys = OFF;");
        InvalidateDatabaseVersion();
    }

    /// <summary>The cache is small: reading all of it takes a millisecond or two.</summary>
    private void CheckPages()
    {
        using var answer = Query("PRAGMA quick_check(1);");
        if (answer.MoveNext() && answer.GetString("quick_check") is not "ok" and var damage)
            throw new SQLiteException(SQLite3.Result.Corrupt, damage ?? "");
    }

    private int ReadVersion()
    {
        using var rows = Query("SELECT VERSION FROM META");
        var version = NoVersion;
        while (rows.MoveNext())
            version = rows.GetInt("VERSION");

        return version;
    }
}

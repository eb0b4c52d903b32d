using Kestrova.Engine;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.SQLite;

namespace Kestrova.Nimbal.Core.Database;

/// <summary>The framework's database file, open from the game's start to its end.</summary>
/// <remarks>
/// A damaged file is set aside and a new one begun. Where nothing can be written, the game plays on with a copy
/// that lasts until it ends.
/// </remarks>
public sealed class SqlDatabase : SQLiteDatabaseBehaviour, IDatabase
{
    /// <summary>Up to this size the whole file is checked at the start, which takes a few milliseconds.</summary>
    private const long FullyCheckedSize = 4 * 1024 * 1024;

    private const int CannotOpen = 14;

    private bool _ready;
    private string? _temporaryFolder;

    private string FilePath => PlayerData.PathOf(DatabaseFile!.Name + ".bytes");

    /// <summary>Remembers across a crash that the file gave wrong answers, however big it is.</summary>
    private string SuspicionPath => FilePath + ".suspect";

    /// <summary>Makes the database object from its packaged asset; the file is not open yet.</summary>
    public static SqlDatabase Load(string resourcePath)
    {
        var asset = Resources.Load<DatabaseAsset>(resourcePath)
            ?? throw new DatabaseException($"There are no SqlDatabase at path '{resourcePath}'!");
        var holder = new SceneObject(asset.Name);
        holder.KeepAcrossScenes();
        return holder.Add<SqlDatabase>(database => database.DatabaseFile = asset);
    }

    public void Prepare()
    {
        try
        {
            OpenSound();
        }
        catch (Exception exception) when (IsUnwritable(exception))
        {
            OpenCopy(exception);
        }

        _ready = true;
        Execute("PRAGMA foreign_keys = ON;");
        if (NBLog.IsLoggerActive)
            LogDatabaseInformation();
    }

    public override int Execute(string text, params object?[]? arguments)
    {
        CheckReady();
        return Watch(() => base.Execute(text, arguments));
    }

    public List<T> Fetch<T>(string query, IMapper<ICursor, T> mapper, params object?[] args)
    {
        CheckReady();
        return Watch(() =>
        {
            List<T> result = [];
            using var rows = Query(query, args);
            using var cursor = new SqlCursor(rows);
            while (rows.MoveNext())
                result.Add(mapper.Map(cursor));
            return result;
        });
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (_temporaryFolder is not null)
            Directory.Delete(_temporaryFolder, recursive: true);
    }

    private static bool IsUnwritable(Exception exception) => exception switch
    {
        SQLiteException sqlite => sqlite.Result is SQLite3.Result.ReadOnly or SQLite3.Result.IOError || (int)sqlite.Result == CannotOpen,
        AggregateException { InnerException: IOException or UnauthorizedAccessException } => true,
        _ => exception is IOException or UnauthorizedAccessException,
    };

    private void OpenSound()
    {
        Initialize();
        if (IsDamaged())
        {
            Flush();
            SetAside(FilePath);
            Initialize();
        }

        File.Delete(SuspicionPath);
        // Writers then wait for the disk only now and then; a crash still loses no more than the last write.
        base.Execute("PRAGMA journal_mode = WAL;");
        base.Execute("PRAGMA synchronous = NORMAL;");
        base.Execute("BEGIN IMMEDIATE;");
        base.Execute("ROLLBACK;");
    }

    private void OpenCopy(Exception cause)
    {
        NBLog.LogPublicWarning($"The player's records can not be written and last only until the game ends: {cause.Message}");
        Flush();
        var asset = DatabaseFile!;
        var source = FilePath;
        _temporaryFolder = Directory.CreateTempSubdirectory("zandle-").FullName;
        DatabaseFile = asset with { Name = Path.Combine(_temporaryFolder, asset.Name) };
        foreach (var ending in new[] { "", "-wal" })
        {
            if (File.Exists(source + ending))
                File.Copy(source + ending, FilePath + ending);
        }

        Initialize();
    }

    private bool IsDamaged()
    {
        if (new FileInfo(FilePath).Length > FullyCheckedSize && !File.Exists(SuspicionPath))
            return false;

        try
        {
            using var answer = Query("PRAGMA quick_check(1);");
            return answer.MoveNext() && answer.GetString("quick_check") != "ok";
        }
        catch (SQLiteException exception) when (exception.Result == SQLite3.Result.Corrupt)
        {
            return true;
        }
    }

    private T Watch<T>(Func<T> statement)
    {
        try
        {
            return statement();
        }
        catch (SQLiteException exception) when (exception.Result == SQLite3.Result.Corrupt)
        {
            NBLog.LogPublicWarning("The database is damaged and will be checked at the next start.");
            File.WriteAllText(SuspicionPath, string.Empty);
            throw;
        }
    }

    private void CheckReady()
    {
        if (!_ready || IsDestroyed)
            throw new DatabaseNotInitializedException();
    }

    private void LogDatabaseInformation()
    {
        var foreignKeys = Fetch("PRAGMA foreign_keys;", new ColumnValueMapper<int>("foreign_keys"))[0];
        var version = Fetch("SELECT sqlite_version() AS version;", new ColumnValueMapper<string>("version"))[0];
        NBLog.LogMessage($"SQLite: version {version}, foreign_keys {foreignKeys};");
    }
}

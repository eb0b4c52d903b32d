using Kestrova.Engine;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.SQLite;

namespace Kestrova.Nimbal.Core.Database;

/// <summary>The framework's database file, open from the game's start to its end.</summary>
/// <remarks>
/// A damaged file is set aside and a new one begun. While nothing can be written, the game plays on in memory, and
/// moves to the file as soon as that is possible.
/// </remarks>
public sealed class SqlDatabase : SQLiteDatabaseBehaviour, IDatabase
{
    /// <summary>Up to this size the whole file is checked at the start, which takes a few milliseconds.</summary>
    private const long FullyCheckedSize = 4 * 1024 * 1024;

    private const int CannotOpen = 14;
    private const int Full = 13;

    private const string ForeignKeysOn = "PRAGMA foreign_keys = ON;";

    private static readonly TimeSpan s_moveInterval = TimeSpan.FromSeconds(5);

    private bool _ready;

    /// <summary>When to try again to move from memory to the file; none when the file is in use, or holds what could not be read.</summary>
    private long? _nextMove;

    public string ForgetfulRun { get; private set; } = string.Empty;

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
        _nextMove = null;
        try
        {
            OpenSound();
            ForgetfulRun = string.Empty;
        }
        catch (Exception exception) when (IsUnwritable(exception))
        {
            OpenInMemory(exception);
        }

        _ready = true;
        base.Execute(ForeignKeysOn);
        if (NBLog.IsLoggerActive)
            LogDatabaseInformation();
    }

    public override int Execute(string text, params object?[]? arguments)
    {
        CheckReady();
        MoveToFileWhenDue();
        return Watch(() => base.Execute(text, arguments));
    }

    public override void BeginTransaction()
    {
        MoveToFileWhenDue();
        base.BeginTransaction();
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
        if (_nextMove is not null)
            TryCopyToFile();
        base.OnDestroyed();
    }

    private static bool IsUnwritable(Exception exception) => exception switch
    {
        SQLiteException sqlite => sqlite.Result is SQLite3.Result.ReadOnly or SQLite3.Result.IOError || (int)sqlite.Result is CannotOpen or Full,
        AggregateException { InnerException: IOException or UnauthorizedAccessException } => true,
        _ => exception is IOException or UnauthorizedAccessException,
    };

    private void OpenSound()
    {
        // Rows are signed with it: a database that outlives it would be worthless.
        if (!Device.KeepIdentifier())
            throw new IOException("the device's identifier can not be written");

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

    private void OpenInMemory(Exception cause)
    {
        ForgetfulRun = Identifier.CreateId();
        NBLog.LogPublicWarning($"The player's records can not be written and last only until the game ends, unless that changes: {cause.Message}");
        OpenInMemory();
        if (!File.Exists(FilePath) || TryRead(FilePath) || TryReadCopy())
            _nextMove = Environment.TickCount64 + (long)s_moveInterval.TotalMilliseconds;
    }

    /// <summary>Takes over what a file holds that nobody else uses.</summary>
    private bool TryRead(string path)
    {
        try
        {
            using var file = new SQLiteConnection(path, DebugTrace);
            file.Open();
            // Without others to share the file with, SQLite needs no further file beside it.
            file.Execute("PRAGMA locking_mode = EXCLUSIVE;");
            file.CopyTo(Database);
            return true;
        }
        catch (SQLiteException exception)
        {
            NBLog.LogPublicWarning(exception);
            return false;
        }
    }

    /// <summary>In a folder that can not be written SQLite may not even read.</summary>
    private bool TryReadCopy()
    {
        string? folder = null;
        try
        {
            folder = Directory.CreateTempSubdirectory("nimbal-").FullName;
            var copy = Path.Combine(folder, "copy");
            foreach (var ending in new[] { "", "-wal" })
            {
                if (File.Exists(FilePath + ending))
                    File.Copy(FilePath + ending, copy + ending);
            }

            return TryRead(copy);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            NBLog.LogPublicWarning(exception);
            return false;
        }
        finally
        {
            if (folder is not null)
                Directory.Delete(folder, recursive: true);
        }
    }

    private void MoveToFileWhenDue()
    {
        if (Environment.TickCount64 >= _nextMove && !IsInTransaction() && TryCopyToFile())
            Reopen();
    }

    /// <summary>Brings what was played in memory to the file, now that there may be room for it.</summary>
    private bool TryCopyToFile()
    {
        _nextMove = Environment.TickCount64 + (long)s_moveInterval.TotalMilliseconds;
        if (!Device.KeepIdentifier())
            return false;

        try
        {
            using var file = new SQLiteConnection(FilePath, DebugTrace);
            file.Open();
            Database.CopyTo(file);
            NBLog.LogPublicMessage("The player's records are stored again.");
            return true;
        }
        catch (SQLiteException)
        {
            return false;
        }
    }

    private void Reopen()
    {
        Flush();
        Prepare();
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

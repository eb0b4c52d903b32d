using Kestrova.Engine;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Storage;

/// <summary>The database's file and its daily copy: opens, copies and repairs them, for their owner's eyes only.</summary>
internal sealed class DatabaseFile(string path)
{
    private const SQLite3.Result NotADatabase = (SQLite3.Result)26;

    private readonly string _copy = path + ".copy";
    private readonly string _unfinished = path + ".new";

    /// <summary>A complete file that is about to take the damaged one's place.</summary>
    private readonly string _repaired = path + ".repaired";

    /// <summary>The day of the copy; none where there is none with these tables.</summary>
    public DateOnly? FindCopy()
    {
        if (!File.Exists(_copy))
            return null;

        using var copy = new DamagedFile(_copy);
        return copy.Version == Schema.Latest ? DateOnly.FromDateTime(File.GetLastWriteTimeUtc(_copy)) : null;
    }

    public static bool IsDamage(Exception exception) =>
        exception is SQLiteException { Result: SQLite3.Result.Corrupt or NotADatabase };

    /// <summary>Opens a file, or begins one that keeps a map of its pages.</summary>
    public static SQLiteConnection Connect(string path)
    {
        PlayerData.KeepPrivate(path);
        var connection = new SQLiteConnection(path, isTraceEnabled: false);
        try
        {
            connection.Open();
            if (new FileInfo(path).Length == 0)
                connection.Execute("PRAGMA auto_vacuum = INCREMENTAL");
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>Opens the database, repaired where it has to be.</summary>
    public SQLiteConnection Open()
    {
        var folder = Path.GetDirectoryName(path)!;
        PlayerData.CreateFolder(folder);
        foreach (var file in Directory.GetFiles(folder, Path.GetFileName(path) + "*"))
            PlayerData.KeepPrivate(file);

        if (File.Exists(_repaired))
            PutInPlace();
        if (File.Exists(_copy) && new FileInfo(path) is not { Exists: true, Length: > 0 })
            return Repair();

        try
        {
            var connection = OpenSound();
            return new Tables(connection).First(row => row.GetInt("auto_vacuum"), "PRAGMA auto_vacuum") == 0 ? AddMap(connection) : connection;
        }
        catch (SQLiteException exception) when (IsDamage(exception))
        {
            EngineLog.Warning(exception);
            return Repair();
        }
    }

    /// <summary>Builds the file anew from what can be read. Nobody else may have it open.</summary>
    public SQLiteConnection Repair()
    {
        EngineLog.Error($"{Path.GetFileName(path)} is damaged. It is built anew from every row that can be read.");
        PlayerData.KeepPrivate(path);
        WriteBeside(() => Rebuilding.Repair(path, _copy, _unfinished));
        File.Move(_unfinished, _repaired, overwrite: true);
        PutInPlace();
        return OpenSound();
    }

    /// <summary>Copies the database while others work on it.</summary>
    /// <exception cref="SQLiteException">The database is damaged, or the copy can not be written. The former copy stays.</exception>
    public void Copy(DateTimeOffset now)
    {
        CheckSpace();
        WriteBeside(() =>
        {
            using var source = Connect(path);
            using var target = Connect(_unfinished);
            source.CopyTo(target);
            Check(target, "integrity_check");
        });
        File.SetLastWriteTimeUtc(_unfinished, now.UtcDateTime);
        File.Move(_unfinished, _copy, overwrite: true);
    }

    private static void Delete(string file) => Array.ForEach([file, file + "-wal", file + "-shm", file + "-journal"], File.Delete);

    /// <summary>A file that could not be finished must not keep its room on the disk.</summary>
    private void WriteBeside(Action write)
    {
        Delete(_unfinished);
        try
        {
            write();
        }
        catch
        {
            Delete(_unfinished);
            throw;
        }
    }

    private static void Check(SQLiteConnection connection, string check)
    {
        if (new Tables(connection).First(row => row.GetString(check), $"PRAGMA {check}(1)") is var finding and not "ok")
            throw new SQLiteException(SQLite3.Result.Corrupt, finding ?? "");
    }

    private SQLiteConnection OpenSound()
    {
        var connection = Connect(path);
        try
        {
            var tables = new Tables(connection);
            tables.First(row => row.GetString("journal_mode"), "PRAGMA journal_mode = WAL");
            tables.Change("PRAGMA synchronous = FULL");
            tables.Change("PRAGMA foreign_keys = ON");
            Check(connection, "quick_check");
            connection.BeginTransaction();
            Schema.Renew(tables);
            connection.Commit();
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>Files of earlier servers lack the map that a repair finds lost pages with.</summary>
    private SQLiteConnection AddMap(SQLiteConnection connection)
    {
        connection.Dispose();
        try
        {
            var isComplete = false;
            WriteBeside(() => isComplete = Rebuilding.TryRenew(path, _unfinished));
            if (isComplete && !File.Exists(path + "-wal"))
                File.Move(_unfinished, path, overwrite: true);
            else
                Delete(_unfinished);
        }
        catch (Exception exception) when (exception is SQLiteException or IOException)
        {
            EngineLog.Warning($"{Path.GetFileName(path)} stays as it is for now: {exception.Message}");
        }

        return OpenSound();
    }

    /// <summary>Can be broken off anywhere and done again.</summary>
    private void PutInPlace()
    {
        // The log beside the damaged file would be played into the new one.
        foreach (var file in new[] { path, path + "-wal", path + "-shm" }.Where(File.Exists))
            PlayerData.SetAside(file);
        File.Move(_repaired, path);
    }

    /// <summary>A copy must not take the last room from the players' calls.</summary>
    private void CheckSpace()
    {
        if (new DriveInfo(Path.GetDirectoryName(path)!).AvailableFreeSpace < 2 * new FileInfo(path).Length)
            throw new IOException("there is too little room on the disk");
    }
}

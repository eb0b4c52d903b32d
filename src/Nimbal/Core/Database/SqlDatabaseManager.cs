/*
 * Prepares the database and then brings its schema up to the wanted version, one migration at a
 * time. Initialize must come first: it opens the database, reads the number stored in META and
 * lets Migrate run the steps from there. The new number is stored only after the last step has
 * succeeded, as a failed or absent step throws before that. A database with a higher number is
 * left as it is, with a warning.
 */
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Logging;

namespace Kestrova.Nimbal.Core.Database;

/// <summary>Opens the database and takes its schema, version by version, to the current one.</summary>
public sealed class SqlDatabaseManager(IDatabase database, int version, IEnumerable<IDatabaseMigration> migrations)
    : IDatabaseManager
{
    private static readonly ColumnValueMapper<int> s_versionMapper = new(MetaScheme.DbVersion);

    private readonly IDatabase _database = database;
    private readonly IReadOnlyList<IDatabaseMigration> _migrations = [.. migrations];
    private readonly int _version = version;
    private bool _initialized;

    public bool IsInitialized() => _initialized;

    public void Initialize()
    {
        if (_initialized)
            return;

        _database.Prepare();
        // Set only once Prepare has returned, so a failed opening can be tried again.
        _initialized = true;
        InvalidateDatabaseVersion();
    }

    public void Vacuum()
    {
        if (!_initialized)
            throw new DatabaseNotInitializedException();
        // SQLite refuses VACUUM inside an open transaction.
        _database.Execute("VACUUM;");
    }

    private void InvalidateDatabaseVersion()
    {
        _database.Execute("CREATE TABLE IF NOT EXISTS META(DB_VERSION INTEGER PRIMARY KEY);");
        var stored = _database.Fetch("SELECT DB_VERSION FROM META;", s_versionMapper);
        if (stored.Count == 0)
            _database.Store("REPLACE INTO META(DB_VERSION) VALUES(?);", 0);

        // An empty list gives 0, the number just stored, so a new database goes through each
        // migration from 1 on.
        var current = stored.LastOrDefault();
        if (current < _version)
            _database.Store("UPDATE META SET DB_VERSION = ?;", Migrate(current));
        else if (current > _version)
            NBLog.LogPublicWarning($"SQLite: detected newest database version {current}, current {_version};");
    }

    private int Migrate(int currentVersion)
    {
        // With 2 stored and 4 wanted, this runs migrations 3 and 4; no number may be missing in
        // between.
        for (var next = currentVersion + 1; next <= _version; next++)
        {
            // Of two migrations with the same number, the first one supplied runs.
            var migration = _migrations.FirstOrDefault(migration => migration.GetMigrationVersion() == next)
                ?? throw new DatabaseException(
                    $"SqlDatabaseManager.Migrate: migration from version '{currentVersion}' to version '{next}' is not supported");
            if (!TryMigrateDatabase(migration))
                throw new DatabaseException(
                    $"SqlDatabaseManager.Migrate: migration from version'{next - 1}' to '{next}' is failed!");
        }

        return _version;
    }

    private bool TryMigrateDatabase(IDatabaseMigration migration)
    {
        try
        {
            migration.Migrate(_database);
            return true;
        }
        catch (Exception exception)
        {
            // The cause goes only to the log; the exception that Migrate then throws does not
            // carry it.
            NBLog.LogWarning($"Database migration error: {exception}");
            return false;
        }
    }
}

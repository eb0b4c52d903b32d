/*
 * Wires up the local database: one provider loads it from the path, the other builds the manager
 * on top of it.
 */
using Kestrova.Nimbal.Core.Database.Migrations;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Core.Database.DI;

/// <summary>Makes the database and its manager when they are first asked for.</summary>
public sealed class DatabaseCoreModule : IDatabaseCoreModule
{
    /// <summary>
    /// Goes to the manager together with the migration list, so a new schema step touches both.
    /// </summary>
    public const int ActualDatabaseVersion = 2;

    private readonly SingleInstanceProvider<IDatabase> _databaseProvider;
    private readonly SingleInstanceProvider<IDatabaseManager> _databaseManagerProvider;

    public DatabaseCoreModule(string databasePath)
    {
        _databaseProvider = new(() => SqlDatabase.Load(databasePath));
        // Asking for the manager first also loads the database, because this factory calls the
        // other provider.
        _databaseManagerProvider = new(() => new SqlDatabaseManager(
            _databaseProvider.Provide(), ActualDatabaseVersion, [new Migration1(), new Migration2()]));
    }

    public IProvider<IDatabaseManager> GetDatabaseManagerProvider() => _databaseManagerProvider;

    public IProvider<IDatabase> GetDatabaseProvider() => _databaseProvider;
}

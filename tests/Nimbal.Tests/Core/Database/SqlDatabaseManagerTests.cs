/*
 * Checks how SqlDatabaseManager brings a database up to a wanted version, and what the schema and
 * its transactions guarantee afterwards. Open loads the registered asset and runs the given
 * migrations; opening again within a test meets the same stored database, which is how a next
 * start is played. The version is kept in the table META.
 */
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Migrations;
using Kestrova.SQLite;

namespace Kestrova.Nimbal.Tests.Core.Database;

public sealed class SqlDatabaseManagerTests : IDisposable
{
    private readonly HeadlessHost _host = new();

    public SqlDatabaseManagerTests() => Resources.Register("database", () => new DatabaseAsset("Test", []));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_new_database_gets_every_table_once_and_forgets_a_deleted_user_everywhere()
    {
        var database = Open(2, new Migration1(), new Migration2());
        // Running the first migration again by hand must neither fail nor double its rows, so the
        // property types stay at 5.
        new Migration1().Migrate(database);

        Assert.Equal(40, Count(database, "sqlite_master WHERE type = 'table'"));
        Assert.Equal(5, Count(database, "GAMES_PROPERTIES_TYPES"));
        Assert.Equal([2], Versions(database));

        database.Store("INSERT INTO USERS VALUES('ada', 'Ada', '', 'de', 0, 0, 0, 0);");
        database.Store("INSERT INTO CLIENT(USER_ID) VALUES('ada');");
        database.Store("INSERT INTO GAMES_SAVES VALUES('ada', 'save', 'summary', '', '', 0, 0);");
        // Execute answers a broken constraint with -1: first for a second client row of the same
        // user, then for a save whose user does not exist.
        Assert.Equal(-1, database.Execute("INSERT INTO CLIENT(USER_ID) VALUES('ada');"));
        Assert.Equal(-1, database.Execute("INSERT INTO GAMES_SAVES VALUES('nobody', 'save', 'summary', '', '', 0, 0);"));

        database.Store("DELETE FROM USERS;");
        Assert.Equal((0, 0), (Count(database, "CLIENT"), Count(database, "GAMES_SAVES")));
    }

    [Fact]
    public void A_failed_migration_leaves_the_last_good_version_for_the_next_start()
    {
        // Migration1 succeeds and Broken fails on the way from 1 to 2, so the next start has only
        // that second step left.
        var failure = Assert.Throws<DatabaseException>(() => Open(2, new Migration1(), new Broken()));
        Assert.Equal("SqlDatabaseManager.Migrate: migration from version'1' to '2' is failed!", failure.Message);

        var database = Open(2, new Migration1(), new Migration2());
        Assert.Equal([2], Versions(database));
        // Broken had already created this table, so its absence shows that the whole step was
        // rolled back.
        Assert.Equal(0, Count(database, "sqlite_master WHERE name = 'HALF_DONE'"));
    }

    [Fact]
    public void A_database_of_a_newer_game_is_opened_as_it_is()
    {
        // Version 3 is above the wanted 2, so the second Open must neither migrate nor lower it.
        Open(2, new Migration1(), new Migration2()).Store("UPDATE META SET DB_VERSION = 3;");
        Assert.Equal([3], Versions(Open(2, new Migration1(), new Migration2())));
    }

    [Fact]
    public void An_inner_rollback_takes_the_outer_writes_with_it()
    {
        var database = Open(1, new Migration1());
        // The schema already brings the game 'summary', so the inner insert fails on a duplicate.
        // That undoes 'outer' as well, and only the first row is left.
        Assert.Throws<AggregateException>(() => database.InTransaction(() =>
        {
            database.Store("INSERT INTO GAMES VALUES('outer');");
            database.InTransaction(() => database.Store("INSERT INTO GAMES VALUES('summary');"));
        }));
        Assert.Equal(1, Count(database, "GAMES"));
    }

    private static SqlDatabase Open(int version, params IDatabaseMigration[] migrations)
    {
        var database = SqlDatabase.Load("database");
        new SqlDatabaseManager(database, version, migrations).Initialize();
        return database;
    }

    /// <summary>
    /// The text goes in after FROM, so it may carry a WHERE clause too.
    /// </summary>
    private static int Count(SqlDatabase database, string what) =>
        database.Fetch($"SELECT COUNT(*) AMOUNT FROM {what};", new ColumnValueMapper<int>("AMOUNT"))[0];

    private static List<int> Versions(SqlDatabase database) =>
        database.Fetch("SELECT DB_VERSION FROM META;", new ColumnValueMapper<int>("DB_VERSION"));

    /// <summary>
    /// Fails only at its second statement, when the first has already changed the schema.
    /// </summary>
    private sealed class Broken : SchemaMigration
    {
        protected override IReadOnlyList<string> Statements => ["CREATE TABLE HALF_DONE(ID);", "CREATE NONSENSE;"];

        public override int GetMigrationVersion() => 2;
    }
}

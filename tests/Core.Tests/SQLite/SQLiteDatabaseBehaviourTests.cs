/*
 * Checks where SQLiteDatabaseBehaviour gets its database from: the packaged bytes on the first
 * run, the player's own file later, and the packaged bytes again if that file is damaged. Packaged
 * builds a small database whose single row holds a name, and NameIn reads that name back to tell
 * which source was used. The tests meet the behaviour's file in the PlayerData folder as
 * Game.bytes.
 */
using Kestrova.Engine;
using Kestrova.SQLite;

namespace Kestrova.Core.Tests.SQLite;

public sealed class SQLiteDatabaseBehaviourTests : IDisposable
{
    private readonly HeadlessHost _host = new(100, 100);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_packaged_database_seeds_the_first_run_only()
    {
        var first = Open(Packaged("first"));
        Assert.Equal("first", NameIn(first));
        first.Execute("UPDATE T SET NAME = 'played'");
        first.Object.Destroy();
        Assert.False(first.HasDatabaseConnection());

        var second = Open(Packaged("second"));
        // Open has already initialised it; a second call must neither fail nor bring back the
        // packaged data.
        second.Initialize();
        Assert.Equal("played", NameIn(second));

        second.Close();
        // After Close the behaviour still reports a connection, though commands on it throw. Only
        // destroying the object, as above, makes the answer false.
        Assert.True(second.HasDatabaseConnection());
        Assert.Throws<SQLiteException>(() => second.Execute("SELECT 1"));
    }

    [Fact]
    public void A_damaged_file_is_set_aside_and_the_game_starts_afresh()
    {
        // 5000 letters do not begin with SQLite's file header, so this cannot be opened as a
        // database.
        File.WriteAllText(PlayerData.PathOf("Game.bytes"), new string('x', 5000));

        Assert.Equal("fresh", NameIn(Open(Packaged("fresh"))));
        Assert.Single(Directory.GetFiles(PlayerData.Folder, "Game.bytes.damaged-*"));
    }

    private static SQLiteDatabaseBehaviour Open(byte[] packaged)
    {
        var database = new SceneObject("Database").Add<SQLiteDatabaseBehaviour>(it => it.DatabaseFile = new("Game", packaged));
        database.Initialize();
        return database;
    }

    private static byte[] Packaged(string name)
    {
        var path = PlayerData.PathOf("packaged-" + name);
        // The braces matter: the connection is closed before the file is read, so the bytes hold
        // the finished database.
        using (var db = new SQLiteConnection(path, isTraceEnabled: false))
        {
            db.Open();
            db.Execute("CREATE TABLE T (NAME TEXT)");
            db.Execute("INSERT INTO T VALUES (?)", name);
        }

        return File.ReadAllBytes(path);
    }

    private static string? NameIn(SQLiteDatabaseBehaviour database)
    {
        using var row = database.Query("SELECT NAME FROM T");
        return row.MoveNext() ? row.GetString("NAME") : null;
    }
}

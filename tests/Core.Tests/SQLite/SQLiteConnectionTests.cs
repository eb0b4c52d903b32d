/*
 * Runs SQLiteConnection and its row cursor against a real database file to pin down what callers
 * may rely on: return values, conversions, nesting of transactions and the text of errors. xUnit
 * builds a new instance for each test, so each gets its own randomly named file with an empty
 * ITEMS table. Tests about locks and visibility open a second connection to the same file. Count
 * is the shared way to see which rows a connection can read.
 */
using Kestrova.SQLite;

namespace Kestrova.Core.Tests.SQLite;

public sealed class SQLiteConnectionTests : IDisposable
{
    private readonly string _path = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
    private readonly SQLiteConnection _db;

    public SQLiteConnectionTests()
    {
        _db = new SQLiteConnection(_path, isTraceEnabled: false);
        _db.Open();
        _db.Execute("CREATE TABLE ITEMS (ID INTEGER PRIMARY KEY, NAME TEXT, DATA BLOB)");
    }

    /// <summary>
    /// The underlying type is long, so binding has to handle an enum that is not based on int.
    /// </summary>
    private enum Colour : long
    {
        Amber = 7,
    }

    public void Dispose()
    {
        // The connection has to let go of the file first, because Windows refuses to delete a file
        // that is still open.
        _db.Dispose();
        File.Delete(_path);
    }

    [Fact]
    public void Execute_counts_the_changed_rows_and_refuses_a_broken_constraint_with_minus_one()
    {
        Assert.Equal(1, _db.Execute("INSERT INTO ITEMS (ID, NAME) VALUES (?, ?)", 1, "a"));
        Assert.Equal(0, _db.Execute("UPDATE ITEMS SET NAME = 'b' WHERE ID = 2"));
        // ID 1 is taken since the first insert, so the primary key refuses the row. This is
        // answered with -1, while a locked database or an unknown table throws.
        Assert.Equal(-1, _db.Execute("INSERT INTO ITEMS (ID) VALUES (1)"));
        // A SELECT that runs without error also gives -1, so -1 alone does not prove that a
        // constraint was broken.
        Assert.Equal(-1, _db.Execute("SELECT * FROM ITEMS"));
    }

    [Fact]
    public void Arguments_come_back_as_they_were_bound()
    {
        var time = new DateTime(2024, 2, 29, 23, 5, 9);
        // Nine plain placeholders take the nine arguments in order. ?6 reuses the sixth,
        // long.MaxValue, and needs no argument of its own; its type "integer" shows that the
        // number was bound as a number and not as text.
        using var row = _db.Query(
            "SELECT ? AS I, ? AS T, ? AS N, ? AS B, ? AS D, ? AS L, ? AS E, ? AS F, ? AS W, typeof(?6) AS K, 'żółw' AS Z",
            5, "it's; DROP TABLE ITEMS; ☃", null, true, new byte[] { 1, 0, 2 }, long.MaxValue, Colour.Amber, 1.5m, time);

        Assert.True(row.MoveNext());
        Assert.Equal(5, row.GetInt("I"));
        Assert.Equal("it's; DROP TABLE ITEMS; ☃", row.GetString("T"));
        Assert.Null(row.GetString("N"));
        // A NULL column reads as null through GetString but as an empty array through
        // GetByteArray.
        Assert.Empty(row.GetByteArray("N"));
        Assert.True(row.GetBool("B"));
        Assert.Equal([1, 0, 2], row.GetByteArray("D"));
        Assert.Equal(long.MaxValue, row.GetLong("L"));
        Assert.Equal(7, row.GetInt("E"));
        // The enum was bound as 7, and 7 is not true: being other than zero is not enough for
        // GetBool.
        Assert.False(row.GetBool("E"));
        Assert.Equal(1.5f, row.GetFloat("F"));
        Assert.Equal("2024-02-29 23:05:09", row.GetString("W"));
        Assert.Equal("integer", row.GetString("K"));
        Assert.Equal("żółw", row.GetString("Z"));
        // Column names are matched by case, so "i" does not find "I".
        Assert.Throws<KeyNotFoundException>(() => row.GetInt("i"));
        // A char is not among the types that can be bound, and it is refused with an exception
        // rather than turned into text.
        Assert.Throws<NotSupportedException>(() => _db.Execute("SELECT ?", 'c'));
    }

    [Fact]
    public void A_cursor_ends_once_and_starts_again_after_a_reset()
    {
        _db.Execute("INSERT INTO ITEMS (ID) VALUES (1), (2)");
        // Two columns share the name ID. GetColumns lists the name once and the later column wins,
        // so row 2 reads as 20.
        using var row = _db.Query("SELECT ID, ID * 10 AS ID, NAME FROM ITEMS ORDER BY ITEMS.ID");

        Assert.Equal(["ID", "NAME"], row.GetColumns());
        Assert.True(row.MoveNext() && row.MoveNext());
        // Positions count from 1: two calls of MoveNext give position 2.
        Assert.Equal((2, 20), (row.GetPosition(), row.GetInt("ID")));
        Assert.False(row.MoveNext());
        // SQLite itself starts a statement over when it is stepped past its end, so this second
        // call checks that the cursor stays finished until Reset.
        Assert.False(row.MoveNext());

        row.Reset();
        Assert.True(row.MoveNext());
        Assert.Equal((1, 10), (row.GetPosition(), row.GetInt("ID")));

        row.Dispose();
        // Disposing twice is allowed; only reading afterwards throws.
        row.Dispose();
        Assert.Throws<ObjectDisposedException>(() => row.GetInt("ID"));
    }

    [Fact]
    public void Nested_transactions_commit_at_the_outermost_level_and_roll_back_whole()
    {
        // A second connection sees committed rows only, which makes it the witness for when the
        // data is really written.
        using var other = new SQLiteConnection(_path, isTraceEnabled: false);
        other.Open();

        _db.BeginTransaction();
        _db.BeginTransaction();
        _db.Execute("INSERT INTO ITEMS (ID) VALUES (1)");
        // This ends the inner level only. The other connection still counts 0 until the second
        // Commit closes the outer level.
        _db.Commit();
        Assert.Equal(0, Count(other));
        _db.Commit();
        Assert.Equal(1, Count(other));

        _db.BeginTransaction();
        _db.Execute("INSERT INTO ITEMS (ID) VALUES (2)");
        _db.BeginTransaction();
        // A rollback at the inner level dooms the whole transaction: the outer Commit that follows
        // does not throw, yet row 2 is gone and the count stays at 1.
        _db.Rollback();
        _db.Commit();
        Assert.Equal(1, Count(_db));
    }

    [Fact]
    public void A_commit_that_fails_says_so_and_can_be_rolled_back()
    {
        // SQLite leaves foreign keys unchecked unless a connection turns them on.
        _db.Execute("PRAGMA foreign_keys = ON");
        // A deferred constraint is checked at commit, so the insert of 99, which has no matching
        // item, passes and the failure falls on Commit.
        _db.Execute("CREATE TABLE PARTS (ITEM INTEGER REFERENCES ITEMS (ID) DEFERRABLE INITIALLY DEFERRED)");
        _db.BeginTransaction();
        _db.Execute("INSERT INTO PARTS VALUES (99)");

        var failure = Assert.Throws<SQLiteException>(_db.Commit);
        // SQLite keeps the transaction open when a commit fails this way, so the rollback still
        // has something to undo and PARTS ends up empty.
        _db.Rollback();

        Assert.Equal("SQLite Constraint: FOREIGN KEY constraint failed", failure.Message);
        Assert.Equal(0, Count(_db, "PARTS"));
    }

    [Fact]
    public void A_locked_database_is_an_error_not_an_empty_answer()
    {
        using var other = new SQLiteConnection(_path, isTraceEnabled: false);
        other.Open();
        // The exclusive lock keeps the first connection from reading as well as writing. Both must
        // throw Busy, since 0 or -1 would look like a real answer.
        other.Execute("BEGIN EXCLUSIVE");

        Assert.Equal(SQLite3.Result.Busy, Assert.Throws<SQLiteException>(() => Count(_db)).Result);
        Assert.Equal(SQLite3.Result.Busy, Assert.Throws<SQLiteException>(() => _db.Execute("DELETE FROM ITEMS")).Result);
    }

    [Fact]
    public void Mistakes_carry_the_code_and_the_message()
    {
        Assert.Equal("SQLite Error: no such table: NOWHERE", Assert.Throws<SQLiteException>(() => _db.Query("SELECT * FROM NOWHERE")).Message);

        // The path treats the database file as if it were a folder, so nothing can be opened there
        // and SQLite reports code 14.
        using var missing = new SQLiteConnection(Path.Combine(_path, "x"), isTraceEnabled: false);
        Assert.StartsWith("SQLite 14: Could not open database file: ", Assert.Throws<SQLiteException>(missing.Open).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void A_closed_database_refuses_calls_and_forgets_its_transaction()
    {
        _db.BeginTransaction();
        _db.Execute("INSERT INTO ITEMS (ID) VALUES (1)");
        // This cursor is deliberately left open across Close, and disposing it afterwards must not
        // throw.
        using var open = _db.Query("SELECT * FROM ITEMS");
        _db.Close();

        Assert.Equal("SQLite Error: Cannot create commands from unopened database", Assert.Throws<SQLiteException>(() => _db.Execute("SELECT 1")).Message);
        open.Dispose();

        _db.Open();
        // The insert was never committed, so closing dropped it. The Begin and Rollback below then
        // show that the nesting level starts from zero again after reopening.
        Assert.Equal(0, Count(_db));
        _db.BeginTransaction();
        _db.Execute("INSERT INTO ITEMS (ID) VALUES (1)");
        _db.Rollback();
        Assert.Equal(0, Count(_db));
    }

    /// <summary>
    /// The table name goes into the SQL text because SQLite cannot bind names as parameters, so
    /// pass only fixed names. COUNT(*) yields one row even for an empty table, which is why the
    /// answer of MoveNext is ignored.
    /// </summary>
    private static int Count(SQLiteConnection db, string table = "ITEMS")
    {
        using var row = db.Query($"SELECT COUNT(*) AS N FROM {table}");
        row.MoveNext();
        return row.GetInt("N");
    }
}

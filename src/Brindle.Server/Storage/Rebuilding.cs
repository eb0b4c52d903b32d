/*
 * Creates the tables in an empty database and carries rows over one by one, checking each against
 * its columns before an ordinary INSERT. Repair and TryRenew are the ways in: both open the two
 * files, let Begin create the tables within a transaction, call Carry table by table and commit.
 * Repair also fills gaps from the daily copy, then removes rows whose player is missing. If
 * something throws before the commit, Dispose closes the connection and the new file keeps none of
 * the rows.
 */
using System.Globalization;
using Kestrova.Engine;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Storage;

/// <summary>Fills a new database file with every row that can still be read in an old one.</summary>
internal sealed class Rebuilding : IDisposable
{
    private const int MostNamed = 100;

    private readonly SQLiteConnection _connection;
    private readonly Tables _new;
    private readonly DamagedFile _old;
    /// <summary>
    /// Root pages in the new file by table name, set by Begin. The keys decide which tables are
    /// carried over.
    /// </summary>
    private Dictionary<string, int> _roots = [];

    private Rebuilding(string from, string to)
    {
        _old = new(from);
        _connection = DatabaseFile.Connect(to);
        _new = new(_connection);
    }

    /// <summary>Repairs what is damaged. Rows that can not be read are as they were in the copy.</summary>
    public static void Repair(string damaged, string copy, string to)
    {
        using var rebuilding = new Rebuilding(damaged, to);
        using var earlier = File.Exists(copy) ? new DamagedFile(copy) : null;
        // The tables start in the version that the rows were stored in, so that the columns match.
        // Schema.Renew runs the later steps over the carried rows when DatabaseFile opens the
        // result.
        rebuilding.Begin(rebuilding._old.Version ?? earlier?.Version);
        var incomplete = rebuilding.CarryOver();
        if (incomplete.Count > 0 && earlier is not null)
            rebuilding.FillUp(incomplete, earlier, File.GetLastWriteTimeUtc(copy));
        // Has to follow FillUp, which can bring back a missing player and also deletes players
        // without a cascade, as foreign keys are off.
        rebuilding.DropWhatBelongsToNobody();
        rebuilding._connection.Commit();
    }

    /// <summary>Gives a sound file of an earlier server the map that a repair needs.</summary>
    /// <returns>False when not all of it could be carried over.</returns>
    public static bool TryRenew(string sound, string to)
    {
        using var rebuilding = new Rebuilding(sound, to);
        rebuilding.Begin(rebuilding._old.Version);
        var roots = rebuilding._old.FindTables(rebuilding._roots);
        // Stops at the first table with a loss, so a partly filled file may be committed. The
        // caller uses it only when the result is true.
        var isComplete = rebuilding._roots.Keys.All(table => rebuilding.Carry(rebuilding._old, roots, rebuilding._new, table) is { Unreadable: 0, Refused: 0 });
        rebuilding._connection.Commit();
        return isComplete;
    }

    public void Dispose()
    {
        _connection.Dispose();
        _old.Dispose();
    }

    private void Begin(int? version)
    {
        _new.Change("PRAGMA foreign_keys = OFF"); // a row may come before the one that it belongs to
        _connection.BeginTransaction();
        // With 0 as the goal no step would run and there would be no table to fill, so 0 is
        // treated like null.
        Schema.Renew(_new, version is > 0 ? version.Value : Schema.Latest);
        _roots = _new
            .All(
                row => (Name: row.GetString("name")!, Root: row.GetInt("rootpage")),
                "SELECT name, rootpage FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'")
            .ToDictionary(table => table.Name, table => table.Root);
    }

    /// <returns>The tables that lack something.</returns>
    private List<string> CarryOver()
    {
        List<string> incomplete = [];
        var roots = _old.FindTables(_roots);
        foreach (var table in _roots.Keys)
        {
            var (carried, refused, unreadable) = Carry(_old, roots, _new, table);
            EngineLog.Warning($"Repair: {carried} rows of {table} were kept, {refused + unreadable} pages or rows could not be read.");
            if (refused + unreadable > 0)
                incomplete.Add(table);
        }

        return incomplete;
    }

    private void FillUp(List<string> tables, DamagedFile copy, DateTime copiedAt)
    {
        // The copy may be of another version than the new file. These empty tables only tell which
        // columns its rows have.
        using var design = new SQLiteConnection(":memory:", isTraceEnabled: false);
        design.Open();
        Schema.Renew(new(design), copy.Version is > 0 and var version ? version : Schema.Latest);

        // Taken before the copy's rows go in. They get new rowids above the highest: if that is
        // 40, they start at 41, and the DELETE below spares the players up to 40.
        var lastPlayer = _new.Number("SELECT max(rowid) AS value FROM players");
        var roots = copy.FindTables(_roots);
        foreach (var table in tables)
        {
            // Rows that are already in the new file win over the copy's, because the INSERT
            // ignores duplicates.
            var (carried, _, _) = Carry(copy, roots, new(design), table);
            EngineLog.Warning(string.Create(CultureInfo.InvariantCulture, $"Repair: {carried} rows of {table} came from the copy of {copiedAt:yyyy-MM-dd HH:mm} UTC."));
        }

        // Everybody has money. Who has none left the game after the copy was made.
        _new.Change("DELETE FROM players WHERE rowid > ? AND device IS NOT NULL AND id NOT IN (SELECT player FROM money)", lastPlayer);
    }

    private void DropWhatBelongsToNobody()
    {
        // REFERENCES players names no column, so the key is looked up in the parent's primary key,
        // here id.
        var references = _new.All(
            row => (Table: row.GetString("name")!, Column: row.GetString("from")!, Parent: row.GetString("table")!, Key: row.GetString("key")!),
            """
            SELECT child.name AS name, reference."from" AS "from", reference."table" AS "table", (SELECT name FROM pragma_table_info(reference."table") WHERE pk = 1) AS key
            FROM sqlite_schema AS child, pragma_foreign_key_list(child.name) AS reference WHERE child.type = 'table'
            """);
        HashSet<string> lost = [];
        foreach (var (table, column, parent, key) in references)
        {
            var isOrphan = $"{column} NOT IN (SELECT {key} FROM {parent})";
            // Read before the DELETE removes them. The set counts an account once, even when
            // several tables had rows of it.
            lost.UnionWith(_new.All(row => row.GetString(column)!, $"SELECT DISTINCT {column} FROM {table} WHERE {isOrphan}"));
            if (_new.Change($"DELETE FROM {table} WHERE {isOrphan}") is > 0 and var rows)
                EngineLog.Warning($"Repair: {rows} rows of {table} belonged to lost accounts.");
        }

        if (lost.Count > 0)
            EngineLog.Error($"Repair: {lost.Count} accounts are lost. Their players will begin anew: {string.Join(", ", lost.Take(MostNamed))}");
        if (_new.Number("SELECT count(*) AS value FROM players WHERE device IS NOT NULL AND id NOT IN (SELECT player FROM money)") is > 0 and var poor)
            EngineLog.Error($"Repair: {poor} players have lost all their money.");
    }

    /// <param name="design">Has the same tables as the file, which may be of an earlier version.</param>
    private (int Carried, int Refused, int Unreadable) Carry(DamagedFile from, Dictionary<string, int> roots, Tables design, string table)
    {
        // A table that is not found counts as one unreadable part, so Repair turns to the copy for
        // it and TryRenew returns false.
        if (!roots.TryGetValue(table, out var root))
            return (0, 0, 1);

        var hasRowId = design.Number("SELECT wr AS value FROM pragma_table_list(?)", table) == 0;
        var columns = FindColumns(design, table);
        // In entries, competition, season and player have keys 1, 2 and 3 and come first. The
        // others have 0 and keep their declared order, as OrderBy is stable.
        if (!hasRowId)
            columns = [.. columns.OrderBy(static column => column.Key > 0 ? column.Key : int.MaxValue)]; // as they are stored

        var number = hasRowId ? columns.FindIndex(static column => column.IsRowId) : -1;
        var kept = FindColumns(_new, table).Select(static column => column.Name).ToHashSet();
        var (carried, refused) = (0, 0);
        var unreadable = from.Read(root, hasRowId, (id, values) =>
        {
            // The record holds null for such a key, so its value is put back from the row's
            // number.
            if (number >= 0 && number < values.Length)
                values[number] ??= id;
            // Zip stops at the shorter side. A mini_games row of three values leaves out day and
            // plays, which get their default 0.
            if (values.Length <= columns.Count && TryInsert(table, [.. columns.Zip(values)], kept))
                carried++;
            else
                refused++;
        });
        return (carried, refused, unreadable);
    }

    private static List<Column> FindColumns(Tables tables, string table) => tables.All(
        row => new Column(row.GetString("name")!, row.GetString("type")!, row.GetInt("pk")), "SELECT name, type, pk FROM pragma_table_info(?)", table);

    /// <param name="row">Has fewer values than the table when it was stored before a column was added.</param>
    private bool TryInsert(string table, List<(Column Column, object? Value)> row, HashSet<string> kept)
    {
        if (row.Any(static field => !field.Column.CanHold(field.Value)))
            return false;

        // For example unfinished_games, when the copy is of version 3 and the new file of version
        // 4.
        row.RemoveAll(field => !kept.Contains(field.Column.Name));
        var names = string.Join(", ", row.Select(static field => field.Column.Name));
        var places = string.Join(", ", Enumerable.Repeat("?", row.Count));
        // A row that breaks a UNIQUE, NOT NULL or CHECK rule, such as money with the amount -5, is
        // skipped without an exception and counts as refused.
        return _new.Change($"INSERT OR IGNORE INTO {table} ({names}) VALUES ({places})", [.. row.Select(static field => field.Value)]) > 0;
    }

    /// <summary>
    /// Key is the place in the primary key from 1, or 0 outside it. REAL also accepts a long
    /// because SQLite stores whole numbers such as 3.0 as integers.
    /// </summary>
    private readonly record struct Column(string Name, string Type, int Key)
    {
        /// <summary>SQLite keeps such a key as the row's number alone.</summary>
        public bool IsRowId => Type == "INTEGER" && Key == 1;

        /// <summary>Bytes that only look like a row seldom have the right kinds of values.</summary>
        public bool CanHold(object? value) => value switch
        {
            null => true,
            string => Type == "TEXT",
            byte[] => Type == "BLOB",
            long => Type is "INTEGER" or "REAL",
            _ => Type == "REAL",
        };
    }
}

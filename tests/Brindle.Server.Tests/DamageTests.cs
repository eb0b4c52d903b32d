/*
 * Damages database files in a temporary folder, opens them again through Database and compares the
 * rows. Most tests take the same path: Populate writes the players and leaves a copy beside the
 * data, Read notes the rows, bytes are spoiled while no server runs, and opening and disposing the
 * database carries out the repair. Restore puts back a known file between rounds, and the copy is
 * deleted where the repair has to do without it. Page numbers and offsets follow the file format
 * of SQLite.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Text;
using Kestrova.Brindle.Server.Storage;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Tests;

/// <summary>Breaks a database of a few thousand rows, and compares what is left with what was there.</summary>
public sealed class DamageTests : IDisposable
{
    /// <summary>
    /// Must be the page size of the database itself, as the offsets for breaking pages are worked
    /// out from it.
    /// </summary>
    private const int PageSize = 4096;
    private const int Players = 2000;

    /// <summary>More rows than this don't fit into a page.</summary>
    private const int MostRowsOfAPage = 90;

    private static readonly string[] s_tables = ["players", "money", "belongings", "messages"];

    private readonly string _folder = Directory.CreateTempSubdirectory("brindle-damage-").FullName;
    /// <summary>
    /// Stands still unless a test moves it, so no daily copy falls due in between.
    /// </summary>
    private readonly TravellingClock _clock = new();

    /// <summary>DAMAGES=500 breaks it more often than there is time for every day.</summary>
    private static int Damages => int.TryParse(Environment.GetEnvironmentVariable("DAMAGES"), CultureInfo.InvariantCulture, out var damages) ? damages : 8;

    private string Data => Path.Combine(_folder, "Brindle.db");

    private string Copy => Data + ".copy";

    [Fact]
    public async Task Without_a_copy_only_the_rows_of_broken_pages_are_lost()
    {
        await Populate();
        // Without the copy, the repair has only the damaged file to take rows from.
        File.Delete(Copy);
        var before = Read();
        var sound = File.ReadAllBytes(Data);
        for (var seed = 0; seed < Damages; seed++)
        {
            Restore(sound);
            var broken = Break(new Random(seed));

            // The repair belongs to opening, and disposing waits for its end, so the file can be
            // read right after.
            await Open().DisposeAsync();

            var after = Read();
            var lostPlayers = before["players"].Count - after["players"].Count;
            foreach (var (table, rows) in before)
            {
                // What is left must have been there before; a row that was changed or made up by
                // the damage fails here.
                Assert.Empty(after[table].Except(rows));
                // A lost player takes along what belongs to him: his money is in two currencies.
                var lost = rows.Count - after[table].Count - (table == "players" ? 0 : table == "money" ? 2 * lostPlayers : lostPlayers);
                // With 10 lost players, 20 rows of money and 10 of belongings are set aside as
                // their due. Beyond that, 3 broken pages may cost at most 270 rows of a table.
                Assert.True(lost <= MostRowsOfAPage * broken, $"seed {seed}: {lost} of {rows.Count} rows of {table} are lost by {broken} pages");
            }
        }
    }

    [Fact]
    public async Task With_a_copy_nobody_is_lost()
    {
        await Populate();
        var before = Read();
        var sound = File.ReadAllBytes(Data);
        for (var seed = 0; seed < Damages; seed++)
        {
            Restore(sound);
            Break(new Random(seed));

            await Open().DisposeAsync();

            // Here nothing at all may be missing, since the copy can fill each gap.
            AssertSame(before, $"seed {seed}");
        }

        // The worst case: nothing is left but the copy.
        Restore([]);
        await Open().DisposeAsync();
        AssertSame(before, "an empty file");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_copy_of_an_earlier_server_serves_as_well(bool isRenewed)
    {
        using (var copy = new SQLiteConnection(Copy, isTraceEnabled: false))
        {
            copy.Open();
            // Builds the copy in the older layout, in which a row of mini_games has three values.
            Schema.Renew(new(copy), 1);
            copy.Execute("INSERT INTO players VALUES ('ada', 'user', NULL, 'Ada', '', 'DE', 2, 0, 5, 6)");
            copy.Execute("INSERT INTO mini_games VALUES ('ada', 'wheel', 7)");
        }

        if (isRenewed)
            File.Copy(Copy, Data);
        // In the first case there is no data file yet, only the copy; in the second this opening
        // brings the file up to date before it is broken.
        await Open().DisposeAsync();
        if (isRenewed)
        {
            // Loses both tables in the renewed file, so rows of the old layout have to fit into
            // the new one.
            Overwrite(RootOf("players"));
            Overwrite(RootOf("mini_games"));
            await Open().DisposeAsync();
        }

        Assert.Contains("Ada", Assert.Single(Read()["players"]), StringComparison.Ordinal);
        using var connection = new SQLiteConnection(Data, isTraceEnabled: false);
        connection.Open();
        // The 7 was stored as available_at. The sum stays 7 only if plays has become 0; a null
        // would make the whole sum null.
        Assert.Equal(7, new Tables(connection).Number("SELECT available_at + plays AS value FROM mini_games"));
    }

    [Fact]
    public async Task A_repair_that_was_broken_off_is_finished()
    {
        await Populate();
        File.Delete(Copy);
        var before = Read();
        // The state after a stop between two steps: the repaired file is complete but doesn't have
        // its final name yet.
        File.Move(Data, Data + ".repaired");
        // This leftover log belongs to the damaged file and must not be applied to the repaired
        // one.
        await File.WriteAllTextAsync(Data + "-wal", "of the damaged file");

        await Open().DisposeAsync();

        AssertSame(before, "a second start");
    }

    [Fact]
    public async Task Who_left_after_the_copy_was_made_does_not_come_back()
    {
        await Populate();
        await using (var database = Open())
            await database.Run(call => call.Tables.Change("DELETE FROM players WHERE name = 'Zoë 7'"));
        var before = Read();
        // The table is lost after the deletion, so the players have to come from a copy that still
        // knows Zoë 7.
        Overwrite(RootOf("players"));

        await Open().DisposeAsync();

        AssertSame(before, "a deleted player");
    }

    [Fact]
    public async Task What_stands_only_in_the_log_of_a_killed_server_is_kept()
    {
        await Populate();
        var database = Open();
        await database.Run(call => call.Tables.Change("UPDATE money SET amount = 77"));
        // Both files are read while the database is open, because closing it would move the log
        // into the data file and remove it.
        var left = new[] { Data, Data + "-wal" }.Select(File.ReadAllBytes).ToArray();
        var before = Read();
        await database.DisposeAsync();
        File.Delete(Copy);
        // Restore deletes the log too, so the saved one has to be written after it.
        Restore(left[0]);
        File.WriteAllBytes(Data + "-wal", left[1]);
        // The first page holds the header and the list of tables, without which SQLite can't open
        // the file.
        Overwrite(1);

        await Open().DisposeAsync();

        AssertSame(before, "the log");
    }

    [Fact]
    public async Task A_broken_index_is_found_by_the_daily_copy_and_costs_nothing()
    {
        await Populate();
        var before = Read();
        // Only the index is spoiled and the table stays whole, so the rows can still be read one
        // by one and no loss is excused.
        RenameInIndex("user-"u8);
        // A day later the next copy is due, and making it is what brings the damage to light.
        _clock.Wait(TimeSpan.FromDays(1));

        await using (var database = Open())
        {
            await database.Run(static _ => 0);
            // The check runs beside the calls, so the test goes on calling until the damaged file
            // has been set aside.
            while (Directory.GetFiles(_folder, "*.damaged-*").Length == 0)
            {
                await Task.Delay(20);
                await database.Run(static _ => 0);
            }
        }

        AssertSame(before, "an index");
        // The copy bears the time of the test's clock, which shows that a new one was made after
        // the repair.
        Assert.Equal(_clock.GetUtcNow().UtcDateTime, File.GetLastWriteTimeUtc(Copy));
    }

    [Fact]
    public async Task A_file_of_an_earlier_server_gets_a_map_of_its_pages()
    {
        // Messages of up to 29400 letters don't fit into one page, so chains of further pages have
        // to survive the change as well.
        await Populate(longest: 30_000);
        var before = Read();
        using (var connection = new SQLiteConnection(Data, isTraceEnabled: false))
        {
            connection.Open();
            connection.Execute("PRAGMA auto_vacuum = NONE");
            // SQLite changes auto_vacuum of an existing database only when the whole file is
            // rewritten.
            connection.Execute("VACUUM");
        }

        Assert.Equal(0, AutoVacuum());
        await Open().DisposeAsync();

        // 0 means none and 2 incremental; opening the file has to turn one into the other.
        Assert.Equal(2, AutoVacuum());
        AssertSame(before, "an earlier file");
        // The change isn't a repair, so no file may be set aside as damaged.
        Assert.Empty(Directory.GetFiles(_folder, "*.damaged-*"));

        int AutoVacuum()
        {
            using var connection = new SQLiteConnection(Data, isTraceEnabled: false);
            connection.Open();
            return new Tables(connection).First(row => row.GetInt("auto_vacuum"), "PRAGMA auto_vacuum");
        }
    }

    [Fact]
    public async Task Only_the_owner_can_read_the_files()
    {
        if (OperatingSystem.IsWindows())
            return;

        // Opens the folder to everybody, so that the files can't owe their protection to it.
        File.SetUnixFileMode(_folder, (UnixFileMode)0b111_111_111);
        await File.WriteAllTextAsync(Data + ".damaged-earlier", "old");
        // A file that is no database forces a repair, so the check also covers the files which
        // that leaves behind.
        await File.WriteAllTextAsync(Data, "no database");

        await using var database = Open();
        await database.Run(call => call.Tables.Change("DELETE FROM players"));
        // The copy is made beside the calls, so its file has to be waited for.
        while (!File.Exists(Copy))
            await Task.Delay(20);

        // The log exists only while the database is open; this makes sure that it is among the
        // files checked below.
        Assert.Contains(Data + "-wal", Directory.GetFiles(_folder));
        // The name is part of both sides, so a failure tells which file has the wrong rights.
        foreach (var file in Directory.GetFiles(_folder))
            Assert.Equal((file, UnixFileMode.UserRead | UnixFileMode.UserWrite), (file, File.GetUnixFileMode(file)));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private Database Open() => new(Data, HouseRules.Load(), _clock);

    private async Task Populate(int longest = 900)
    {
        await using var database = Open();
        await database.Run(call =>
        {
            var random = new Random(1); // the same pages every time
            for (var player = 0; player < Players; player++)
            {
                var device = new byte[16];
                random.NextBytes(device);
                // The id is the device in hexadecimal, so it is as repeatable as the random
                // numbers.
                var id = Convert.ToHexStringLower(device);
                call.Tables.Change(
                    "INSERT INTO players (id, user_id, device, name, avatar, country, created_at, updated_at) VALUES (?1, 'user-' || ?1, ?2, ?3, '', 'DE', ?4, ?4)",
                    id,
                    device,
                    $"Zoë {player}",
                    call.Now - (player * 1_000_000L));
                // Two rows for each player, which is why a lost player accounts for two lost rows
                // of money.
                call.Tables.Change("INSERT INTO money (player, currency, amount) VALUES (?1, 'chips', ?2), (?1, 'tickets', 1)", id, player * 1000L);
                call.Tables.Change("INSERT INTO belongings (player, item, amount) VALUES (?1, 'style-1', 1)", id);
                // The lengths repeat after 50 players: with 900 they go from 0 to 882 letters, so
                // pages hold different numbers of rows.
                call.Tables.Change("INSERT INTO messages (player, id, received_at, content) VALUES (?1, 'welcome', 5, ?2)", id, new string('x', player % 50 * longest / 50));
            }

            return true;
        });
    }

    private void Restore(byte[] content)
    {
        // A log or a repaired file of the last round would be taken for part of this one, so only
        // the copy stays.
        foreach (var file in Directory.GetFiles(_folder).Where(file => file != Copy))
            File.Delete(file);
        File.WriteAllBytes(Data, content);
    }

    /// <summary>
    /// Spoils one to five pages and returns the number of attempts. The same page may be hit twice,
    /// so this is the most that can be broken.
    /// </summary>
    private int Break(Random random)
    {
        using var file = File.OpenWrite(Data);
        var count = random.Next(1, 6);
        for (var page = 0; page < count; page++)
        {
            // Shorter than a page and written from its beginning, the noise destroys the page's
            // head but never reaches the next page. Half of the time it is zeros.
            var noise = new byte[random.Next(100, PageSize)];
            if (random.Next(2) == 0)
                random.NextBytes(noise);
            file.Position = random.NextInt64(file.Length / PageSize) * PageSize;
            file.Write(noise);
        }

        return count;
    }

    /// <summary>
    /// Fills a page with zeros. SQLite counts pages from 1, so page 3 begins at byte 8192.
    /// </summary>
    private void Overwrite(int page)
    {
        using var file = File.OpenWrite(Data);
        file.Position = (page - 1L) * PageSize;
        file.Write(new byte[PageSize]);
    }

    /// <summary>Changes the first letter of the first entry of an index page, which no longer fits its row then.</summary>
    private void RenameInIndex(ReadOnlySpan<byte> beginning)
    {
        const byte indexLeaf = 10;
        const int longestHead = 8;
        var content = File.ReadAllBytes(Data);
        // Begins with the second page, as the first one has the file header in front and is laid
        // out differently.
        for (var page = PageSize; page < content.Length; page += PageSize)
        {
            // In a leaf page the list of entries begins at byte 8, and its first number is the
            // place of the first entry within the page.
            var entry = page + BinaryPrimitives.ReadUInt16BigEndian(content.AsSpan(page + 8));
            if (content[page] != indexLeaf || entry + longestHead + beginning.Length > content.Length)
                continue;

            // The text follows a few bytes of lengths and types, so only the beginning of the
            // entry is searched.
            var found = content.AsSpan(entry, longestHead + beginning.Length).IndexOf(beginning);
            if (found < 0)
                continue;

            // Turns "user-" into "vser-": the page stays readable, but the entry no longer agrees
            // with the row it points to.
            content[entry + found]++;
            File.WriteAllBytes(Data, content);
            return;
        }

        Assert.Fail("There is no such index.");
    }

    /// <summary>
    /// Asks the file itself, as the page where a table begins depends on how the file was built.
    /// </summary>
    private int RootOf(string name)
    {
        using var connection = new SQLiteConnection(Data, isTraceEnabled: false);
        connection.Open();
        return new Tables(connection).First(row => row.GetInt("rootpage"), "SELECT rootpage FROM sqlite_schema WHERE name = ?", name);
    }

    /// <summary>
    /// Reads through a connection of its own, so it also works while the server has the file open.
    /// Each row becomes one text of its raw bytes, and as sets they can be compared whatever their
    /// order.
    /// </summary>
    private Dictionary<string, HashSet<string>> Read()
    {
        using var connection = new SQLiteConnection(Data, isTraceEnabled: false);
        connection.Open();
        var tables = new Tables(connection);
        return s_tables.ToDictionary(table => table, table => tables.All(
            row => string.Join('|', row.GetColumns().Select(column => Encoding.Latin1.GetString(row.GetByteArray(column)))), $"SELECT * FROM {table}").ToHashSet());
    }

    private void AssertSame(Dictionary<string, HashSet<string>> before, string after)
    {
        var now = Read();
        // The sets must be equal, so an extra row fails as well as a missing one.
        Assert.All(before, table => Assert.True(table.Value.SetEquals(now[table.Key]), $"{table.Key} differs after {after}"));
    }
}

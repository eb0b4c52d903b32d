/*
 * Checks how the cache file fares over several runs of the game: it is kept, emptied for a new
 * version of the tables, replaced when unusable, and done without when it cannot be written. Each
 * call of Play stands for one run, with its own host but the same temporary folder, so only what
 * is on disk passes from one call to the next.
 */
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Repositories;
using Kestrova.Engine;
using Kestrova.SQLite;

namespace Kestrova.Common.Tests.Data.Database;

public sealed class CacheFileTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("brindle-cache-").FullName;

    private string FilePath => Path.Combine(_folder, "Cache.bytes");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void What_is_cached_outlasts_the_game_but_not_a_new_version_of_the_tables()
    {
        Play(13, static () => CommonDatabase.Players.InsertOrIgnore("ada", "user"));
        Play(13, static () => Assert.NotNull(CommonDatabase.Players.SelectPlayer("ada")));
        Play(14, static () => Assert.Null(CommonDatabase.Players.SelectPlayer("ada")));
        Play(14, CheckThatItWorks);
        // A change of version is no damage, so the old file must not be set aside under another
        // name.
        Assert.Empty(Directory.GetFiles(_folder, "*damaged*"));
    }

    [Theory]
    [InlineData("no database")]
    [InlineData("a damaged page")]
    [InlineData("foreign tables")]
    public void A_file_that_can_not_be_used_is_set_aside_and_the_cache_made_anew(string fault)
    {
        // The 2000 rows make the file large enough for the damage below: 8192 bytes from its
        // middle on fit only into a file of at least 16,384 bytes.
        Play(13, static () => CommonDatabase.Currency.InsertCurrencies(Enumerable.Range(0, 2000).Select(static id => $"currency {id}")));
        switch (fault)
        {
            case "no database":
                File.WriteAllText(FilePath, new string('?', 10_000));
                break;
            case "a damaged page":
                var bytes = File.ReadAllBytes(FilePath);
                bytes.AsSpan(bytes.Length / 2, 8192).Fill(0xAB);
                File.WriteAllBytes(FilePath, bytes);
                break;
            default:
                // The file stays a valid database here, but its META table no longer has the
                // expected columns.
                using (var connection = new SQLiteConnection(FilePath, isTraceEnabled: false))
                {
                    connection.Open();
                    connection.Execute("DROP TABLE META;");
                    connection.Execute("CREATE TABLE META(OTHER TEXT);");
                }

                break;
        }

        Play(13, CheckThatItWorks);
        Assert.Single(Directory.GetFiles(_folder, "Cache.bytes.damaged-*"));
        // Finding "bob" in a further run proves that the new cache is written to disk, and not
        // merely held in memory.
        Play(13, static () => Assert.NotNull(CommonDatabase.Players.SelectPlayer("bob")));
    }

    [Fact]
    public void Where_no_file_can_be_written_the_cache_lasts_until_the_game_ends()
    {
        // A folder that bears the file's name keeps a file from being opened or created there.
        Directory.CreateDirectory(FilePath);
        Play(13, CheckThatItWorks);
    }

    private static void CheckThatItWorks()
    {
        CommonDatabase.Players.InsertOrIgnore("bob", "user");
        Assert.NotNull(CommonDatabase.Players.SelectPlayer("bob"));
    }

    private void Play(int version, Action play)
    {
        using var host = new HeadlessHost(dataFolder: _folder);
        // Initialize has to fail until Create has named the database. As this holds for every run,
        // nothing of the previous run's database may be left over.
        Assert.Throws<InvalidOperationException>(new DatabaseRepository().Initialize);
        CommonDatabase.Create("Cache", version);
        new DatabaseRepository().Initialize();
        play();
    }
}

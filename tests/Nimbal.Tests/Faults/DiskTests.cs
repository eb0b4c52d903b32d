/*
 * Plays a household's game on a broken disk: a damaged database file, a folder or journal that
 * cannot be written, a full disk, and rows changed by hand. The action given to Restart alters the
 * disk before the next game opens its database. The tests then check what the cloud restores, what
 * lives on in memory, and that nothing is counted twice.
 */
using System.Buffers.Binary;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.SQLite;

namespace Kestrova.Nimbal.Tests.Faults;

public sealed class DiskTests
{
    /// <summary>
    /// A marker and no real page: Damage looks up the page to hit in the file itself.
    /// </summary>
    private const int SchemaPage = -1;

    /// <summary>
    /// The damage starts at the first page, at the fourth, or at a page of the table descriptions.
    /// The last case stores a save of 5,000,000 characters first.
    /// </summary>
    [Theory]
    [InlineData(0, 20, 0)]
    [InlineData(3, 20, 0)]
    [InlineData(SchemaPage, 1, 5_000_000)]
    public void A_damaged_database_is_set_aside_and_refilled_from_the_cloud(int damagedFrom, int pages, int size)
    {
        using var home = Household.Playing();
        home.Game.GetGamesService().SaveGame("classic", "classic", new string('x', size));
        home.Game.GetWalletsService().EditBalance("lightbulbs", 37);
        home.Game.GetGamesService().SaveGameStatistics("classic", [new("max_score", new PropertyValue(1234))]);
        // Settle comes before the damage, because only what has reached the cloud can be restored
        // from it.
        var player = home.Settle().UserId;

        home.Restart(() => Damage(home.DatabaseFile, damagedFrom, pages));

        Assert.NotEmpty(Directory.GetFiles(home.DataFolder, "NimbalSqlDatabase.bytes.damaged-*"));
        Assert.Equal(player, home.UserId);
        // A player starts with 5 lightbulbs, and 37 were added above.
        Assert.Equal(42, home.Wait(home.Game.GetWalletsService().GetWallets(DataSource.Remote)).Single().Balance);
        var profile = home.Wait(home.Game.GetUsersService().GetMyUserProfile(DataSource.Remote))!.Value;
        Assert.Contains(profile.UserGameStatistics, item => item.GamePropertyValue.PropertyValue == new PropertyValue(1234));
    }

    [Fact]
    public void Where_nothing_can_be_written_the_player_still_plays_and_keeps_it_once_that_changes()
    {
        // A file where the data folder should be refuses even an administrator.
        var folder = Directory.CreateTempSubdirectory("readonly-").FullName;
        File.WriteAllText(Path.Combine(folder, "phone"), string.Empty);
        try
        {
            using var home = Household.Playing(folder);
            home.Game.GetGamesService().SaveGame("classic", "classic", "played");
            Assert.Equal("played", home.Game.GetGamesService().GetGameSave("classic")!.Value.Data);
            Assert.Contains(home.Log, line => line.Contains("last only until the game ends", StringComparison.Ordinal));

            // Now the data folder can be created, and the restarted game has to bring along the
            // save that existed only in memory.
            File.Delete(Path.Combine(folder, "phone"));
            home.Restart();
            Assert.Equal("played", home.Game.GetGamesService().GetGameSave("classic")!.Value.Data);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_sent_while_nothing_could_be_stored_is_not_sent_again(bool isKilled)
    {
        using var home = Household.Playing();
        home.AddLightbulbs(+10);
        // The +5 is made offline, so it is still waiting to be sent when the database becomes
        // unusable.
        home.Cloud.IsOffline = true;
        home.AddLightbulbs(+5);

        // Without room for its journal SQLite writes nothing.
        home.Restart(() => Directory.CreateDirectory(home.DatabaseFile + "-wal"));
        Assert.Contains(home.Log, line => line.Contains("last only until the game ends", StringComparison.Ordinal));
        home.AddLightbulbs(+1);
        // A failing call in the middle of the unstored changes forces a retry, which must not
        // count anything twice.
        home.Cloud.FailAtCall(2);
        home.AddLightbulbs(+1);
        home.AddLightbulbs(+1);
        home.FinishGame(score: 100);
        if (isKilled)
            home.Kill();

        home.Restart(() => Directory.Delete(home.DatabaseFile + "-wal"));
        // 5 at the start + 10 + 5 + 1 + 1 + 1 = 23, with one finished game, whether the game was
        // killed or closed. A higher number means something was sent twice, a lower one that it
        // was lost.
        Assert.Equal((23, 1), (home.Lightbulbs(DataSource.Remote), home.Statistic("classic", "total_games", DataSource.Remote)));
    }

    [Fact]
    public void A_full_disk_is_reported_and_keeps_what_was_saved_before()
    {
        using var home = Household.Playing();
        var games = home.Game.GetGamesService();
        games.SaveGame("classic", "classic", "before");

        home.Database.Execute("PRAGMA max_page_count = 1;"); // SQLite takes the present size as the least
        var full = Assert.ThrowsAny<Exception>(() => games.SaveGame("classic", "classic", new string('x', 1_000_000)));
        // The service may wrap the error, so the test looks at its innermost cause.
        Assert.IsType<SQLiteException>(full.GetBaseException());
        Assert.Equal("before", games.GetGameSave("classic")!.Value.Data);

        // With room again the same connection must work on, so the failed save may not leave a
        // transaction open.
        home.Database.Execute("PRAGMA max_page_count = 1000000;");
        games.SaveGame("classic", "classic", "after");
        Assert.Equal("after", games.GetGameSave("classic")!.Value.Data);
    }

    [Fact]
    public void Rows_changed_by_hand_are_found()
    {
        // Offline, so the cloud cannot replace the changed rows with honest ones.
        using var home = Household.Playing(isOffline: true);
        home.Game.GetGamesService().SaveGame("classic", "classic", "honest");
        home.Database.Execute("UPDATE GAMES_SAVES SET DATA = 'cheated';");
        home.Database.Execute("UPDATE WALLETS SET BALANCE = 1000000;");

        Assert.Null(home.Game.GetGamesService().GetGameSave("classic"));
        // The forged balance counts as nothing, so adding 2 gives 2 and not 1,000,002.
        home.Game.GetWalletsService().EditBalance("lightbulbs", 2);
        Assert.Equal(2, home.Lightbulbs());
    }

    /// <summary>
    /// Overwrites whole pages of 4096 bytes, with from counted from 0. The game must have closed
    /// the file before.
    /// </summary>
    private static void Damage(string file, int from, int pages)
    {
        using var stream = File.Open(file, FileMode.Open);
        if (from == SchemaPage)
        {
            // The first page ends its list of the pages that describe the tables here.
            stream.Position = 108;
            var number = new byte[4];
            stream.ReadExactly(number);
            // SQLite stores this number big-endian and counts pages from 1, hence the minus 1: a
            // stored 5 gives index 4, which begins at byte 16,384.
            from = BinaryPrimitives.ReadInt32BigEndian(number) - 1;
        }

        stream.Position = from * 4096;
        stream.Write(Enumerable.Repeat((byte)0xA5, 4096 * pages).ToArray());
    }
}

/*
 * Spoils one table of a player's database and checks that home, profile and journey still open. A
 * first game creates the database and is closed, Damage overwrites the root page of the table, and
 * a second game starts on the same folder.
 */
using Kestrova.Nimbal;
using Kestrova.SQLite;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Tests.Presentation.Home;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

/// <summary>Databases too large to be checked at every start, so that the player meets the damage while playing.</summary>
public sealed class DamagedRecordsTests : IDisposable
{
    /// <summary>
    /// Has to match the page size of the database file, or the bytes below would land in the wrong
    /// place.
    /// </summary>
    private const int PageSize = 4096;

    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-damaged-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("GAMES_SAVES")]
    [InlineData("CLIENT")]
    [InlineData("TOURNAMENTS_LOCALIZATIONS")]
    public void Records_that_cannot_be_read_cost_no_screen(string table)
    {
        // Five million characters make the database large enough to escape the check at the start.
        using (var home = new HomeOnScreen(_folder))
            NimbalApplication.GetInstance().GetGamesService().SaveGame("large", "classic", new string('x', 5_000_000));
        Damage(Directory.GetFiles(_folder, "NimbalSqlDatabase.bytes", SearchOption.AllDirectories).Single(), table);

        using var game = new RunningGame(folder: _folder);
        game.UntilHome().Host.Run(0.5f);
        ZandleNavigator.Instance.OpenProfileDialog(game.Scene<MainMenuScene>(), new(string.Empty));
        game.UntilOpen(ProfileDialogScene.Endpoint).Scene<ProfileDialogScene>().CloseScene();
        ZandleNavigator.Instance.OpenJourney();
        game.UntilOpen(JourneyScene.Endpoint);
    }

    private static void Damage(string file, string table)
    {
        using var database = new SQLiteConnection(file, isTraceEnabled: false);
        database.Open();
        using (var page = database.Query("SELECT rootpage FROM sqlite_master WHERE name = ?;", table))
        {
            Assert.True(page.MoveNext());
            // The connection above still has the file open, so the stream must allow others to
            // read and write.
            using var stream = File.Open(file, FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
            // SQLite counts pages from 1: root page 5 begins at byte 4 * 4096 = 16384.
            stream.Position = (page.GetInt("rootpage") - 1) * PageSize;
            // The first byte of a table page tells its kind, and 0xA5 is none that SQLite knows,
            // so reading the table fails.
            stream.Write(Enumerable.Repeat((byte)0xA5, PageSize).ToArray());
        }
    }
}

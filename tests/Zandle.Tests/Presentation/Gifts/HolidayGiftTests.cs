/*
 * Checks the gift of a holiday season across runs that share a data folder while the clock is
 * moved. CollectOn expects the dialog and returns what the wallet gained, FindNothingOn expects to
 * arrive at home undisturbed. Two tests also tamper with the stored data, to see that a gift is
 * neither given twice nor lost when preferences and wallet disagree.
 */
using System.Numerics;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.SQLite;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

namespace Kestrova.Zandle.Tests.Presentation.Gifts;

public sealed class HolidayGiftTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-gifts-").FullName;
    private readonly PlayerClock _clock = new("2026-12-20 10:00");

    public void Dispose()
    {
        _clock.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_season_gives_once_however_the_clock_is_turned()
    {
        Assert.Equal(5, CollectOn("2026-12-20", "Merry Christmas"));
        FindNothingOn("2026-12-20");
        // Earlier in the same season, a year back and shortly after New Year: none of these may
        // bring the Christmas gift again.
        FindNothingOn("2026-12-12");
        FindNothingOn("2025-12-20");
        FindNothingOn("2027-01-10");
        Assert.Equal(5, CollectOn("2027-10-28", "Happy Halloween!"));
        // Christmas gives again a year later, so a gift taken blocks its own season and not the
        // holiday for good.
        Assert.Equal(5, CollectOn("2027-12-10", "Merry Christmas"));
        FindNothingOn("2028-06-01");
    }

    [Fact]
    public void A_game_killed_before_it_noted_the_gift_gives_it_once()
    {
        string file;
        byte[] before;
        using (var visit = Open())
        {
            // Writes the preferences out first, so that the copy shows the state just before the
            // claim.
            Preferences.Save();
            file = PlayerData.PathOf("preferences.json");
            before = File.ReadAllBytes(file);
            Assert.Equal(5, visit.Collect());
        }

        // Puts the old preferences back once the game is closed. The wallet has the gift, the
        // preferences do not know of it.
        File.WriteAllBytes(file, before);
        // The dialog does come again, but claiming adds nothing to the balance.
        Assert.Equal(0, CollectOn("2026-12-21", "Merry Christmas"));
    }

    [Fact]
    public void It_cannot_be_left_uncollected()
    {
        using var visit = Open();

        visit.Game.Host.Press(Key.Escape).Tap(new Vector2(20, 20));

        Assert.True(visit.Until(HolidayEventDialogScene.Endpoint).Shows("+5"));
    }

    [Fact]
    public void What_the_wallet_cannot_take_waits_for_the_next_game()
    {
        using (var visit = Open())
        {
            // Empties the table of wallets behind the game's back, and closes the connection
            // before the claim is made.
            using (var database = new SQLiteConnection(PlayerData.PathOf("NimbalSqlDatabase.bytes"), isTraceEnabled: false))
            {
                database.Open();
                database.Execute("DELETE FROM WALLETS;");
            }

            visit.Tap(StringId.ClaimButton).Until(MainMenuScene.Endpoint);
            // The five lightbulbs are kept in the preferences instead.
            Assert.Equal(5, visit.Game.Prefs.UnsavedLightbulbs);
        }

        // The gift counts as taken although the wallet failed, so the dialog stays away.
        FindNothingOn("2026-12-20");
    }

    /// <remarks>A first run each time, lest the daily bonus comes before it.</remarks>
    private Visit Open(string first = HolidayEventDialogScene.Endpoint) => new(_folder, first, isFirstRun: true);

    private long CollectOn(string day, string title)
    {
        _clock.Set(day);
        using var visit = Open();
        Assert.True(visit.Shows(title));
        var collected = visit.Collect();
        visit.Until(MainMenuScene.Endpoint);
        return collected;
    }

    private void FindNothingOn(string day)
    {
        _clock.Set(day);
        using var visit = Open(MainMenuScene.Endpoint);
    }
}

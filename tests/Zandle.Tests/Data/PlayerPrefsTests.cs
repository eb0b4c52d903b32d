/*
 * Reads the starting values on a fresh host, changes some of them and reads them back through a
 * second repository, which shows that they live in Preferences and not in the object.
 */
using Kestrova.Engine;
using Kestrova.Zandle.Data.Repositories;

namespace Kestrova.Zandle.Tests.Data;

public class PlayerPrefsTests
{
    [Fact]
    public void A_fresh_device_has_its_starting_hints_and_what_is_set_is_kept_under_the_games_own_keys()
    {
        using var host = new HeadlessHost();
        var prefs = new ZandlePlayerPrefsRepository();
        Assert.Equal(
            [5, 5, 5, 3, 3, 3, 2],
            new[] { prefs.LightbulbHintsCount, prefs.UndoHintsCount, prefs.BombHintsCount, prefs.EraserHintsCount, prefs.SwapHintsCount, prefs.LightbulbsCountForAds, prefs.GamesUntilReviveAvailable });
        Assert.True(prefs.SwapHintTutorialCompleted && prefs.UndoHintTutorialCompleted && !prefs.TutorialCompleted);
        Assert.Equal([30, 40, 60, 90, 120, 240], prefs.InGameTimeEventIntervals);

        // This flag starts as true, so a stored false must be told apart from a value that was
        // never set.
        prefs.SwapHintTutorialCompleted = false;
        prefs.GamesPlayed = 4;
        // Larger than an int can hold (2,147,483,647), so a sign-in time cut to 32 bits would fail
        // the check.
        prefs.PlayerSignInTime = 5_000_000_000;
        prefs.InGameTimeEventIntervals = [5, 10];
        prefs.AccumulateEvent("Bomb_Used");
        // Differs from the line before only in case, and both count towards the same event, giving
        // 2.
        prefs.AccumulateEvent("bomb_used");

        var again = new ZandlePlayerPrefsRepository();
        Assert.Equal((false, 4, 5_000_000_000, 2), (again.SwapHintTutorialCompleted, again.GamesPlayed, again.PlayerSignInTime, again.GetEventsCount("BOMB_USED")));
        Assert.Equal([5, 10], again.InGameTimeEventIntervals);
        Assert.Equal((4, false), (Preferences.GetInt("ks-zd-d-r-games-played"), Preferences.HasKey("ks-d-d-r-games-played")));
    }
}

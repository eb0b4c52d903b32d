/*
 * Checks the daily bonus dialog over several runs of the game that share one data folder and one
 * adjustable clock. A test sets the time, opens a Visit and claims the bonus plainly or by way of
 * an ad. The balance of lightbulbs before and after tells what was given. The folder carries what
 * was collected from one visit to the next, so the order of visits matters.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

namespace Kestrova.Zandle.Tests.Presentation.Gifts;

public sealed class DailyBonusDialogTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-gifts-").FullName;
    private readonly PlayerClock _clock = new("2026-03-01 10:00");

    public void Dispose()
    {
        _clock.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_day_gives_once_however_hasty_the_player_and_however_the_clock_is_turned()
    {
        // Collect taps the button three times, so 3 rather than 9 also shows that haste pays
        // nothing extra.
        Assert.Equal(3, CollectAt("2026-03-01 10:00"));
        FindNothingAt("2026-03-01 10:05");
        Assert.Equal(4, CollectAt("2026-03-02 10:00"));
        // Turning back to the first day, and then forward again to the second, must not reopen a
        // day already collected.
        FindNothingAt("2026-03-01 12:00");
        FindNothingAt("2026-03-02 12:00");
    }

    [Fact]
    public void It_cannot_be_left_uncollected()
    {
        using var visit = Open();

        visit.Game.Host.Press(Key.Escape).Tap(new Vector2(20, 20));

        visit.Until(DailyBonusDialogScene.Endpoint);
        Assert.True(visit.Shows("Day 1") && visit.Shows("Day 7+") && visit.Shows("+10"));
    }

    [Fact]
    public void An_ad_watched_to_its_end_doubles_it()
    {
        using var visit = Open();
        var before = visit.Lightbulbs;

        // Seven seconds see the ad to its end, and the first day's 3 becomes 6.
        Watch(visit, seconds: 7).Until(MainMenuScene.Endpoint);

        Assert.Equal(6, visit.Lightbulbs - before);
    }

    [Theory]
    [InlineData("left early")]
    [InlineData("none there")]
    [InlineData("offline")]
    [InlineData("refused")]
    public void An_ad_that_fails_leaves_the_plain_bonus(string trouble)
    {
        using var visit = Open();
        var before = visit.Lightbulbs;
        (visit.Game.Ads.HasAds, visit.Game.Ads.FailsToShow, visit.Game.Cloud.IsOffline) = (trouble != "none there", trouble == "refused", trouble == "offline");

        // Leaving early needs an ad on the screen to close. In the other cases Watch would wait
        // for a screen that is not expected, so the button is only tapped.
        if (trouble == "left early")
            Watch(visit, seconds: 2);
        else
            visit.Tap(StringId.ClaimX2Button);
        visit.Until(MessageBoxDialogScene.Endpoint).Tap(StringId.OkButton).Until(DailyBonusDialogScene.Endpoint);
        Assert.Equal(before, visit.Lightbulbs);

        // The failed ad must not have used up the day: the plain claim still brings its 3.
        Assert.Equal(3, visit.Collect());
        visit.Until(MainMenuScene.Endpoint);
    }

    private static Visit Watch(Visit visit, float seconds)
    {
        visit.Tap(StringId.ClaimX2Button).Game.Host.Until(() => visit.Game.Ads.Screen is not null).Run(seconds);
        visit.Game.Host.Tap(visit.Game.Ads.Screen!.CloseButton);
        return visit;
    }

    private Visit Open() => new(_folder, DailyBonusDialogScene.Endpoint);

    private long CollectAt(string time)
    {
        _clock.Set(time);
        using var visit = Open();
        var collected = visit.Collect();
        visit.Until(MainMenuScene.Endpoint);
        return collected;
    }

    /// <summary>
    /// The check is in the constructor of Visit, which by default expects home on top and fails if
    /// a dialog comes over it.
    /// </summary>
    private void FindNothingAt(string time)
    {
        _clock.Set(time);
        using var visit = new Visit(_folder);
    }
}

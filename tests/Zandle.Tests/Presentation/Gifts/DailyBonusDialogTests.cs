using System.Numerics;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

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
    public void A_hasty_player_collects_once_a_day()
    {
        Assert.Equal(3, Collect(StringId.ClaimButton));
        Assert.Equal(0, Collect(StringId.ClaimButton));
        _clock.Set("2026-03-02 10:00");
        Assert.Equal(4, Collect(StringId.ClaimButton));
        _clock.Set("2026-03-01 12:00");
        Assert.Equal(0, Collect(StringId.ClaimButton));
    }

    [Fact]
    public void It_cannot_be_left_uncollected()
    {
        using var bonus = Open();

        bonus.Game.Host.Press(Key.Escape).Tap(new Vector2(20, 20)).Run(1);

        Assert.Equal("DailyBonusDialog", bonus.Game.Top);
        Assert.True(bonus.Shows("Day 1") && bonus.Shows("Day 7+") && bonus.Shows("+10"));
    }

    [Fact]
    public void An_ad_watched_to_its_end_doubles_it()
    {
        using var bonus = Open();

        Watch(bonus, seconds: 7).Until("Game");

        Assert.Equal(6, bonus.Lightbulbs - bonus.Before);
    }

    [Theory]
    [InlineData("left early")]
    [InlineData("none there")]
    [InlineData("offline")]
    [InlineData("refused")]
    public void An_ad_that_fails_leaves_the_plain_bonus(string trouble)
    {
        using var bonus = Open();
        (bonus.Game.Ads.HasAds, bonus.Game.Ads.FailsToShow, bonus.Game.Cloud.IsOffline) = (trouble != "none there", trouble == "refused", trouble == "offline");

        if (trouble == "left early")
            Watch(bonus, seconds: 2);
        else
            bonus.Tap(StringId.ClaimX2Button);
        bonus.Until("MessageBoxDialog").Tap(StringId.OkButton).Until("DailyBonusDialog");
        Assert.Equal(bonus.Before, bonus.Lightbulbs);

        bonus.Tap(StringId.ClaimButton).Until("Game");
        Assert.Equal(3, bonus.Lightbulbs - bonus.Before);
    }

    private static GiftOnScreen Watch(GiftOnScreen bonus, float seconds)
    {
        bonus.Tap(StringId.ClaimX2Button).Game.Host.Until(() => bonus.Game.Ads.Screen is not null).Run(seconds);
        bonus.Game.Host.Tap(bonus.Game.Ads.Screen!.CloseButton).Run(0.5f);
        return bonus;
    }

    private GiftOnScreen Open() => new(_folder, static (navigator, game) => navigator.OpenDailyBonusDialog(game));

    /// <returns>The lightbulbs that three taps in a row brought.</returns>
    private long Collect(StringId button)
    {
        using var bonus = Open();
        bonus.Tap(button).Tap(button).Tap(button).Until("Game");
        return bonus.Lightbulbs - bonus.Before;
    }
}

using System.Numerics;
using Kestrova.Core.Localizations;

using Kestrova.Engine;
using Kestrova.SQLite;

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
        Assert.Equal(0, CollectOn("2026-12-20", "Merry Christmas"));
        Assert.Equal(0, CollectOn("2026-12-12", "Merry Christmas"));
        Assert.Equal(0, CollectOn("2027-01-10", "Merry Christmas"));
        Assert.Equal(5, CollectOn("2027-10-28", "Happy Halloween!"));
        Assert.Equal(5, CollectOn("2027-12-10", "Merry Christmas"));
        Assert.Equal(0, CollectOn("2027-06-01", "A gift for you"));
    }

    [Fact]
    public void It_cannot_be_left_uncollected()
    {
        using var gift = Open();

        gift.Game.Host.Press(Key.Escape).Tap(new Vector2(20, 20)).Run(1);

        Assert.Equal("HolidayEventDialog", gift.Game.Top);
        Assert.True(gift.Shows("+5"));
    }

    [Fact]
    public void What_the_wallet_cannot_take_waits_for_the_next_game()
    {
        using var gift = Open();
        using (var database = new SQLiteConnection(PlayerData.PathOf("NimbalSqlDatabase.bytes"), isTraceEnabled: false))
        {
            database.Open();
            database.Execute("DELETE FROM WALLETS;");
        }

        gift.Tap(StringId.ClaimButton);

        Assert.Equal(5, gift.Game.Prefs.UnsavedLightbulbs);
    }

    private GiftOnScreen Open() => new(_folder, static (navigator, game) => navigator.OpenHolidayEventDialog(game));

    /// <returns>The lightbulbs that two taps in a row brought.</returns>
    private long CollectOn(string day, string title)
    {
        _clock.Set(day);
        using var gift = Open();
        Assert.True(gift.Shows(title));
        gift.Tap(StringId.ClaimButton).Tap(StringId.ClaimButton).Until("Game");
        return gift.Lightbulbs - gift.Before;
    }
}

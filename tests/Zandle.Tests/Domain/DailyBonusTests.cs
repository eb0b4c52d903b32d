/*
 * Replays visits on a controlled clock and checks how many lightbulbs each one brings. Every Visit
 * opens a new model, so what carries over is the shared _player with its preferences, and the
 * order of the visits in a test matters. Along an unbroken streak the days give 3, 4, 5, 6, 7, 8
 * and 10, and then stay at 10.
 */
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Domain.Interactors.Models;

namespace Kestrova.Zandle.Tests.Domain;

public sealed class DailyBonusTests : IDisposable
{
    private readonly PlayerClock _clock = new("2026-03-01 10:00");
    private readonly TestPlayer _player = new() { IsInFirstSession = false, Lightbulbs = 0 };

    public void Dispose() => _clock.Dispose();

    [Fact]
    public void Every_day_in_a_row_gives_more_and_none_gives_twice()
    {
        _player.IsInFirstSession = true;
        Assert.Equal(0, Visit("2026-03-01 09:00"));
        _player.IsInFirstSession = false;

        Assert.Equal(3, Visit("2026-03-01 10:00"));
        Assert.Equal(0, Visit("2026-03-01 10:01"));
        Assert.Equal(0, Visit("2026-03-02 09:59"));
        Assert.Equal(4, Visit("2026-03-02 23:00"));
        // The bonus day turns at 10:00, not 24 hours after the last claim: after a claim at 23:00
        // on the 2nd, 09:59 is still too early, but 10:00 on the 3rd pays 5.
        Assert.Equal(0, Visit("2026-03-03 09:59"));
        int[] rest = [.. Enumerable.Range(3, 7).Select(day => Visit($"2026-03-0{day} 10:00"))];
        Assert.Equal([5, 6, 7, 8, 10, 10, 10], rest);
    }

    [Fact]
    public void A_bonus_that_was_offered_is_not_lost_but_a_missed_day_ends_the_streak()
    {
        Visit("2026-03-01 10:00");
        Assert.Equal(0, Visit("2026-03-02 10:00", isClaiming: false));

        // The second day's 4 come by themselves, the third day's 5 are due.
        _player.HasPurchases = true;
        // Purchases double both parts: 2 × 4 for the bonus left open and 2 × 5 for the new one.
        Assert.Equal(8 + 10, Visit("2026-03-03 16:00"));

        _player.HasPurchases = false;
        Assert.Equal(3, Visit("2026-03-05 10:00"));
        Visit("2026-03-06 10:00", isClaiming: false);
        // Pays the 4 offered on the 6th, although the gap has since put the streak back to its
        // first day, which gives 3.
        Assert.Equal(4 + 3, Visit("2026-03-20 10:00"));

        Visit("2026-04-01 10:00", isClaiming: false);
        // An offer that was not claimed still counts for the streak, so the next day gives 4 on
        // top of the open 3.
        Assert.Equal(3 + 4, Visit("2026-04-02 10:00"));
    }

    [Fact]
    public void A_clock_that_is_turned_gives_nothing_extra_and_takes_nothing_for_long()
    {
        Assert.Equal(3, Visit("2026-03-01 10:00"));
        Assert.Equal(0, Visit("2026-02-20 10:00"));
        Assert.Equal(0, Visit("2026-03-01 12:00"));
        Assert.Equal(4, Visit("2026-03-02 10:00"));

        // Ten years ahead counts as missed days, so the streak starts again at 3. Back in 2026 the
        // first visit gives nothing, but the next bonus day already pays the streak's second
        // amount, 4, so the wait is short.
        Assert.Equal(3, Visit("2036-03-03 10:00"));
        Assert.Equal(0, Visit("2026-03-03 10:00"));
        Assert.Equal(0, Visit("2026-03-04 09:00"));
        Assert.Equal(4, Visit("2026-03-04 10:00"));
        Assert.Equal(0, Visit("2026-03-04 11:00"));
    }

    [Fact]
    public void The_menu_and_the_dialog_give_one_bonus_between_them()
    {
        using var menu = Open();
        using var dialog = Open();
        // Both models hold the same offer before either claims it. Three doubled claims must still
        // bring only 2 × 3 = 6, and the menu's offer must be cleared.
        Assert.True(menu.TryRequestDailyBonus().Result && dialog.TryRequestDailyBonus().Result);

        dialog.ClaimDailyBonus(doubleBonus: true);
        dialog.ClaimDailyBonus(doubleBonus: true);
        menu.ClaimDailyBonus(doubleBonus: true);

        Assert.Equal(6, _player.Lightbulbs);
        Assert.Null(menu.ActiveDailyBonus.Get());
    }

    [Fact]
    public void What_no_wallet_can_take_waits_for_the_next_game()
    {
        // Without a signed-in player the 3 lightbulbs are kept in the preferences instead of a
        // wallet.
        _player.IsSignedIn = false;
        Visit("2026-03-01 10:00");
        Assert.Equal(3, _player.Prefs.UnsavedLightbulbs);
    }

    /// <summary>A run of the game in which the player takes what is due.</summary>
    /// <returns>The lightbulbs that it brought.</returns>
    private int Visit(string time, bool isClaiming = true)
    {
        _clock.Set(time);
        // Read before the model is opened, so that lightbulbs which arrive without a claim, from
        // an earlier offer, count as well.
        var before = _player.Lightbulbs;
        using var model = Open();
        Assert.Equal(model.TryRequestDailyBonus().Result, model.ActiveDailyBonus.Get() is not null);
        if (isClaiming)
            model.ClaimDailyBonus(model.IsUserHasActivePurchases.Get());
        return (int)(_player.Lightbulbs - before);
    }

    private DailyBonusModel Open()
    {
        var model = new DailyBonusModel(
            _player.Prefs, _player, _player, new DailyBonusRepository(), _player, new ZandleCurrencyIdMapper(), _player);
        model.Initialize();
        return model;
    }
}

/*
 * Checks against a running server that money is taken and given exactly once. Each test starts its
 * own RunningServer, gets a player with 1000 chips from Welcome and sends calls through Player; a
 * call that must fail goes to Refused.With together with the HTTP status it should meet. The
 * balances asserted near the end therefore also show that refused and repeated calls moved
 * nothing. Waiting times are tested by moving server.Clock, not by sleeping.
 */
using System.Net;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;
using Kestrova.Core.Cloud.Forms;

namespace Kestrova.Brindle.Server.Tests;

public class EconomyTests
{
    /// <summary>
    /// Twenty calls share one request id and run at once, so one of them takes the 300 chips and
    /// the others must report the same balance, 1000 - 300 = 700, instead of an error. A new id is
    /// a new spend and leaves 400.
    /// </summary>
    [Fact]
    public async Task A_spend_sent_many_times_at_once_is_one()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();

        var balances = await Task.WhenAll(Enumerable.Range(0, 20).Select(_ => player.Spend(300, "the same")));

        Assert.All(balances, balance => Assert.Equal(700, balance));
        Assert.Equal(400, await player.Spend(300, "another"));
    }

    [Fact]
    public async Task Spends_without_an_id_all_count_and_nobody_spends_more_than_he_has()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        Assert.Equal(400, await player.Spend(600));

        // A refused spend must not use up its id: "too much" is sent again at the end, when two
        // wins of 100 each have raised 400 to 600, and then it has to count.
        await Refused.With(HttpStatusCode.PaymentRequired, player.Spend(600, "too much"));
        await Refused.With(HttpStatusCode.PaymentRequired, player.Spend(long.MaxValue));
        await Refused.With(HttpStatusCode.BadRequest, player.Spend(-600));
        Assert.Equal(400, await player.Chips());

        await player.Win(10);
        await player.Win(10);
        Assert.Equal(0, await player.Spend(600, "too much"));
    }

    [Fact]
    public async Task A_style_is_paid_once_and_kept()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();

        // Rainbow costs more than 1000 chips, ClassicBlack is not sold for tickets, and the third
        // item does not exist. None of these may cost anything, and the second ClassicBlack below
        // is free: 1000 - 300 = 700.
        await Refused.With(HttpStatusCode.PaymentRequired, player.Buy("shop-tiles-Rainbow"));
        await Refused.With(HttpStatusCode.BadRequest, player.Buy("shop-tiles-ClassicBlack", "tickets"));
        await Refused.With(HttpStatusCode.NotFound, player.Buy("shop-tiles-Nothing"));
        await player.Buy("shop-tiles-ClassicBlack");
        await player.Buy("shop-tiles-ClassicBlack");
        await player.Buy("shop-app-DefaultGreen", currency: null);

        await server.Stop();
        await server.StartAgain();
        player = new(server.Address) { Device = player.Device, Clock = server.Clock };
        await player.SignIn();
        Assert.Equal(700, await player.Chips());
        Assert.Contains("tiles-ClassicBlack", await player.Belongings());
    }

    [Fact]
    public async Task The_shop_is_read_page_by_page_and_a_single_offer_leaves_it()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();

        List<ShopItemData> all = [];
        string? cursor = null;
        do
        {
            var page = await Ask(player, 10, null, cursor);
            all.AddRange(page.Items!);
            cursor = page.Cursor;
        }
        while (cursor is not null);
        // Pages of ten put together must give the same ids in the same order as one page of 100,
        // so a cursor may neither skip nor repeat an item.
        Assert.Equal((await Ask(player, 100, null, null)).Items!.Select(item => item.Id), all.Select(item => item.Id));
        Assert.Equal(21, (await Ask(player, 100, "brindle-styles", null)).Items!.Count);

        var offer = Assert.Single((await Ask(player, 100, "offers", null)).Items!);
        await player.Buy(offer.Id, request: "offer");
        // With the same request id this is a repeat and succeeds; without one the next call is a
        // new purchase and meets Conflict.
        await player.Buy(offer.Id, request: "offer");
        await Refused.With(HttpStatusCode.Conflict, player.Buy(offer.Id));

        Assert.Empty((await Ask(player, 100, "offers", null)).Items!);
        Assert.Equal((200, 30), (await player.Chips(), await player.Tickets()));
    }

    [Fact]
    public async Task A_small_game_costs_its_price_gives_a_prize_of_its_own_and_waits()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();

        var drop = await Play(player, "jackpot", "once");
        Assert.Equal(drop, await Play(player, "jackpot", "once"));
        Assert.True(drop.Amount is 20 or 50 or 100 or 1000);
        Assert.Equal((1000 + drop.Amount, 8), (await player.Chips(), await player.Tickets()));

        Assert.Equal(150, (await Play(player, "freeChips")).Amount);
        await Refused.With(HttpStatusCode.Conflict, Play(player, "freeChips"));
        var game = Assert.Single((await player.Call("miniGames-getInfo", new GetMiniGamesForm("freeChips"), CloudJson.Default.GetMiniGamesFormBody, CloudJson.Default.GetMiniGamesInfoResponse)).Result!);
        // AvailableAt is in Unix seconds. The clock moves by just the time left, so the game has
        // to open at that very moment.
        server.Clock.Wait(DateTimeOffset.FromUnixTimeSeconds(game.AvailableAt) - server.Clock.GetUtcNow());
        await Play(player, "freeChips");
        Assert.Equal(1300 + drop.Amount, await player.Chips());
    }

    [Fact]
    public async Task A_clock_that_was_wrong_keeps_nobody_waiting_for_a_year()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        server.Clock.Wait(TimeSpan.FromDays(365));
        await player.SignIn();
        await Play(player, "freeChips");

        // The last play was dated a year ahead. With the date put right the player must not wait
        // for that year to pass, yet the new play starts a normal wait: 1000 + 150 + 150 = 1300.
        server.Clock.Wait(TimeSpan.FromDays(-365));
        await Play(player, "freeChips");

        await Refused.With(HttpStatusCode.Conflict, Play(player, "freeChips"));
        Assert.Equal(1300, await player.Chips());
    }

    [Fact]
    public async Task Cards_pay_more_to_those_who_play_on_and_end_for_the_day()
    {
        await using var server = await RunningServer.Start();
        var (player, eager) = (await server.Welcome(), await server.Welcome());

        // The least that each of the day's ten cards may pay without a full ad; with one, the
        // least is 150 from the first card on.
        int[] smallest = [10, 20, 30, 30, 50, 50, 50, 80, 80, 80];
        foreach (var prize in smallest)
        {
            Assert.InRange((await Play(player, "adCoins")).Amount, prize, 500);
            Assert.InRange((await Play(eager, "adCoins", hasWatchedFullAd: true)).Amount, 150, 500);
            await Refused.With(HttpStatusCode.Conflict, Play(player, "adCoins"));
            server.Clock.Wait(TimeSpan.FromSeconds(3));
        }

        Assert.Equal(20, await player.Tickets());
        // Three seconds have passed here too, so this refusal comes from the daily limit. Midnight
        // UTC lifts it and takes the prizes back to the lowest step.
        await Refused.With(HttpStatusCode.Conflict, Play(player, "adCoins"));
        server.Clock.Wait(server.Clock.GetUtcNow().Date.AddDays(1) - server.Clock.GetUtcNow().DateTime);
        Assert.InRange((await Play(player, "adCoins")).Amount, 10, 80);
    }

    [Fact]
    public async Task Who_pays_for_a_spin_has_not_paid_for_a_game()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();

        // Chips spent on a spin open no game, so the win is refused. Win then pays for a game of
        // its own: 900 - 100 + 200 = 1000.
        Assert.Equal(900, await player.Spend(100, purpose: SpendPurpose.ScoreSpin));
        await Refused.With(HttpStatusCode.Conflict, player.SendResult(isWin: true, 10));
        await player.Win(10);

        Assert.Equal(1000, await player.Chips());
    }

    private static async Task<ShopItemsData> Ask(Player player, int limit, string? group, string? cursor) =>
        (await player.Call("shop-getItems", new GetShopDataForm("desktop", limit, group, cursor), CloudJson.Default.GetShopDataFormBody, CloudJson.Default.GetShopItemsResponse)).Result!;

    /// <summary>
    /// The form names "jackpot-1000" whatever the game, but the tests go by the amount in the
    /// answer, because the server picks the prize.
    /// </summary>
    private static async Task<MoneyData> Play(Player player, string game, string? request = null, bool hasWatchedFullAd = false) =>
        (await player.Call("miniGames-play", new PlayMiniGameForm(game, "jackpot-1000") { RequestId = request, HasWatchedFullAd = hasWatchedFullAd }, CloudJson.Default.PlayMiniGameFormBody, CloudJson.Default.PlayMiniGameResponse)).Result!;
}

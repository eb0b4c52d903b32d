/*
 * Plays payments, purchases and small games against a server, over a road that can lose, delay or
 * spoil the answers. Most tests load the wallet from the server, act through a repository, and
 * then compare the balance the game shows with the one expected from a start of 1000 chips.
 * Several repository objects are used on purpose, since they have to agree on one balance.
 * WebRequest.Timeout is static, so it is saved when the test object is made and restored in
 * Dispose.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Http;
using Kestrova.Platform.Web;

namespace Kestrova.Common.Tests.Data.Cloud;

public sealed class WalletTests : IDisposable
{
    private const int FirstChips = 1000;

    private readonly GameWithServer _game = new();
    private readonly BalanceRepository _balance = new();
    private readonly TimeSpan _timeoutBefore = WebRequest.Timeout;

    public void Dispose()
    {
        WebRequest.Timeout = _timeoutBefore;
        _game.Dispose();
    }

    [Fact]
    public void Every_screen_hears_of_a_payment_made_in_another()
    {
        List<long> seen = [];
        // The listener hangs on another repository object than the one that pays, so it hears the
        // payment only if both share their balance.
        using var screen = new BalanceRepository().OnPlayerBalanceChanged().Subscribe(balance => seen.Add(balance.GetCurrencyAmount(CurrencyId.Chips)));

        var loaded = _game.Await(_balance.GetPlayerBalance(LoadingMode.Remote));
        // Loading the same balance again must not be announced: seen ends as 1000, 900 and not as
        // 1000, 1000, 900.
        _game.Await(_balance.GetPlayerBalance(LoadingMode.Remote));
        var left = _game.Await(_balance.SpendPlayerBalance(CurrencyId.Chips, 100));

        Assert.Equal(FirstChips, loaded.GetCurrencyAmount(CurrencyId.Chips));
        Assert.Equal(FirstChips - 100, left.GetCurrencyAmount(CurrencyId.Chips));
        Assert.Equal([FirstChips, FirstChips - 100], seen);
        Assert.Equal(FirstChips - 100, Chips());
    }

    [Theory]
    [InlineData(Trouble.Down)]
    [InlineData(Trouble.LostAnswer)]
    [InlineData(Trouble.Silence)]
    [InlineData(Trouble.Nonsense)]
    [InlineData(Trouble.NoResult)]
    [InlineData(Trouble.Empty)]
    internal void A_payment_without_a_wallet_in_answer_has_failed_and_counts_once_when_tried_again(Trouble trouble)
    {
        // Without this first load, Chips() would have no 1000 to show after the failed payment.
        _game.Await(_balance.GetPlayerBalance(LoadingMode.Remote));

        (_game.Road.Trouble, WebRequest.Timeout) = (trouble, TimeSpan.FromMilliseconds(300));
        // After LostAnswer or Silence the server may already have taken the 100 chips. Both tries
        // carry the same "one game", and together they must cost 100: the end is 900, not 800. The
        // timeout of 300 ms keeps the wait in the Silence case short.
        Assert.ThrowsAny<Exception>(() => _game.Await(_balance.SpendPlayerBalance(CurrencyId.Chips, 100, "one game")));
        Assert.Equal(FirstChips, Chips());

        (_game.Road.Trouble, WebRequest.Timeout) = (Trouble.None, _timeoutBefore);
        _game.Await(_balance.SpendPlayerBalance(CurrencyId.Chips, 100, "one game"));
        Assert.Equal(FirstChips - 100, Chips());
    }

    [Fact]
    public void Nobody_spends_more_than_he_has()
    {
        var refusal = Assert.Throws<HttpException>(() => _game.Await(_balance.SpendPlayerBalance(CurrencyId.Chips, FirstChips + 1)));

        Assert.Equal(402, refusal.Code);
        // Asked of the server itself, to show that the refusal took nothing there either.
        Assert.Equal(FirstChips, _game.Await(_balance.GetPlayerBalance(LoadingMode.Remote)).GetCurrencyAmount(CurrencyId.Chips));
    }

    [Fact]
    public void A_late_answer_does_not_bring_back_the_balance_before_a_payment()
    {
        _game.Await(_balance.GetPlayerBalance(LoadingMode.Remote));
        var late = new TaskCompletionSource();
        _game.Road.Hold = ("/wallets-get", late.Task);

        _balance.RefreshPlayerBalance();
        // The load above was the first call and the refresh is the second, so the payment starts
        // only when the refresh has reached the road.
        _game.Until(() => _game.Road.Calls.Count(static call => call == "/wallets-get") == 2);
        // Not awaited yet: the held answer is let go while the payment is under way, so the two
        // overlap.
        var payment = _balance.SpendPlayerBalance(CurrencyId.Chips, 100);
        late.SetResult();
        _game.Await(payment);
        _game.Await(new BalanceRepository().GetPlayerBalance(LoadingMode.Remote));

        Assert.Equal(FirstChips - 100, Chips());
    }

    [Fact]
    public void A_purchase_whose_answer_got_lost_is_made_once()
    {
        ShopRepository shop = new();
        _game.Await(shop.GetShopItems(LoadingMode.Remote, ShopItemGroup.Undefined));
        // The local list is filled by the remote load before it. The offer with the lowest first
        // price is taken.
        var style = shop.GetShopItems(LoadingMode.Local, ShopItemGroup.Tickets).Result.MinBy(static item => item.Payments[0].Amount)!;
        var price = style.Payments[0];

        _game.Road.Trouble = Trouble.LostAnswer;
        // The server carries out the purchase before its answer is lost, so the same call made
        // again has to succeed without a second charge.
        Assert.ThrowsAny<Exception>(() => _game.Await(shop.BuyShopItem(style.Id, price.Currency, "tickets")));
        _game.Road.Trouble = Trouble.None;
        Assert.True(_game.Await(shop.BuyShopItem(style.Id, price.Currency, "tickets")));

        var balance = _game.Await(_balance.GetPlayerBalance(LoadingMode.Remote));
        Assert.Equal(FirstChips - price.Amount, balance.GetCurrencyAmount(CurrencyId.Chips));
        // The player holds 10 tickets beforehand, and the offer's content is added to them once.
        Assert.Equal(10 + style.Content[0].Amount, balance.GetCurrencyAmount(CurrencyId.Tickets));
    }

    [Theory]
    [InlineData(MiniGameId.Jackpot)]
    [InlineData(MiniGameId.AdGame)]
    public void A_small_game_shows_what_it_cost_and_won_as_the_server_has_it(MiniGameId id)
    {
        MiniGamesRepository games = new();
        Assert.Null(games.GetMiniGame(LoadingMode.Local, id).Result);
        _game.Await(_balance.GetPlayerBalance(LoadingMode.Remote));
        var game = _game.Await(games.GetMiniGame(LoadingMode.Remote, id))!;
        // A game without payment is played with no currency and a price of 0.
        var (currency, price) = game.HasPayment ? (game.Payments[0].Currency, game.Payments[0].Amount) : (CurrencyId.None, 0);

        var result = _game.Await(games.PlayMiniGame(id, currency, price, null));
        // Taken before the remote load below, which would otherwise replace the balance that the
        // play itself has left in the game.
        var shown = _balance.GetPlayerBalance();

        Assert.True(result.IsSuccess);
        Assert.Contains(game.Prizes, prize => prize.Amount == result.Amount);
        var known = _game.Await(_balance.GetPlayerBalance(LoadingMode.Remote));
        Assert.Equal(
            known.Currencies.Select(static currency => (currency.Id, currency.Amount)),
            shown.Currencies.Select(static currency => (currency.Id, currency.Amount)));

        // An answer of "{}" must come out as a result without success, not as an exception.
        _game.Road.Trouble = Trouble.NoResult;
        Assert.False(_game.Await(games.PlayMiniGame(MiniGameId.Jackpot, CurrencyId.None, 0, null)).IsSuccess);
    }

    private long Chips() => _balance.GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);
}

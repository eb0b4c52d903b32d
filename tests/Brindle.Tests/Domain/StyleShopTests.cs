/*
 * Runs the style shop against a game with a server, covering the listing, buying and wearing of
 * styles and what happens when chips or answers go missing. The constructor creates the settings
 * and services before the shop, and Dispose puts the shared static state back. Most tests begin
 * with Open, which fetches the balance and then the shop, and go on with Buy and Wear on entries
 * of Items. Books asks the server for chips and ownership, so a test can compare what the shop
 * reports with what was really booked.
 */
using Kestrova.Common.Data.Analytics;
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Facebook;
using Kestrova.Common.Data.Firebase;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Data.Settings;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Tests.Data.Cloud;
using Kestrova.Core.Environment;
using Kestrova.Platform.Web;

namespace Kestrova.Common.Tests.Domain;

public sealed class StyleShopTests : IDisposable
{
    private readonly GameWithServer _game = new();
    /// <summary>
    /// The timeout is static and one test shortens it, so the earlier value is kept for that test
    /// and for Dispose.
    /// </summary>
    private readonly TimeSpan _timeoutBefore = WebRequest.Timeout;
    private readonly BalanceRepository _balance = new();
    private readonly PlayerInventoryShopModel _shop;

    public StyleShopTests()
    {
        BrindleSettingsOptions.Create(BrindleConfig.Instance.DefaultApplicationStyle, BrindleConfig.Instance.DefaultBrindleStyle);
        FirebaseService.Create(requestsTimeout: 1000);
        FacebookService.Create();
        AppsflyerService.Create();
        AppmetricaService.Create([]);
        _shop = new();
    }

    /// <summary>
    /// Read from the shop at each use, so it shows the current list after a purchase or a new load.
    /// </summary>
    private List<PlayerInventoryShopItem> Items => _shop.InventoryItems().Get();

    public void Dispose()
    {
        WebRequest.Timeout = _timeoutBefore;
        BrindleSettingsOptions.Destroy();
        AppmetricaService.Destroy();
        FirebaseService.Destroy();
        _game.Dispose();
    }

    [Theory]
    [InlineData(PlayerInventoryShopItemGroup.Application)]
    [InlineData(PlayerInventoryShopItemGroup.Brindle)]
    public void Every_style_of_the_game_is_there_once_the_worn_one_first_then_the_cheapest(PlayerInventoryShopItemGroup group)
    {
        // Nothing has been fetched yet, so a purely local load has to fail; Open then loads from
        // the server.
        Assert.Equal(OperationResult.Error, _game.Await(_shop.Initialize(LoadingMode.Local, group)));
        Open(group);

        var styles = group == PlayerInventoryShopItemGroup.Application ? StyleId.Application.Values : StyleId.DiceView.Values;
        // Comparing both sides sorted proves that no style is missing, doubled or foreign,
        // whatever the order of display.
        Assert.Equal(styles.Order(), Items.Select(static item => item.Catalog.Source).Order());
        Assert.True(Items[0] is { IsOwned: true, IsEquipped: true, HasPayment: false });
        Assert.All(Items.Skip(1), static item => Assert.True(item is { IsOwned: false, IsEquipped: false, HasPayment: true }));
        // The worn style has no payment and is left out; the others must already stand in rising
        // order of price.
        Assert.Equal(Items.Skip(1).Select(static item => item.Payment!.Amount).Order(), Items.Skip(1).Select(static item => item.Payment!.Amount));
    }

    [Fact]
    public void A_style_is_bought_before_it_is_worn_and_chips_set_the_limit()
    {
        Open(PlayerInventoryShopItemGroup.Application);
        // Taken after the worn style, the list runs from the cheapest to the dearest, and the
        // dearest costs more than the player has.
        var (worn, wanted, dear) = (Items[0], Items[1], Items[^1]);

        Assert.Equal(EquipInventoryResult.ErrorNotFound, _shop.EquipInventoryItem("", wanted.CatalogItemId));
        Assert.Equal(EquipInventoryResult.ErrorNotOwned, Wear(wanted));
        Assert.Equal(EquipInventoryResult.ErrorAlreadyEquipped, Wear(worn));
        Assert.Equal(PurchaseOperationResult.ErrorNotEnoughBalance, _game.Await(Buy(dear)));

        // Deliberately not awaited: the item must be marked as processing at once, and a second
        // purchase during that time is turned away with an error without disturbing the first.
        var purchase = Buy(wanted);
        Assert.True(wanted.IsProcessing);
        Assert.Equal(PurchaseOperationResult.Error, _game.Await(Buy(wanted)));
        Assert.Equal(PurchaseOperationResult.Success, _game.Await(purchase));

        Assert.Equal(EquipInventoryResult.Success, Wear(wanted));
        Assert.Equal(wanted.Catalog.Source, new BrindleSettingsRepository().ActiveApplicationStyle().Get().Value);
        // Wearing a style takes the former one off, so exactly one is left equipped.
        Assert.Equal([wanted], Items.Where(static item => item.IsEquipped));
        Open(PlayerInventoryShopItemGroup.Application);
        // After the reload both styles are owned and the newly worn one has moved to the front.
        Assert.Equal([wanted.CatalogItemId, worn.CatalogItemId], Items.Where(static item => item.IsOwned).Select(static item => item.CatalogItemId));
    }

    [Fact]
    public void Chips_that_another_device_has_spent_are_missing_rather_than_a_fault_of_the_server()
    {
        Open(PlayerInventoryShopItemGroup.Brindle);
        // Goes straight to the wallet service, past the shop, so the server holds 100 chips while
        // the client still counts on 1000.
        _game.Await(BrindleCloudServices.Wallets.SpendMoney(new("chips", 900) { RequestId = "elsewhere" }).Send());

        Assert.Equal(PurchaseOperationResult.ErrorNotEnoughBalance, _game.Await(Buy(Items[1])));
        // The refused purchase has taken no chips and handed over no style.
        Assert.Equal((100, false), Books(Items[1]));
        Assert.False(Items[1].IsProcessing);
    }

    [Fact]
    public void Whoever_looks_at_the_styles_sees_what_another_device_has_left_of_the_chips()
    {
        Open(PlayerInventoryShopItemGroup.Brindle);
        _game.Await(BrindleCloudServices.Wallets.SpendMoney(new("chips", 300) { RequestId = "elsewhere" }).Send());
        // The local balance is still the old one, which proves that the 700 below come from
        // loading the shop.
        Assert.Equal(1000, _balance.GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips));

        _game.Await(_shop.Initialize(LoadingMode.Remote, PlayerInventoryShopItemGroup.Brindle));

        Assert.Equal(700, _balance.GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips));
    }

    /// <summary>
    /// With Down the purchase never reaches the server, so 1000 chips remain and nothing is owned.
    /// In the other three cases the server carries it out and only the answer fails to arrive
    /// properly, which leaves 0 chips and an owned style.
    /// </summary>
    [Theory]
    [InlineData(Trouble.Down)]
    [InlineData(Trouble.LostAnswer)]
    [InlineData(Trouble.Silence)]
    [InlineData(Trouble.Nonsense)]
    internal void With_the_connection_cut_a_style_is_paid_and_owned_or_neither(Trouble trouble)
    {
        Open(PlayerInventoryShopItemGroup.Brindle);
        // Dear enough that nobody could pay for it twice.
        var wanted = Items.Last(static item => item.Payment!.Amount <= 1000);

        (_game.Road.Trouble, WebRequest.Timeout) = (trouble, TimeSpan.FromMilliseconds(300));
        // The shop can't tell these cases apart: it reports a server error, ends the processing
        // and does not claim ownership.
        Assert.Equal(PurchaseOperationResult.ErrorServer, _game.Await(Buy(wanted)));
        Assert.False(wanted.IsProcessing || wanted.IsOwned);

        (_game.Road.Trouble, WebRequest.Timeout) = (Trouble.None, _timeoutBefore);
        Assert.Equal(trouble == Trouble.Down ? (1000, false) : (0, true), Books(wanted));
        // Buying again succeeds either way. Where the first attempt was booked, no chips are left
        // to pay with, so success means that the earlier purchase is recognized and not charged
        // twice.
        Assert.Equal(PurchaseOperationResult.Success, _game.Await(Buy(wanted)));
        Assert.Equal((0, true), Books(wanted));
    }

    /// <summary>
    /// Fetches the balance first, so that the client knows its chips before a test buys anything.
    /// </summary>
    private void Open(PlayerInventoryShopItemGroup group)
    {
        _game.Await(_balance.GetPlayerBalance(LoadingMode.Remote));
        Assert.Equal(OperationResult.Success, _game.Await(_shop.Initialize(LoadingMode.Remote, group)));
    }

    private Task<PurchaseOperationResult> Buy(PlayerInventoryShopItem item) => _shop.PurchaseInventoryItem(item.ShopItemId, item.CatalogItemId);

    private EquipInventoryResult Wear(PlayerInventoryShopItem item) => _shop.EquipInventoryItem(item.ShopItemId, item.CatalogItemId);

    /// <summary>What the server knows: the chips, and whether the player owns that style.</summary>
    private (long Chips, bool IsOwned) Books(PlayerInventoryShopItem style) =>
        (_game.Await(_balance.GetPlayerBalance(LoadingMode.Remote)).GetCurrencyAmount(CurrencyId.Chips),
        _game.Await(new InventoryRepository().GetPlayerInventory(LoadingMode.Remote, null)).Exists(owned => owned.Item.Id == style.CatalogItemId));
}

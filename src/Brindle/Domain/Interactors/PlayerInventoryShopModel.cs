/*
 * Builds one observable list of the styles a player owns or can buy, for the application or for
 * the dice, and lets the player buy and equip them. Initialize has to fill the list first, because
 * PurchaseInventoryItem and EquipInventoryItem look up their item in it. Purchase results are kept
 * apart from the list and laid over it by MarkPurchases, so a reload does not lose them. Buy keeps
 * the name of a purchase whose end is unknown, so that the next attempt can use it again.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Http;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class PlayerInventoryShopModel : IPlayerInventoryShopModel
{
    /// <summary>What is known already is shown in peace before the server's answer changes it.</summary>
    private const double SecondsBeforeRemote = 1;

    /// <summary>
    /// The HTTP status with which the server refuses a purchase for lack of money; Buy turns it
    /// into ErrorNotEnoughBalance.
    /// </summary>
    private const int NotEnough = 402;

    private readonly BehaviorProperty<List<PlayerInventoryShopItem>> _inventoryItems = new([]);
    /// <summary>
    /// None stands both for never loaded and for a failed load, so either way a new Initialize may
    /// start.
    /// </summary>
    private readonly BehaviorProperty<OperationState> _initializationState = new(OperationState.None);
    private readonly IBrindleEnvironmentRepository _environmentRepository = new BrindleEnvironmentRepository();
    private readonly IInventoryRepository _inventoryRepository = new InventoryRepository();
    private readonly IBrindleSettingsRepository _settingsRepository = new BrindleSettingsRepository();
    private readonly IBalanceRepository _balanceRepository = new BalanceRepository();
    private readonly IShopRepository _shopRepository = new ShopRepository();
    private readonly IDesignApplicationChangedHandlerFunction _designApplicationChangedHandlerFunction = DesignApplicationChangedHandlerFunction.Default;
    private readonly IDesignDiceChangedHandlerFunction _designDiceChangedHandlerFunction = DesignDiceChangedHandlerFunction.Default;

    /// <summary>How each purchase of this model went, by catalog item; none while it is under way.</summary>
    private readonly Dictionary<string, OperationResult> _purchasingResults = [];

    /// <summary>Names of purchases that nobody knows the end of. Tried again under the same name, they are paid once.</summary>
    private readonly Dictionary<string, string> _openPurchases = [];

    public IProperty<List<PlayerInventoryShopItem>> InventoryItems() => _inventoryItems;

    /// <summary>
    /// Returns None at once if a load is already running, even one for the other item group. The
    /// caller then has to follow InventoryItems to see the result.
    /// </summary>
    public async Task<OperationResult> Initialize(LoadingMode loadingMode, PlayerInventoryShopItemGroup itemGroup)
    {
        if (_initializationState.Get() == OperationState.InProgress)
            return OperationResult.None;

        _initializationState.Set(OperationState.InProgress);
        try
        {
            var items = await Load(loadingMode, itemGroup);
            // An empty result counts as an error, and the list shown before stays in place.
            if (items.Count == 0)
            {
                _initializationState.Set(OperationState.None);
                return OperationResult.Error;
            }

            // Purchases made while the load was running are marked before the list is published,
            // so observers don't see a bought style as unowned.
            MarkPurchases(items);
            _inventoryItems.Set(items);
            _initializationState.Set(OperationState.Completed);
            return OperationResult.Success;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            // Left at InProgress, the state would make each later call return None without
            // loading.
            _initializationState.Set(OperationState.None);
            return OperationResult.ServerError;
        }
    }

    public async Task<PurchaseOperationResult> PurchaseInventoryItem(string shopItemId, string catalogItemId)
    {
        // The pattern refuses both an unknown item and one whose purchase is under way, so a
        // second tap cannot start a second payment.
        if (Find(shopItemId, catalogItemId) is not { IsProcessing: false } item)
            return PurchaseOperationResult.Error;

        // What may have been paid already is missing in the balance.
        if (!_openPurchases.ContainsKey(catalogItemId) && !CanAfford(item))
            return PurchaseOperationResult.ErrorNotEnoughBalance;

        // None marks the item as processing. This has to happen before the first await, or a
        // second call could get past the check above.
        SetPurchasingResult(catalogItemId, OperationResult.None);
        var result = await Buy(item);
        // Every outcome but success is stored as Error, which ends the processing and leaves the
        // ownership as it was. The caller still gets the precise result.
        SetPurchasingResult(catalogItemId, result == PurchaseOperationResult.Success ? OperationResult.Success : OperationResult.Error);
        return result;
    }

    public EquipInventoryResult EquipInventoryItem(string shopItemId, string catalogItemId)
    {
        if (Find(shopItemId, catalogItemId) is not { } item)
            return EquipInventoryResult.ErrorNotFound;
        // Checked before ownership, so the style in use is reported as equipped even if the
        // inventory does not hold it.
        if (item.IsEquipped)
            return EquipInventoryResult.ErrorAlreadyEquipped;
        if (!item.IsOwned)
            return EquipInventoryResult.ErrorNotOwned;

        var style = item.Catalog.Source;
        var isOfApplication = item.Catalog.ItemClass == CatalogItemClass.ApplicationStyle;
        // The choice is saved before the handlers run, and the next load reads the same setting to
        // decide which item is equipped.
        ActiveStyle(isOfApplication).Set(new(style, isDefaultValue: false));
        // Setting the mark on the chosen item and clearing it on the others in one edit keeps a
        // single item equipped.
        _inventoryItems.Edit(items => items.ForEach(other => other.IsEquipped = other == item));
        if (isOfApplication)
            _designApplicationChangedHandlerFunction.Execute(style);
        else
            _designDiceChangedHandlerFunction.Execute(style);
        return EquipInventoryResult.Success;
    }

    /// <summary>
    /// A style without an offer gets an empty shop id and no payment. Of several payments only the
    /// first is used, as price and as currency.
    /// </summary>
    private static PlayerInventoryShopItem CreateItem(CatalogItem catalog, ShopItem? offer, bool isOwned, string activeStyle) =>
        new(catalog.Id, offer?.Id ?? "", catalog, offer?.Payments.FirstOrDefault(), isOwned, isEquipped: catalog.Source == activeStyle);

    /// <summary>
    /// Takes the first part that has a catalog item, and fails on an offer without one. Load
    /// therefore tests HasCatalogItems before it calls this, and Merge sees only offers that
    /// passed.
    /// </summary>
    private static CatalogItem GetStyle(ShopItem offer) => offer.Content.Find(static part => part.HasCatalogItem)!.CatalogItem!;

    private async Task<List<PlayerInventoryShopItem>> Load(LoadingMode loadingMode, PlayerInventoryShopItemGroup itemGroup)
    {
        if (loadingMode == LoadingMode.Remote)
            await Clock.Delay(SecondsBeforeRemote);

        var isOfApplication = itemGroup == PlayerInventoryShopItemGroup.Application;
        // The three requests are started before any is awaited, so they run side by side. If one
        // fails, the exception reaches Initialize and no list is published.
        var shopLoading = _shopRepository.GetShopItems(loadingMode, isOfApplication ? ShopItemGroup.ApplicationStyles : ShopItemGroup.BrindleStyles);
        var inventoryLoading = _inventoryRepository.GetPlayerInventory(loadingMode, null);
        var balanceLoading = _balanceRepository.GetPlayerBalance(loadingMode); // another device may have spent some of it
        await Task.WhenAll(shopLoading, inventoryLoading, balanceLoading);

        // Only styles that the environment lists are kept, so an offer or owned item with any
        // other source is left out.
        var styles = isOfApplication ? _environmentRepository.GetApplicationStyles() : _environmentRepository.GetBrindleStyles();
        var itemClass = isOfApplication ? CatalogItemClass.ApplicationStyle : CatalogItemClass.BrindleStyle;
        var offers = (await shopLoading).FindAll(offer => offer.HasCatalogItems && styles.Contains(GetStyle(offer).Source));
        var owned = (await inventoryLoading).ConvertAll(static thing => thing.Item).FindAll(item => item.ItemClass == itemClass && styles.Contains(item.Source));
        return Merge(owned, offers, ActiveStyle(isOfApplication).Get().Value);
    }

    /// <summary>
    /// Owned styles come first, each joined with an offer that contains it, then the offers whose
    /// style is not owned. With A owned and offers for A and B, the result is A with its offer's id
    /// and price, then B as unowned.
    /// </summary>
    private static List<PlayerInventoryShopItem> Merge(List<CatalogItem> owned, List<ShopItem> offers, string activeStyle)
    {
        var ownedIds = owned.Select(static item => item.Id).ToHashSet();
        var ownedItems = owned.Select(item => CreateItem(item, offers.Find(offer => Contains(offer, item.Id)), isOwned: true, activeStyle));
        var otherItems = offers
            .Where(offer => !ownedIds.Contains(GetStyle(offer).Id))
            .Select(offer => CreateItem(GetStyle(offer), offer, isOwned: false, activeStyle));
        // Each group is sorted on its own, so a heavy unowned item still stands below all owned
        // ones. The sort is stable, and items of equal weight keep their order.
        return
        [
            .. ownedItems.OrderByDescending(static item => item.GetComparerWeight()),
            .. otherItems.OrderByDescending(static item => item.GetComparerWeight()),
        ];
    }

    /// <summary>
    /// Looks through all parts of the offer, while GetStyle takes only the first, so an owned style
    /// is also found deeper in a bundle.
    /// </summary>
    private static bool Contains(ShopItem offer, string catalogItemId) => offer.Content.Exists(part => part.CatalogItem?.Id == catalogItemId);

    private async Task<PurchaseOperationResult> Buy(PlayerInventoryShopItem item)
    {
        // A name left over from an attempt with an unknown end is used again; otherwise a new one
        // is stored before the request goes out, so that it survives a lost answer.
        if (!_openPurchases.TryGetValue(item.CatalogItemId, out var purchaseId))
            _openPurchases[item.CatalogItemId] = purchaseId = Guid.NewGuid().ToString("N");

        try
        {
            var isBought = await _shopRepository.BuyShopItem(item.ShopItemId, item.Payment?.Currency ?? CurrencyId.None, purchaseId);
            // Any answer, yes or no, settles the purchase, so the next one gets a new name.
            _openPurchases.Remove(item.CatalogItemId);
            return isBought ? PurchaseOperationResult.Success : PurchaseOperationResult.Error;
        }
        catch (Exception exception)
        {
            // A 402 drops the name and reports a lack of balance. A 503 or a broken connection
            // keeps it, so the next attempt sends the same name and skips the balance check.
            Log.Warning(exception);
            if (exception is HttpException { Code: >= 400 and < 500 })
                _openPurchases.Remove(item.CatalogItemId); // The server has refused, so nothing was paid.
            // Another device has spent them.
            return exception is HttpException { Code: NotEnough } ? PurchaseOperationResult.ErrorNotEnoughBalance : PurchaseOperationResult.ErrorServer;
        }
        finally
        {
            // Also after a failure: only the answer may have been lost.
            _balanceRepository.RefreshPlayerBalance();
            _inventoryRepository.RefreshPlayerInventory();
        }
    }

    /// <summary>
    /// An item without a payment passes, and a balance equal to the price is enough: 100 chips buy
    /// an item for 100.
    /// </summary>
    private bool CanAfford(PlayerInventoryShopItem item) =>
        item.Payment is not { } payment || _balanceRepository.GetPlayerBalance().GetCurrencyAmount(payment.Currency) >= payment.Amount;

    /// <summary>
    /// The result is stored first, because MarkPurchases reads it from the dictionary when the edit
    /// runs.
    /// </summary>
    private void SetPurchasingResult(string catalogItemId, OperationResult result)
    {
        _purchasingResults[catalogItemId] = result;
        _inventoryItems.Edit(MarkPurchases);
    }

    /// <summary>A list that was loaded before a purchase ended does not know of it yet.</summary>
    private void MarkPurchases(List<PlayerInventoryShopItem> items)
    {
        foreach (var item in items)
        {
            if (!_purchasingResults.TryGetValue(item.CatalogItemId, out var result))
                continue;

            item.IsProcessing = result == OperationResult.None;
            // Ownership is only ever added here: a failed purchase does not take away an item that
            // the loaded list shows as owned.
            item.IsOwned |= result == OperationResult.Success;
        }
    }

    /// <summary>
    /// Both ids have to match, since the same style may stand in the list under more than one
    /// offer.
    /// </summary>
    private PlayerInventoryShopItem? Find(string shopItemId, string catalogItemId) =>
        _inventoryItems.Get().Find(item => item.CatalogItemId == catalogItemId && item.ShopItemId == shopItemId);

    /// <summary>
    /// Load reads this setting and EquipInventoryItem writes it, so both must choose by the same
    /// flag.
    /// </summary>
    private ISettingsProperty<string> ActiveStyle(bool isOfApplication) =>
        isOfApplication ? _settingsRepository.ActiveApplicationStyle() : _settingsRepository.ActiveBrindleStyle();
}

using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>What is on sale.</summary>
public interface IShopRepository
{
    /// <param name="group"><see cref="ShopItemGroup.Undefined"/> loads the whole shop and answers nothing.</param>
    Task<List<ShopItem>> GetShopItems(LoadingMode loadingMode, ShopItemGroup group);

    /// <summary>Fails unless the server has sold the item. The balance and the inventory are to be loaded again afterwards.</summary>
    /// <param name="purchaseId">Names the purchase, so that one tried again is made once. None for a purchase that is tried only once.</param>
    Task<bool> BuyShopItem(string itemId, CurrencyId currencyId, string? purchaseId = null);
}

using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class ShopRepository : IShopRepository
{
    public Task<List<ShopItem>> GetShopItems(LoadingMode loadingMode, ShopItemGroup group) => throw new NotImplementedException();

    public Task<bool> BuyShopItem(string itemId, CurrencyId currencyId, string? purchaseId = null) => throw new NotImplementedException();
}

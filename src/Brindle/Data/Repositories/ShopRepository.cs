/*
 * Loads the items of a shop group into the local database, serves them from there, and buys items
 * on the server. The cloud name of the group links the steps: the same name goes into the request,
 * the delete and the read.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class ShopRepository : IShopRepository
{
    public async Task<List<ShopItem>> GetShopItems(LoadingMode loadingMode, ShopItemGroup group)
    {
        var groupName = CloudNames.ShopItemGroupQueryMapper.Map(group);
        if (loadingMode == LoadingMode.Remote)
        {
            var form = new GetShopDataForm(BrindleConfig.Instance.Store, BrindleCloudServices.MaxAllowedLimit, groupName, cursor: null);
            if (await BrindleCloudServices.Shop.GetItems(form).Send() is { Result.Items: { } items })
                Save(items, groupName);
        }

        return ShopItemMapper.Map(CommonDatabase.ShopItems.SelectShopItems(groupName));
    }

    /// <summary>
    /// Only reports whether the server accepted the purchase; neither the balance nor the inventory
    /// is changed here, so the caller has to refresh what it shows.
    /// </summary>
    public async Task<bool> BuyShopItem(string itemId, CurrencyId currencyId, string? purchaseId = null)
    {
        var form = new BuyShopItemForm { ItemId = itemId, CurrencyId = CloudNames.CurrencyIdQueryMapper.Map(currencyId), RequestId = purchaseId };
        return (await BrindleCloudServices.Shop.BuyItem(form).Send()).IsSuccess;
    }

    private static void Save(IReadOnlyList<ShopItemData> items, string? groupName) => CacheWriter.Write(() =>
    {
        // The delete gets the name of the requested group, and an empty answer still runs it, so
        // items the server no longer offers do not linger.
        CommonDatabase.Shop.DeleteShops(groupName);
        foreach (var item in items)
        {
            CacheWriter.WriteItems(item.Content ?? []);
            CommonDatabase.Shop.InsertShop(ShopEntryMapper.Map(item));
            CommonDatabase.ShopItems.InsertShopItems(BaseShopItemEntryMapper.Map(item));
        }
    });
}

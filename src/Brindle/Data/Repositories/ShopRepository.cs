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
        var groupName = ShopItemGroupQueryMapper.Default.Map(group);
        if (loadingMode == LoadingMode.Remote)
        {
            var form = new GetShopDataForm(BrindleConfig.Instance.Store, BrindleCloudServices.MaxAllowedLimit, groupName, cursor: null);
            var answer = await BrindleCloudServices.Shop.GetItems(form).Send();
            if (answer.IsSuccess)
                Save(answer.Result.Items, groupName);
        }

        return ShopItemMapper.Default.Map(CommonDatabase.ShopItems.SelectShopItems(groupName));
    }

    public async Task<bool> BuyShopItem(string itemId, CurrencyId currencyId, string? purchaseId = null)
    {
        var form = new BuyShopItemForm { ItemId = itemId, CurrencyId = CurrencyIdQueryMapper.Default.Map(currencyId), RequestId = purchaseId };
        return (await BrindleCloudServices.Shop.BuyItem(form).Send()).IsSuccess;
    }

    private static void Save(IReadOnlyList<ShopItemData> items, string? groupName) => ApplicationDatabase.TryWrite(() =>
    {
        CommonDatabase.Shop.DeleteShops(groupName);
        foreach (var item in items)
        {
            CachedContent.WriteItems(item.Content ?? []);
            CommonDatabase.Shop.InsertShop(ShopEntryMapper.Default.Map(item));
            CommonDatabase.ShopItems.InsertShopItems(BaseShopItemEntryMapper.Default.Map(item));
        }
    });
}

/*
 * Makes an offer's own row; its parts become rows in BaseShopItemEntryMapper.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class ShopEntryMapper
{
    public static ShopEntry Map(ShopItemData item)
    {
        // Takes the first price that names a currency; with none, the currency is empty and the
        // amount 0.
        var price = item.Prices?.FirstOrDefault(static price => !string.IsNullOrEmpty(price.CurrencyId));
        return new(
            item.Id,
            price?.CurrencyId ?? "",
            price?.Amount ?? 0,
            item.Group ?? "",
            item.Name ?? "",
            item.Description ?? "",
            item.Sale,
            StartTime: 0,
            EndTime: 0,
            item.Image ?? "",
            item.IsOneTimeOffser);
    }
}

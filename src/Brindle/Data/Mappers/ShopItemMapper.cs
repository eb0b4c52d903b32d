/*
 * Groups joined rows by shop id, as each row holds one part of an offer, and keeps the order in
 * which offers first appear.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Puts offers together from the rows of what they give.</summary>
public static class ShopItemMapper
{
    public static List<ShopItem> Map(List<ShopItemEntry> rows) => [.. rows.GroupBy(static row => row.ShopId).Select(Map)];

    private static ShopItem Map(IGrouping<string, ShopItemEntry> rows)
    {
        // A group has at least one row, and its rows share the shop id, so the first supplies the
        // offer's fields.
        var shop = rows.First().Shop;
        var item = new ShopItem(
            rows.Key, shop.Name, shop.Description, CloudNames.ShopItemGroupMapper.Map(shop.GroupName), shop.Src, shop.Sale, shop.OnetimeOffer);
        item.Content.AddRange(rows.Select(ContentItemMapper.Map));
        // An empty price currency leaves the offer without payments.
        if (shop.PriceCurrencyId != "")
            item.Payments.AddRange(rows.Select(ItemPaymentMapper.Map));

        return item;
    }
}

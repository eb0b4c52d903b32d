/*
 * Flattens an offer into one row for each part, each carrying the offer's id; null content gives
 * an empty list.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class BaseShopItemEntryMapper
{
    /// <summary>What the offer gives, part by part.</summary>
    public static List<BaseShopItemEntry> Map(ShopItemData item) =>
        [.. (item.Content ?? []).Select(content => new BaseShopItemEntry(item.Id, content.CatalogItem?.Id ?? "", content.CurrencyId ?? "", content.Amount))];
}

/*
 * Unpacks a row of ShopItemsDao's join into a part, its offer and its item.
 */
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>One part of what something on sale gives, with the item itself and what is on sale.</summary>
public sealed record ShopItemEntry : BaseShopItemEntry
{
    public ShopItemEntry(SQLiteCursor row)
        : base(row.GetText("SHOP_ID"), row.GetText("PURCHASE_CATALOG_ID"), row.GetText("PURCHASE_CURRENCY_ID"), row.GetInt("PURCHASE_AMOUNT"))
    {
        // The query does not select the offer's times, so both are 0 here; take them from
        // ShopDao.SelectShops.
        Shop = new(
            ShopId, row.GetText("SHOP_PRICE_CURRENCY_ID"), row.GetInt("SHOP_PRICE_AMOUNT"), row.GetText("SHOP_GROUP_NAME"), row.GetText("SHOP_NAME"),
            row.GetText("SHOP_DESCRIPTION"), row.GetInt("SHOP_SALE"), StartTime: 0, EndTime: 0, row.GetText("SHOP_SRC"),
            row.GetBool("SHOP_ONETIME_OFFER"));
        // A part without a catalogue id, such as currency, has no item. An id that CATALOG lacks
        // still gives an item, but one with empty texts.
        if (PurchaseCatalogId != "")
        {
            CatalogItem = new(
                PurchaseCatalogId, row.GetText("CATALOG_ITEM_TYPE"), row.GetText("CATALOG_ITEM_CLASS"), row.GetText("CATALOG_SRC"),
                row.GetText("CATALOG_NAME"), row.GetText("CATALOG_DESCRIPTION"), row.GetText("CATALOG_ITEM_PARENT_ID"), row.GetInt("CATALOG_POWER"));
        }
    }

    public ShopEntry Shop { get; }

    public CatalogItemEntry? CatalogItem { get; }
}

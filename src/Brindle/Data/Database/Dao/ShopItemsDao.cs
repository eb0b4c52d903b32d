/*
 * Reads what a group's offers give and stores those parts. One row of the query carries a part,
 * its offer and its catalogue item, which ShopItemEntry unpacks by alias; the prefixes keep apart
 * columns such as NAME and SRC that SHOP and CATALOG share. The inner join leaves out a part whose
 * offer is not stored, while the left join keeps one without a catalogue row, such as a sum of
 * currency.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class ShopItemsDao(ApplicationDatabase database) : DataAccessObject(database)
{
    /// <summary>What a group's offers give, the smallest amount first.</summary>
    public List<ShopItemEntry> SelectShopItems(string? group) => Select(
        static row => new ShopItemEntry(row),
        """
        SELECT SHOP.ID AS SHOP_ID, SHOP.NAME AS SHOP_NAME, SHOP.DESCRIPTION AS SHOP_DESCRIPTION, SHOP.SRC AS SHOP_SRC, SHOP.SALE AS SHOP_SALE,
            SHOP.ONETIME_OFFER AS SHOP_ONETIME_OFFER, SHOP.PRICE_CURRENCY_ID AS SHOP_PRICE_CURRENCY_ID,
            SHOP.PRICE_CURRENCY_AMOUNT AS SHOP_PRICE_AMOUNT, SHOP.GROUP_NAME AS SHOP_GROUP_NAME,
            SHOP_ITEMS.CATALOG_ID AS PURCHASE_CATALOG_ID, SHOP_ITEMS.CURRENCY_ID AS PURCHASE_CURRENCY_ID,
            SHOP_ITEMS.CURRENCY_AMOUNT AS PURCHASE_AMOUNT,
            CATALOG.NAME AS CATALOG_NAME, CATALOG.DESCRIPTION AS CATALOG_DESCRIPTION, CATALOG.SRC AS CATALOG_SRC, CATALOG.POWER AS CATALOG_POWER,
            CATALOG.ITEM_CLASS AS CATALOG_ITEM_CLASS, CATALOG.ITEM_TYPE AS CATALOG_ITEM_TYPE, CATALOG.PARENT_ITEM_ID AS CATALOG_ITEM_PARENT_ID
        FROM SHOP_ITEMS INNER JOIN SHOP ON SHOP_ITEMS.SHOP_ID = SHOP.ID LEFT JOIN CATALOG ON SHOP_ITEMS.CATALOG_ID = CATALOG.ID
        WHERE SHOP.GROUP_NAME = ? ORDER BY SHOP_ITEMS.CURRENCY_AMOUNT ASC;
        """,
        group);

    /// <summary>
    /// Only ids and the amount are written; the offer's and item's details come from the joins on
    /// reading.
    /// </summary>
    public void InsertShopItem(BaseShopItemEntry item) => DB.Execute(
        "REPLACE INTO SHOP_ITEMS(SHOP_ID, CATALOG_ID, CURRENCY_ID, CURRENCY_AMOUNT) VALUES(?, ?, ?, ?);",
        item.ShopId, item.PurchaseCatalogId, item.PurchaseCurrencyId, item.PurchaseAmount);

    public void InsertShopItems(IEnumerable<BaseShopItemEntry> items)
    {
        foreach (var item in items)
            InsertShopItem(item);
    }
}

/*
 * Stores what is on sale, by group, and clears a group together with its rows in SHOP_ITEMS. A
 * missing group name stands for everything only when deleting; SelectShops has no such case.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class ShopDao(ApplicationDatabase database) : DataAccessObject(database)
{
    /// <summary>
    /// InsertShop passes its values in this order, with one placeholder for each of the eleven, so
    /// a new column has to be added in all three places.
    /// </summary>
    private const string Columns =
        "ID, PRICE_CURRENCY_ID, PRICE_CURRENCY_AMOUNT, GROUP_NAME, NAME, DESCRIPTION, SALE, OFFER_START_TIME, OFFER_END_TIME, SRC, ONETIME_OFFER";

    public List<ShopEntry> SelectShops(string? groupName) =>
        Select(static row => new ShopEntry(row), $"SELECT {Columns} FROM SHOP WHERE GROUP_NAME = ?;", groupName);

    public void InsertShop(ShopEntry shop) => DB.Execute(
        $"REPLACE INTO SHOP({Columns}) VALUES(?,?,?,?,?,?,?,?,?,?,?);",
        shop.Id, shop.PriceCurrencyId, shop.PriceAmount, shop.GroupName, shop.Name, shop.Description, shop.Sale, shop.StartTime, shop.EndTime,
        shop.Src, shop.OnetimeOffer);

    public void InsertShop(IEnumerable<ShopEntry> shops)
    {
        foreach (var shop in shops)
            InsertShop(shop);
    }

    /// <summary>Deletes a group's offers with all that they give; without a group, everything.</summary>
    public void DeleteShops(string? groupName)
    {
        if (string.IsNullOrEmpty(groupName))
        {
            DB.Execute("DELETE FROM SHOP_ITEMS;");
            DB.Execute("DELETE FROM SHOP;");
            return;
        }

        // The parts go first, because the subquery finds them through SHOP and would find none
        // once the offers are gone.
        DB.Execute("DELETE FROM SHOP_ITEMS WHERE SHOP_ID IN (SELECT ID FROM SHOP WHERE GROUP_NAME = ?);", groupName);
        DB.Execute("DELETE FROM SHOP WHERE GROUP_NAME = ?;", groupName);
    }
}

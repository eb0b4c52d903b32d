/*
 * Stores what the mini-games cost, with one row for each pair of game and currency.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class MiniGamesPricesDao(ApplicationDatabase database) : DataAccessObject(database)
{
    /// <summary>The prices of all mini-games.</summary>
    public List<MiniGamesPriceEntry> SelectPrices() => Select(static row => new MiniGamesPriceEntry(row), "SELECT * FROM MINI_GAMES_PRICES;");

    /// <summary>
    /// Has to run before InsertPrices when a game's list changes, or a currency that is no longer
    /// in it keeps its old price.
    /// </summary>
    public void DeletePrices(string miniGameId) => DB.Execute("DELETE FROM MINI_GAMES_PRICES WHERE MINI_GAME_ID = ?;", miniGameId);

    public void InsertPrice(MiniGamesPriceEntry price) => DB.Execute(
        "REPLACE INTO MINI_GAMES_PRICES(MINI_GAME_ID, PRICE_CURRENCY_ID, PRICE_CURRENCY_AMOUNT) VALUES(?,?,?);",
        price.MiniGameId, price.PriceCurrencyId, price.PriceQuantity);

    public void InsertPrices(IEnumerable<MiniGamesPriceEntry> prices)
    {
        foreach (var price in prices)
            InsertPrice(price);
    }
}

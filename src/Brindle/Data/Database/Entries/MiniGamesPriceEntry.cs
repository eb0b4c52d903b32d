/*
 * Holds a mini-game's price in one currency, with the quantity read from the column
 * PRICE_CURRENCY_AMOUNT.
 */
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

public sealed record MiniGamesPriceEntry(string MiniGameId, string PriceCurrencyId, int PriceQuantity)
{
    public MiniGamesPriceEntry(SQLiteCursor row)
        : this(row.GetText("MINI_GAME_ID"), row.GetText("PRICE_CURRENCY_ID"), row.GetInt("PRICE_CURRENCY_AMOUNT"))
    {
    }
}

/*
 * Carries an offer between SHOP and its readers, without what the offer gives, which ShopItemEntry
 * holds.
 */
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>Something on sale, and its price.</summary>
public sealed record ShopEntry(
    string Id, string PriceCurrencyId, int PriceAmount, string GroupName, string Name, string Description, int Sale, int StartTime, int EndTime,
    string Src, bool OnetimeOffer)
{
    /// <summary>
    /// Reads by name the columns that ShopDao lists, so a column renamed there has to be renamed
    /// here too.
    /// </summary>
    public ShopEntry(SQLiteCursor row)
        : this(
            row.GetText("ID"), row.GetText("PRICE_CURRENCY_ID"), row.GetInt("PRICE_CURRENCY_AMOUNT"), row.GetText("GROUP_NAME"), row.GetText("NAME"),
            row.GetText("DESCRIPTION"), row.GetInt("SALE"), row.GetInt("OFFER_START_TIME"), row.GetInt("OFFER_END_TIME"), row.GetText("SRC"),
            row.GetBool("ONETIME_OFFER"))
    {
    }
}

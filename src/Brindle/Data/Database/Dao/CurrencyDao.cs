/*
 * Adds currencies to those that the schema starts with; an id already there is ignored, so repeats
 * raise no error.
 */
namespace Kestrova.Common.Data.Database.Dao;

/// <summary>The currencies that other rows name.</summary>
public sealed class CurrencyDao(ApplicationDatabase database) : DataAccessObject(database)
{
    public void InsertCurrency(string currencyId) => DB.Execute("INSERT OR IGNORE INTO CURRENCY(ID) VALUES(?);", currencyId);

    public void InsertCurrencies(IEnumerable<string> currenciesId)
    {
        foreach (var currencyId in currenciesId)
            InsertCurrency(currencyId);
    }
}

/*
 * Fetches the whole table on each call and maps it row by row; the query sets no order, so callers
 * shouldn't rely on one.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;

namespace Kestrova.Nimbal.Data.Currencies.Local;

/// <summary>Reads CURRENCIES.</summary>
public sealed class LocalCurrenciesRepository(IDatabase database, IMapper<ICursor, LocalCurrency> localCurrencyFromCursorMapper)
    : ILocalCurrenciesRepository
{
    public IReadOnlyList<LocalCurrency> GetLocalCurrencies() =>
        database.Fetch("SELECT * FROM CURRENCIES;", localCurrencyFromCursorMapper);
}

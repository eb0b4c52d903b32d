/*
 * Builds the currency from its id and start amount and keeps the stored token beside it as read;
 * LocalCurrencyAuthenticator compares the two.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Currencies.Local;

/// <summary>Reads a row of CURRENCIES.</summary>
public sealed class LocalCurrencyFromCursorMapper : IMapper<ICursor, LocalCurrency>
{
    public LocalCurrency Map(ICursor input) => new(
        new Currency(input.GetString(CurrenciesScheme.Id), input.GetLong(CurrenciesScheme.StartAmount)),
        input.GetString(CurrenciesScheme.Token));
}

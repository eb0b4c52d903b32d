/*
 * Offers read access to the configured currencies, each with its token.
 */
namespace Kestrova.Nimbal.Data.Currencies.Local;

/// <summary>The configured currencies.</summary>
public interface ILocalCurrenciesRepository
{
    IReadOnlyList<LocalCurrency> GetLocalCurrencies();
}

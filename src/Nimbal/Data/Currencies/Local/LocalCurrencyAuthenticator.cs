/*
 * Reduces a currency to its id and start amount and lets Identifier make or check the token over
 * them. The overloads of IsAuthentic end in the last one, which must build the same source as
 * CreateToken.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Currencies.Local;

/// <summary>Signs currencies and tells whether one was changed by hand.</summary>
public static class LocalCurrencyAuthenticator
{
    public static string CreateToken(Currency currency) =>
        Identifier.CreateToken(new LocalCurrencyTokenSource(currency.Id, currency.StartAmount));

    public static bool IsAuthentic(LocalCurrency currency) => IsAuthentic(currency.Currency, currency.Token);

    public static bool IsAuthentic(Currency currency, string token) =>
        IsAuthentic(currency.Id, currency.StartAmount, token);

    public static bool IsAuthentic(string currencyId, long amount, string token) =>
        Identifier.IsTokenValid(token, new LocalCurrencyTokenSource(currencyId, amount));
}

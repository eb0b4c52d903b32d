/*
 * Makes and checks the token that ties a balance to its currency. Both directions build the same
 * LocalWalletTokenSource, and must keep doing so, or tokens already stored stop matching.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Wallets.Local;

/// <summary>Signs wallets and tells whether one was changed by hand.</summary>
public static class LocalWalletAuthenticator
{
    public static string CreateToken(Wallet wallet) => CreateToken(wallet.CurrencyId, wallet.Balance);

    /// <summary>
    /// For currency gold and balance 50 the source reads gold-50, whatever the culture.
    /// </summary>
    public static string CreateToken(string currencyId, long balance) =>
        Identifier.CreateToken(new LocalWalletTokenSource(currencyId, balance));

    public static bool IsAuthentic(LocalWallet wallet) => IsAuthentic(wallet.Wallet, wallet.Token);

    public static bool IsAuthentic(Wallet wallet, string token) => IsAuthentic(wallet.CurrencyId, wallet.Balance, token);

    public static bool IsAuthentic(string currencyId, long balance, string token) =>
        Identifier.IsTokenValid(token, new LocalWalletTokenSource(currencyId, balance));
}

using System.Globalization;

namespace Kestrova.Nimbal.Data.Wallets.Local;

/// <summary>What the token of a wallet signs.</summary>
public readonly record struct LocalWalletTokenSource(string CurrencyId, long Amount)
{
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{CurrencyId}-{Amount}");
}

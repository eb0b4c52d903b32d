using System.Globalization;

namespace Kestrova.Nimbal.Data.Currencies.Local;

/// <summary>What the token of a currency signs.</summary>
public readonly record struct LocalCurrencyTokenSource(string CurrencyId, long StartAmount)
{
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{CurrencyId}-{StartAmount}");
}

/*
 * Pairs a currency with its token but compares and hashes by the currency alone, so records with
 * different tokens can be equal.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Currencies.Local;

/// <summary>A currency with its token.</summary>
public readonly record struct LocalCurrency(Currency Currency, string Token)
{
    public bool Equals(LocalCurrency other) => Currency == other.Currency;

    public override int GetHashCode() => Currency.GetHashCode();

    public override string ToString() => $"'{Currency}', '{Token}'";
}

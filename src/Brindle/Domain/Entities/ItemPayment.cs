/*
 * Pairs a currency with an amount; the currency alone decides IsCurrencyPayment, so an amount of 0
 * still counts.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>A price.</summary>
public sealed class ItemPayment(CurrencyId currency, int amount)
{
    public CurrencyId Currency { get; } = currency;

    public int Amount { get; } = amount;

    public bool IsCurrencyPayment => Currency != CurrencyId.None;
}

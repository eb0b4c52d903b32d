namespace Kestrova.Common.Domain.Entities;

/// <summary>So much of a currency.</summary>
public sealed class CurrencyAmount(CurrencyId id, long amount)
{
    public CurrencyId Id { get; } = id;

    public long Amount { get; } = amount;
}

namespace Kestrova.Common.Domain.Entities;

/// <summary>What a small game may bring.</summary>
public sealed class MiniGamePrize(string id, CurrencyId currency, int amount)
{
    public string Id { get; } = id;

    public CurrencyId Currency { get; } = currency;

    public int Amount { get; } = amount;
}

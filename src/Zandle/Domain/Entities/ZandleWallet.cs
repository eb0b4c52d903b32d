namespace Kestrova.Zandle.Domain.Entities;

/// <summary>What the player holds of a currency. Two wallets of one currency are the same wallet.</summary>
public sealed class ZandleWallet(ZandleCurrencyId currencyId, long balance) : IEquatable<ZandleWallet>
{
    public ZandleCurrencyId CurrencyId { get; } = currencyId;

    public long Balance { get; } = balance;

    public bool Equals(ZandleWallet? other) => other is not null && CurrencyId == other.CurrencyId;

    public override bool Equals(object? obj) => Equals(obj as ZandleWallet);

    public override int GetHashCode() => CurrencyId.GetHashCode();
}

namespace Kestrova.Nimbal.Core.Entities;

/// <summary>What a player holds of one currency.</summary>
public readonly record struct Wallet(string UserId, string CurrencyId, long Balance)
{
    public bool Equals(Wallet other) => (UserId, CurrencyId) == (other.UserId, other.CurrencyId);

    public override int GetHashCode() => HashCode.Combine(UserId, CurrencyId);
}

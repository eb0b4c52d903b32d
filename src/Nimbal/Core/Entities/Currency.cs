namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A currency and what every new player starts with.</summary>
public readonly record struct Currency(string Id, long StartAmount)
{
    public bool Equals(Currency other) => Id == other.Id;

    public override int GetHashCode() => HashCode.Combine(Id);
}

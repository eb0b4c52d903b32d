/*
 * Ties a month to its reward; months compare by Id alone, whatever the reward is.
 */
namespace Kestrova.Nimbal.Core.Entities;

/// <summary>What one calendar month, 1 to 12, rewards.</summary>
public readonly record struct DcMonth(int Id, CatalogItem RewardCatalogItem)
{
    public bool Equals(DcMonth other) => Id == other.Id;

    public override int GetHashCode() => Id;

    public override string ToString() => $"'{Id}', '{RewardCatalogItem}'";
}

namespace Kestrova.Nimbal.Core.Entities;

/// <summary>How many of one catalog item a player owns.</summary>
public readonly record struct InventoryItem(
    string UserId, CatalogItem CatalogItem, int Amount, long CreatedAt, long UpdatedAt)
{
    public bool Equals(InventoryItem other) => UserId == other.UserId && CatalogItem == other.CatalogItem;

    public override int GetHashCode() => HashCode.Combine(UserId, CatalogItem);
}

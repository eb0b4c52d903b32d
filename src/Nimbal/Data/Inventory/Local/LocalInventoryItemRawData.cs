namespace Kestrova.Nimbal.Data.Inventory.Local;

/// <summary>An amount of an item that is about to be written.</summary>
public readonly record struct LocalInventoryItemRawData(
    string UserId, string CatalogItemId, int Amount, string Token, long CreatedAt, long UpdatedAt, bool IsDirty)
{
    public bool Equals(LocalInventoryItemRawData other) =>
        (UserId, CatalogItemId) == (other.UserId, other.CatalogItemId);

    public override int GetHashCode() => HashCode.Combine(UserId, CatalogItemId);
}

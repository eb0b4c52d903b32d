namespace Kestrova.Nimbal.Data.Inventory.Remote;

/// <summary>An amount of an item as the cloud knows it; dirty while the server has not confirmed it.</summary>
public readonly record struct RemoteInventoryItem(
    string UserId, string CatalogItemId, int Amount, long CreatedAt, long UpdatedAt, bool IsDirty)
{
    public bool Equals(RemoteInventoryItem other) => (UserId, CatalogItemId) == (other.UserId, other.CatalogItemId);

    public override int GetHashCode() => HashCode.Combine(UserId, CatalogItemId);

    public override string ToString() =>
        $"'{UserId}', '{CatalogItemId}', '{Amount}', '{CreatedAt}', '{UpdatedAt}', '{IsDirty}'";
}

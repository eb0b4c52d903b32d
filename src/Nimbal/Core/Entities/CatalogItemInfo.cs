namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A catalog item's texts in one language.</summary>
public readonly record struct CatalogItemInfo(string CatalogItemId, string Title, string Description)
{
    public bool Equals(CatalogItemInfo other) => CatalogItemId == other.CatalogItemId;

    public override int GetHashCode() => HashCode.Combine(CatalogItemId);
}

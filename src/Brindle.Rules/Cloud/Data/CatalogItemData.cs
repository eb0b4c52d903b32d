namespace Kestrova.Core.Cloud.Data;

/// <summary>An item of the catalogue, which may be a box of others.</summary>
public record CatalogItemData : CatalogItemBaseData
{
    public IReadOnlyList<CatalogItemBaseData>? Content { get; init; }

    public bool HasContent => Content is not null;
}

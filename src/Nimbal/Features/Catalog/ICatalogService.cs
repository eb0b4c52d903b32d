using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Features.Catalog;

/// <summary>The things that players can win, and their texts.</summary>
public interface ICatalogService
{
    IReadOnlyList<CatalogItem> GetCatalogItems();

    CatalogItemInfo GetCatalogItemInfo(string catalogItemId, string? language);
}

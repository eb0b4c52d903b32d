using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Catalog;

/// <summary>The items that a player can own.</summary>
public interface ICatalogItemsRepository
{
    bool Contains(string catalogItemId);

    /// <summary>Every item, once for each language that it is described in.</summary>
    IReadOnlyList<CatalogItem> GetCatalogItems();

    /// <summary>The same list, of the items that reward a month of daily challenges.</summary>
    IReadOnlyList<CatalogItem> GetDcCatalogItems();

    CatalogItemInfo? GetCatalogItemInfo(string catalogItemId, string language);
}

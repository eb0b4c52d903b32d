/*
 * Builds a description from the item id, title and description columns. The language is not part
 * of the result, so the query has to choose it, as GetCatalogItemInfo does.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Catalog.Local;

/// <summary>Reads a row of CATALOG_ITEMS_LOCALIZATIONS.</summary>
public sealed class CatalogItemInfoFromCursorMapper : IMapper<ICursor, CatalogItemInfo>
{
    public CatalogItemInfo Map(ICursor input) => new(
        input.GetString(CatalogItemsLocalizationsScheme.CatalogItemId),
        input.GetString(CatalogItemsLocalizationsScheme.Title),
        input.GetString(CatalogItemsLocalizationsScheme.Description));
}

/*
 * Builds an item from four text columns looked up by name, so a query that uses this mapper has to
 * return them under the names in CatalogItemsScheme.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Catalog.Local;

/// <summary>Reads a row of CATALOG_ITEMS.</summary>
public sealed class CatalogItemFromCursorMapper : IMapper<ICursor, CatalogItem>
{
    public CatalogItem Map(ICursor input) => new(
        input.GetString(CatalogItemsScheme.Id),
        input.GetString(CatalogItemsScheme.Path),
        input.GetString(CatalogItemsScheme.Class),
        input.GetString(CatalogItemsScheme.Family));
}

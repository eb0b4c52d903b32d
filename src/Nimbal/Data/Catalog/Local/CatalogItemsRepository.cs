using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Catalog.Local;

/// <summary>Reads CATALOG_ITEMS and their descriptions.</summary>
public sealed class CatalogItemsRepository(
    IDatabase database,
    IMapper<ICursor, CatalogItem> catalogItemFromCursorMapper,
    IMapper<ICursor, CatalogItemInfo> catalogItemInfoFromCursorMapper) : ICatalogItemsRepository
{
    private readonly IDatabase _database = database;
    private readonly IMapper<ICursor, CatalogItem> _catalogItemFromCursorMapper = catalogItemFromCursorMapper;
    private readonly IMapper<ICursor, CatalogItemInfo> _catalogItemInfoFromCursorMapper = catalogItemInfoFromCursorMapper;
    private readonly ColumnValueMapper<string> _idMapper = new(CatalogItemsScheme.Id);

    public bool Contains(string catalogItemId) =>
        _database.Fetch("SELECT ID FROM CATALOG_ITEMS WHERE ID = ?;", _idMapper, catalogItemId).Count > 0;

    public IReadOnlyList<CatalogItem> GetCatalogItems() => _database.Fetch(
        """
        SELECT ID, CLASS, FAMILY, PATH, TITLE, DESCRIPTION FROM CATALOG_ITEMS
        LEFT JOIN CATALOG_ITEMS_LOCALIZATIONS ON CATALOG_ITEM_ID = CATALOG_ITEMS.ID;
        """,
        _catalogItemFromCursorMapper);

    public IReadOnlyList<CatalogItem> GetDcCatalogItems() => _database.Fetch(
        """
        SELECT CATALOG_ITEMS.ID AS ID, CLASS, FAMILY, PATH, TITLE, DESCRIPTION FROM CATALOG_ITEMS
        LEFT JOIN CATALOG_ITEMS_LOCALIZATIONS ON CATALOG_ITEM_ID = CATALOG_ITEMS.ID
        INNER JOIN DAILY_CHALLENGES_MONTHS ON REWARD_CATALOG_ITEM_ID = CATALOG_ITEMS.ID;
        """,
        _catalogItemFromCursorMapper);

    public CatalogItemInfo? GetCatalogItemInfo(string catalogItemId, string language)
    {
        var rows = _database.Fetch(
            """
            SELECT CATALOG_ITEM_ID, TITLE, DESCRIPTION FROM CATALOG_ITEMS_LOCALIZATIONS
            WHERE CATALOG_ITEM_ID = ? AND LANGUAGE = ?;
            """,
            _catalogItemInfoFromCursorMapper,
            catalogItemId, language);
        return rows is [var info, ..] ? info : null;
    }
}

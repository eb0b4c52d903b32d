/*
 * Answers catalog questions with a query per call, keeps no rows in memory, and lets the mappers
 * turn rows into records.
 */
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
    private readonly ColumnValueMapper<string> _idMapper = new(CatalogItemsScheme.Id);

    public bool Contains(string catalogItemId) =>
        database.Fetch("SELECT ID FROM CATALOG_ITEMS WHERE ID = ?;", _idMapper, catalogItemId).Count > 0;

    /// <summary>
    /// The left join keeps items without a description. An item described in two languages comes
    /// back twice, and the two records are alike because the mapper does not read TITLE or
    /// DESCRIPTION.
    /// </summary>
    public IReadOnlyList<CatalogItem> GetCatalogItems() => database.Fetch(
        """
        SELECT ID, CLASS, FAMILY, PATH, TITLE, DESCRIPTION FROM CATALOG_ITEMS
        LEFT JOIN CATALOG_ITEMS_LOCALIZATIONS ON CATALOG_ITEM_ID = CATALOG_ITEMS.ID;
        """,
        catalogItemFromCursorMapper);

    /// <summary>
    /// The inner join drops items that reward no month, and an item that rewards two months is
    /// repeated for each. ID has to be qualified because the months table has an ID too; the alias
    /// keeps the name the mapper reads.
    /// </summary>
    public IReadOnlyList<CatalogItem> GetDcCatalogItems() => database.Fetch(
        """
        SELECT CATALOG_ITEMS.ID AS ID, CLASS, FAMILY, PATH, TITLE, DESCRIPTION FROM CATALOG_ITEMS
        LEFT JOIN CATALOG_ITEMS_LOCALIZATIONS ON CATALOG_ITEM_ID = CATALOG_ITEMS.ID
        INNER JOIN DAILY_CHALLENGES_MONTHS ON REWARD_CATALOG_ITEM_ID = CATALOG_ITEMS.ID;
        """,
        catalogItemFromCursorMapper);

    public CatalogItemInfo? GetCatalogItemInfo(string catalogItemId, string language)
    {
        var rows = database.Fetch(
            """
            SELECT CATALOG_ITEM_ID, TITLE, DESCRIPTION FROM CATALOG_ITEMS_LOCALIZATIONS
            WHERE CATALOG_ITEM_ID = ? AND LANGUAGE = ?;
            """,
            catalogItemInfoFromCursorMapper,
            catalogItemId, language);
        // Takes the first match; an unknown item or language gives null.
        return rows is [var info, ..] ? info : null;
    }
}

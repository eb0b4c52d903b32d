/*
 * Writes the catalog's items and supplies the columns with which other selects, such as those of
 * awards, join them to their rows.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class CatalogItemsDao(ApplicationDatabase database) : DataAccessObject(database)
{
    /// <summary>What other tables' selects take from this one for their items.</summary>
    internal const string JoinedColumns =
        "CATALOG.ID AS CATALOG_ID, CATALOG.ITEM_TYPE, CATALOG.ITEM_CLASS, CATALOG.SRC, CATALOG.NAME, CATALOG.DESCRIPTION, "
        + "CATALOG.PARENT_ITEM_ID, CATALOG.POWER";

    public void InsertCatalogItem(CatalogItemEntry catalogItem)
    {
        // Entries with this id are left out, so a join finds no item for the rows that name it.
        if (catalogItem.Id == "")
            return;

        // The id is the primary key, so an item already there is overwritten in all its columns,
        // not merged.
        DB.Execute(
            "REPLACE INTO CATALOG(ID, ITEM_TYPE, ITEM_CLASS, SRC, NAME, DESCRIPTION, PARENT_ITEM_ID, POWER) VALUES(?,?,?,?,?,?,?,?);",
            catalogItem.Id, catalogItem.ItemType, catalogItem.ItemClass, catalogItem.Source, catalogItem.Name, catalogItem.Description,
            catalogItem.ParentId, catalogItem.Power);
    }

    public void InsertCatalogItems(IEnumerable<CatalogItemEntry> catalogItems)
    {
        foreach (var catalogItem in catalogItems)
            InsertCatalogItem(catalogItem);
    }
}

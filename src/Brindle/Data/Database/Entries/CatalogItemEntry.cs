using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>Something that can be owned.</summary>
/// <param name="ParentId">The item that contains this one; empty for none.</param>
public sealed record CatalogItemEntry(
    string Id, string ItemType, string ItemClass, string Source, string Name, string Description, string ParentId, int Power)
{
    public CatalogItemEntry(SQLiteCursor row)
        : this(
            row.GetText("CATALOG_ID"), row.GetText("ITEM_TYPE"), row.GetText("ITEM_CLASS"), row.GetText("SRC"), row.GetText("NAME"),
            row.GetText("DESCRIPTION"), row.GetText("PARENT_ITEM_ID"), row.GetInt("POWER"))
    {
    }

    /// <summary>The item that a row brings along; none when it names none.</summary>
    public static CatalogItemEntry? ReadIfAny(SQLiteCursor row) => row.GetText("CATALOG_ID") == "" ? null : new(row);
}

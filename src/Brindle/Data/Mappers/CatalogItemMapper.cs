/*
 * Builds catalog items from cached rows or cloud data. Cloud data first becomes a row through
 * CatalogItemEntryMapper, so both ways share its defaults and the same type lookups.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class CatalogItemMapper
{
    /// <summary>
    /// Content starts empty because a row names its parent, not its children.
    /// </summary>
    public static CatalogItem Map(CatalogItemEntry row) => new(
        row.Id,
        row.Name,
        row.Description,
        row.Source,
        CloudNames.CatalogItemTypeMapper.Map(row.ItemType),
        CloudNames.CatalogItemClassMapper.Map(row.ItemClass),
        row.ParentId,
        row.Power,
        content: []);

    public static CatalogItem Map(CatalogItemBaseData item, CatalogItemData parent) => Map(CatalogItemEntryMapper.Map(item, parent));

    /// <summary>The item with what is inside it.</summary>
    public static CatalogItem Map(CatalogItemData item)
    {
        var box = Map(CatalogItemEntryMapper.Map(item, parent: null));
        // Each part is mapped with this item as parent, so its ParentId is this item's id.
        box.Content.AddRange((item.Content ?? []).Select(content => Map(content, item)));
        return box;
    }
}

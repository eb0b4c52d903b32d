/*
 * Flattens a catalog item and its direct content into rows, each child carrying the parent's id;
 * nothing deeper than one level is followed.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class CatalogItemEntryMapper
{
    /// <summary>The item, then what is inside it.</summary>
    public static List<CatalogItemEntry> Map(CatalogItemData item) =>
        [Map(item, parent: null), .. (item.Content ?? []).Select(content => Map(content, item))];

    /// <summary>
    /// A null parent marks a top-level item, which gets an empty parent id.
    /// </summary>
    public static CatalogItemEntry Map(CatalogItemBaseData item, CatalogItemData? parent) => new(
        item.Id,
        item.ItemType ?? "",
        item.ItemClass ?? "",
        item.Image ?? "",
        item.Name ?? "",
        item.Description ?? "",
        parent?.Id ?? "",
        item.Power);
}

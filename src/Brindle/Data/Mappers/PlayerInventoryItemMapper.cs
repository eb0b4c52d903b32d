/*
 * Joins the amount held with its catalog item, which comes without its content.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class PlayerInventoryItemMapper
{
    public static PlayerInventoryItem Map(PlayerCatalogInventoryEntry row) => new(CatalogItemMapper.Map(row.CatalogItem), row.Amount);
}

/*
 * Ties an inventory item's id and amount to the player who holds it.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class PlayerInventoryEntryMapper
{
    public static PlayerInventoryEntry Map(UserInventoryItemData item, string playerId) => new(item.Id, playerId, item.Amount);
}

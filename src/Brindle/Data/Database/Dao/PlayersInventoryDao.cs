/*
 * Keeps which catalogue items a player owns, and how many. Reading joins CATALOG, so an owned item
 * without a catalogue row is left out of the list; writing takes bare ids and does not look them
 * up there. Nothing here tells listeners of a change, so the caller uses NotifyDataSetChanged
 * after its last write.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class PlayersInventoryDao(ApplicationDatabase database) : DataAccessObject(database)
{
    /// <summary>The player's known items, the most powerful first.</summary>
    public List<PlayerCatalogInventoryEntry> SelectPlayerInventory(string playerId) => Select(
        static row => new PlayerCatalogInventoryEntry(row),
        $"""
        SELECT USER_INVENTORY.PLAYER_ID, USER_INVENTORY.AMOUNT, {CatalogItemsDao.JoinedColumns}
        FROM CATALOG INNER JOIN USER_INVENTORY ON USER_INVENTORY.CATALOG_ID = CATALOG.ID
        WHERE USER_INVENTORY.PLAYER_ID = ? ORDER BY CATALOG.POWER DESC;
        """,
        playerId);

    /// <summary>An item that the player has already keeps its amount.</summary>
    public void InsertPlayerInventory(PlayerInventoryEntry entry) => DB.Execute(
        "INSERT INTO USER_INVENTORY(PLAYER_ID, CATALOG_ID, AMOUNT) VALUES(?, ?, ?);", entry.PlayerId, entry.CatalogId, entry.Amount);

    public void InsertPlayerInventory(IEnumerable<PlayerInventoryEntry> playerInventories)
    {
        // Each entry is a statement of its own, so only the caller's transaction makes the batch
        // one unit.
        foreach (var entry in playerInventories)
            InsertPlayerInventory(entry);
    }

    public void DeletePlayerInventory(string playerId) => DB.Execute("DELETE FROM USER_INVENTORY WHERE PLAYER_ID = ?;", playerId);
}

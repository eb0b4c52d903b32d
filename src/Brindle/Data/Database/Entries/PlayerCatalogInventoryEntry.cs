using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>An item that a player owns, as it is read.</summary>
public sealed record PlayerCatalogInventoryEntry(string PlayerId, int Amount, CatalogItemEntry CatalogItem)
{
    public PlayerCatalogInventoryEntry(SQLiteCursor row) : this(row.GetText("PLAYER_ID"), row.GetInt("AMOUNT"), new(row))
    {
    }
}

using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Features.Inventory;

/// <summary>What the player has won. An empty user id stands for the device's own player.</summary>
public interface IInventoryService
{
    /// <summary>Of other players this device keeps nothing: only the cloud knows what they own.</summary>
    Task<IReadOnlyList<InventoryItem>> GetPlayerInventoryItems(DataSource dataSource, string? userId = null);

    void AddItemToPlayerInventory(string catalogItemId, int amount, string? userId = null);
}

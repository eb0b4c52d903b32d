/*
 * Reaches one user's cloud inventory at a time; the user id picks the collection for both calls.
 */
namespace Kestrova.Nimbal.Data.Inventory.Remote;

/// <summary>The inventories that the cloud keeps.</summary>
public interface IRemoteInventoryItemsRepository
{
    Task AddOrUpdateRemoteInventoryItems(string userId, IEnumerable<RemoteInventoryItem> items);

    Task<IReadOnlyList<RemoteInventoryItem>> GetRemoteInventoryItems(string userId);
}

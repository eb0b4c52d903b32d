/*
 * Loads inventories from the server into the local database and answers from there. Load fetches,
 * Save replaces the player's stored items, and IdOf turns a null or empty id into this device's
 * player, so that writing and reading use the same key. A reply without an inventory changes
 * nothing, and the earlier rows are returned.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class InventoryRepository : IInventoryRepository
{
    /// <summary>
    /// An async void method gives its caller no task to await, so exceptions have to end here.
    /// GetPlayerInventory runs the same Load but lets them through to its caller.
    /// </summary>
    public async void RefreshPlayerInventory()
    {
        try
        {
            await Load(null);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    public async Task<List<PlayerInventoryItem>> GetPlayerInventory(LoadingMode loadingMode, string? playerId)
    {
        if (loadingMode == LoadingMode.Remote)
            await Load(playerId);
        return CommonDatabase.PlayersInventory.SelectPlayerInventory(IdOf(playerId)).ConvertAll(PlayerInventoryItemMapper.Map);
    }

    private static async Task Load(string? playerId)
    {
        if (await BrindleCloudServices.Users.GetInventory(new(playerId)).Send() is { Result.Inventory: { } inventory })
            Save(playerId, inventory);
    }

    private static void Save(string? playerId, IReadOnlyList<UserInventoryItemData> items) => CacheWriter.Write(() =>
    {
        if (string.IsNullOrEmpty(playerId))
            CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);

        var id = IdOf(playerId);
        // Deleting first removes items the player no longer has; an empty list from the server
        // therefore leaves an empty inventory.
        CommonDatabase.PlayersInventory.DeletePlayerInventory(id);
        foreach (var item in items)
        {
            CommonDatabase.CatalogItems.InsertCatalogItems(CatalogItemEntryMapper.Map(item));
            CommonDatabase.PlayersInventory.InsertPlayerInventory(PlayerInventoryEntryMapper.Map(item, id));
        }
    });

    private static string IdOf(string? playerId) => string.IsNullOrEmpty(playerId) ? ClientData.PlayerId : playerId;
}

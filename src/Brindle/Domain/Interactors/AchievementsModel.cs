/*
 * Picks the achievements out of a player's inventory, which the repository loads from wherever the
 * loading mode says.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class AchievementsModel : IAchievementsModel
{
    private readonly IInventoryRepository _inventoryRepository = new InventoryRepository();

    public async Task<List<PlayerInventoryItem>> GetAchievements(LoadingMode loadingMode, string? playerId)
    {
        var inventory = await _inventoryRepository.GetPlayerInventory(loadingMode, playerId);
        // FindAll builds a new list, so the repository's list stays as it is, and a player without
        // achievements gets an empty one.
        return inventory.FindAll(static item => item.Item.ItemType == CatalogItemType.Achievement);
    }
}

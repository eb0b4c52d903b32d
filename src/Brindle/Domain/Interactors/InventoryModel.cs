/*
 * Hands inventory requests for the given player id to the inventory repository, adding no caching
 * or error handling, so results and failures arrive as the repository gives them.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class InventoryModel : IInventoryModel
{
    private readonly IInventoryRepository _inventory = new InventoryRepository();

    public Task<List<PlayerInventoryItem>> GetPlayerInventory(LoadingMode loadingMode, string? playerId) =>
        _inventory.GetPlayerInventory(loadingMode, playerId);
}

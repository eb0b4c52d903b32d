using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class InventoryRepository : IInventoryRepository
{
    public void RefreshPlayerInventory() => throw new NotImplementedException();

    public Task<List<PlayerInventoryItem>> GetPlayerInventory(LoadingMode loadingMode, string? playerId) => throw new NotImplementedException();
}

using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>What players own: styles and awards.</summary>
public interface IInventoryRepository
{
    /// <summary>Asks the server in the background.</summary>
    void RefreshPlayerInventory();

    /// <param name="playerId">None for the player of this device.</param>
    Task<List<PlayerInventoryItem>> GetPlayerInventory(LoadingMode loadingMode, string? playerId);
}

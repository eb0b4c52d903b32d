using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>What players own: styles and awards.</summary>
public interface IInventoryModel
{
    /// <param name="playerId">None for the player of this device.</param>
    Task<List<PlayerInventoryItem>> GetPlayerInventory(LoadingMode loadingMode, string? playerId);
}

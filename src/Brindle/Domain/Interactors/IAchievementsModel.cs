using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>What players have earned.</summary>
public interface IAchievementsModel
{
    /// <param name="playerId">None for the player of this device.</param>
    Task<List<PlayerInventoryItem>> GetAchievements(LoadingMode loadingMode, string? playerId);
}

using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The players and how they present themselves.</summary>
public interface IPlayersRepository
{
    /// <param name="playerId">None for the player of this device.</param>
    Task<PlayerProfile?> GetPlayerProfile(LoadingMode loadingMode, string? playerId);
}

using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The players and how they present themselves.</summary>
public interface IPlayersRepository
{
    /// <summary>The profile of this device's player, at every change.</summary>
    ISource<PlayerProfile> OnPlayerProfileChanged();

    /// <param name="playerId">None for the player of this device.</param>
    Task<PlayerProfile?> GetPlayerProfile(LoadingMode loadingMode, string? playerId);
}

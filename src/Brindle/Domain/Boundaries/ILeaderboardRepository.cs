using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The best players of all, and those around the player of this device.</summary>
public interface ILeaderboardRepository
{
    /// <summary>In the order of their places.</summary>
    Task<List<TournamentPlayer>> GetLeaderboardPlayers(LoadingMode loadingMode);
}

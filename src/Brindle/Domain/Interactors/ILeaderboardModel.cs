using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The best players of all time.</summary>
public interface ILeaderboardModel
{
    /// <summary>In the order of their places.</summary>
    Task<List<TournamentPlayer>> GetLeaderboardPlayers(LoadingMode loadingMode);
}

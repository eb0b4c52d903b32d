using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The league in which the player competes.</summary>
public interface ILeaguesModel
{
    /// <summary>A placeholder for a player who has no league yet.</summary>
    Task<PlayerLeagueInfo> GetPlayerLeagueInfo(LoadingMode loadingMode);

    /// <summary>Who competes with the player. Fails where he has no league.</summary>
    Task<List<LeaguePlayer>> GetPlayerLeagueResults(LoadingMode loadingMode);

    /// <summary>All fifteen, from the lowest.</summary>
    List<BaseLeagueInfo> GetLeagues();
}

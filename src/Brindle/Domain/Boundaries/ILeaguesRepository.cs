using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The leagues that players climb.</summary>
public interface ILeaguesRepository
{
    Task<LeagueInfo?> GetPlayerLeagueInfo(LoadingMode loadingMode);

    /// <summary>The player's group in the order of its places.</summary>
    Task<List<LeaguePlayer>> GetPlayerLeagueResults(string leagueId, string groupId, int season, LoadingMode loadingMode);

    /// <summary>All fifteen.</summary>
    List<BaseLeagueInfo> GetLeagues();

    void DeleteLeagueResults();
}

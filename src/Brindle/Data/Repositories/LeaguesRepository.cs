using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class LeaguesRepository : ILeaguesRepository
{
    public Task<LeagueInfo?> GetPlayerLeagueInfo(LoadingMode loadingMode) => Task.FromResult<LeagueInfo?>(null);

    public Task<List<LeaguePlayer>> GetPlayerLeagueResults(string leagueId, string groupId, int season, LoadingMode loadingMode) => throw new NotImplementedException();

    public List<BaseLeagueInfo> GetLeagues() => throw new NotImplementedException();

    public void DeleteLeagueResults() => throw new NotImplementedException();
}

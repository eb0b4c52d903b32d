using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>Without a server the player is in no league.</remarks>
public sealed class LeaguesRepository : ILeaguesRepository
{
    public Task<LeagueInfo?> GetPlayerLeagueInfo(LoadingMode loadingMode) => Task.FromResult<LeagueInfo?>(null);
}

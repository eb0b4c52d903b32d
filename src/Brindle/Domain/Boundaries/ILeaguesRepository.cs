using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The leagues that players climb.</summary>
public interface ILeaguesRepository
{
    Task<LeagueInfo?> GetPlayerLeagueInfo(LoadingMode loadingMode);
}

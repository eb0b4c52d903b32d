using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Reads leaderboards as the game's own records. One that cannot be read fails the task.</summary>
public interface INimbalLeaderboardRepository<in TProperties, TUser, TScore>
{
    Task<NimbalLeaderboard<TUser, TScore>> GetLeaderboard(TProperties properties, LoadingMode loadingMode);
}

/*
 * Links a leaderboard to the stored statistic that orders it, so BestScore ranks by the max_score
 * value.
 */
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Names the statistic that a leaderboard ranks by.</summary>
public interface IGamePropertyMapper
{
    string Map(ZandleTournamentLeaderboardId leaderboardId);
}

/// <inheritdoc />
public sealed class GamePropertyMapper : IGamePropertyMapper
{
    /// <summary>
    /// There is no fallback: an id without a case throws, so a new leaderboard needs its own line
    /// here before it can be shown.
    /// </summary>
    public string Map(ZandleTournamentLeaderboardId leaderboardId) => leaderboardId switch
    {
        ZandleTournamentLeaderboardId.TotalScore => GamePropertyId.TotalScore,
        ZandleTournamentLeaderboardId.BestScore => GamePropertyId.MaxScore,
        _ => throw new NotImplementedException($"'{leaderboardId}' is not supported!"),
    };
}

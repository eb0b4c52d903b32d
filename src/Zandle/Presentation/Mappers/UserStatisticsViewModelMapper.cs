/*
 * Takes a user's classic game statistics and lays them out for the screens, with the playing time
 * turned from seconds into a TimeSpan.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Shows a player by the classic game.</summary>
public sealed class UserStatisticsViewModelMapper : IUserStatisticsViewModelMapper
{
    public UserStatisticsViewModel Map(ZandleUser user)
    {
        var classic = user.GameStatistics.Classic;
        // Arguments go by position, so their order must follow the view model's; 3661 seconds
        // become 1:01:01.
        return new(
            TimeSpan.FromSeconds(classic.TotalGameTime),
            classic.TotalScore,
            classic.MaxScore,
            classic.TotalStages,
            classic.MaxStage,
            classic.TotalRemovedRows,
            classic.TotalRemovedNumbers,
            classic.TotalAddNumbersHints,
            classic.TotalLightbulbHints);
    }
}

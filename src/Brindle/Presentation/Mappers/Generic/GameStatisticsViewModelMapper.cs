/*
 * Builds the view model of one statistics entry, deriving both the view variant and the localized
 * heading from the same StatisticsType.
 */
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Chronos;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class GameStatisticsViewModelMapper(IStatisticsVariantMapper variants, IGameStatisticsHeaderMapper headers) : IGameStatisticsViewModelMapper
{
    public static IGameStatisticsViewModelMapper Default { get; } =
        new GameStatisticsViewModelMapper(StatisticsVariantMapper.Default, GameStatisticsHeaderMapper.Default);

    /// <summary>
    /// The counts go in by position, so their order must follow the view model's constructor. The
    /// play time is wrapped in BeautifulTimeSpan, whose Duration GameStatisticsRowsMapper later
    /// formats.
    /// </summary>
    public GameStatisticsViewModel Map(GameStatistics statistics) => new(
        variants.Map(statistics.StatisticsType),
        headers.Map(statistics.StatisticsType),
        statistics.GamesPlayed,
        statistics.GamesWon,
        statistics.GamesLost,
        statistics.RoundsPlayed,
        statistics.RoundsWon,
        statistics.RoundsLost,
        statistics.TotalScore,
        new BeautifulTimeSpan(statistics.TimeInGame));
}

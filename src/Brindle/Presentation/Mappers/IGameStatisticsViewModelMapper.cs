using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

public interface IGameStatisticsViewModelMapper
{
    GameStatisticsViewModel Map(GameStatistics statistics);

    /// <summary>Leaves out the statistics of games that this version does not know.</summary>
    List<GameStatisticsViewModel> MapKnown(List<GameStatistics> statistics) =>
        [.. statistics.Where(static item => item.StatisticsType != GameStatisticsType.None).Select(Map)];
}

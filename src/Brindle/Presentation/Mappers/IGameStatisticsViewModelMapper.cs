using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

public interface IGameStatisticsViewModelMapper
{
    GameStatisticsViewModel Map(GameStatistics statistics);
}

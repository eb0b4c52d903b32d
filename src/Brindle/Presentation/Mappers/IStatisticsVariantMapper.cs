using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Finds the section that shows a type of statistics.</summary>
public interface IStatisticsVariantMapper
{
    StatisticsVariant Map(GameStatisticsType type);
}

using Kestrova.Common.Domain.Entities.Brindle;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Names a section of statistics.</summary>
public interface IGameStatisticsHeaderMapper
{
    string Map(GameStatisticsType type);
}

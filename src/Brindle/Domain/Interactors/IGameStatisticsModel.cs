using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>How well players play.</summary>
public interface IGameStatisticsModel
{
    /// <param name="playerId">None for this device's player.</param>
    Task<List<GameStatistics>> GetGameStatistics(LoadingMode loadingMode, string? playerId);
}

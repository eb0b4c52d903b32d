using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>What players have achieved.</summary>
public interface IGameStatisticsRepository
{
    /// <summary>Tells whether the server has taken the result. Never fails.</summary>
    Task<bool> PostGameResult(GameResult gameResult);
}

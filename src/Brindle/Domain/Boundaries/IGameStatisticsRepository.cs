using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>What players have achieved.</summary>
public interface IGameStatisticsRepository
{
    /// <param name="playerId">None for the player of this device.</param>
    Task<List<GameStatistics>> GetGameStatistics(LoadingMode loadingMode, string? playerId);

    /// <summary>Tells whether the server has taken the result. Never fails.</summary>
    /// <param name="paymentId">Names the payment for the game; none where it was not paid for.</param>
    Task<bool> PostGameResult(GameResult gameResult, string? paymentId = null);
}

using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class GameStatisticsRepository : IGameStatisticsRepository
{
    public Task<List<GameStatistics>> GetGameStatistics(LoadingMode loadingMode, string? playerId) => throw new NotImplementedException();

    public Task<bool> PostGameResult(GameResult gameResult) => Task.FromResult(false);
}

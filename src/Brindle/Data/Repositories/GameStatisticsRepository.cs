using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>Without a server nobody counts results.</remarks>
public sealed class GameStatisticsRepository : IGameStatisticsRepository
{
    public Task<bool> PostGameResult(GameResult gameResult) => Task.FromResult(false);
}

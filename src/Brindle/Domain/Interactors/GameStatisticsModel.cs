/*
 * Passes each request for statistics unchanged to a repository it creates itself; it keeps no
 * results of its own, and the caller gets the repository's task directly.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class GameStatisticsModel : IGameStatisticsModel
{
    private readonly IGameStatisticsRepository _gameStatisticsRepository = new GameStatisticsRepository();

    public Task<List<GameStatistics>> GetGameStatistics(LoadingMode loadingMode, string? playerId) =>
        _gameStatisticsRepository.GetGameStatistics(loadingMode, playerId);
}

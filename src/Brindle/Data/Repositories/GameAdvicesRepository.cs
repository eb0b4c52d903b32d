using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class GameAdvicesRepository : IGameAdvicesRepository
{
    public List<GameAdvice> GetAdvices() => [];
}

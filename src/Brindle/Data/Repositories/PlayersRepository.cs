using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class PlayersRepository : IPlayersRepository
{
    public ISource<PlayerProfile> OnPlayerProfileChanged() => throw new NotImplementedException();

    public Task<PlayerProfile?> GetPlayerProfile(LoadingMode loadingMode, string? playerId) => Task.FromResult<PlayerProfile?>(null);
}

using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>Without a server nobody has a profile.</remarks>
public sealed class PlayersRepository : IPlayersRepository
{
    public Task<PlayerProfile?> GetPlayerProfile(LoadingMode loadingMode, string? playerId) => Task.FromResult<PlayerProfile?>(null);
}

/*
 * Hands profile requests and profile changes through to one players repository and keeps no state
 * of its own.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class PlayersModel : IPlayersModel
{
    private readonly IPlayersRepository _players = new PlayersRepository();

    public ISource<PlayerProfile> OnPlayerProfileChanged() => _players.OnPlayerProfileChanged();

    /// <summary>
    /// A null playerId is passed on as it is, and callers must expect a null profile.
    /// </summary>
    public Task<PlayerProfile?> GetPlayerProfile(LoadingMode loadingMode, string? playerId) => _players.GetPlayerProfile(loadingMode, playerId);
}

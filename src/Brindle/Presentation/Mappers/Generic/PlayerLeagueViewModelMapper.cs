/*
 * Combines the player's own league entry with the league itself. Either may be absent and then
 * stays null; the player is mapped without awards, through the short overload of the player
 * mapper.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class PlayerLeagueViewModelMapper(ILeaguePlayerViewModelMapper players, ILeagueViewModelMapper leagues) : IPlayerLeagueViewModelMapper
{
    public static IPlayerLeagueViewModelMapper Default { get; } = new PlayerLeagueViewModelMapper(LeaguePlayerViewModelMapper.Default, LeagueViewModelMapper.Default);

    public PlayerLeagueViewModel Map(PlayerLeagueInfo playerLeague) =>
        new(playerLeague.Player is { } player ? players.Map(player) : null, playerLeague.League is { } league ? leagues.Map(league) : null);
}

/*
 * Summarises a player's tournament standing, tolerating a missing tournament or player.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class PlayerTournamentViewModelMapper : IPlayerTournamentViewModelMapper
{
    public static IPlayerTournamentViewModelMapper Default { get; } = new PlayerTournamentViewModelMapper();

    public PlayerTournamentViewModel Map(PlayerTournamentInfo playerTournament)
    {
        var (tournament, player) = (playerTournament.Tournament, playerTournament.Player);
        // Missing parts turn into empty text, zero or DateTime.MinValue. Participation needs both
        // a player entry and a tournament that reports PlayerParticipating.
        return new(
            IsLoading: false,
            player?.Nickname ?? string.Empty,
            player?.Position ?? 0,
            player?.Score ?? 0,
            tournament?.Name ?? string.Empty,
            tournament?.EndDate ?? DateTime.MinValue,
            player is not null && tournament is { PlayerParticipating: true });
    }
}

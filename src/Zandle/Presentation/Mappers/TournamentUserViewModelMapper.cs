using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <inheritdoc />
public sealed class TournamentUserViewModelMapper : ITournamentUserViewModelMapper
{
    /// <summary>
    /// Builds the user from the row's player profile; CreatedAt is only a filler,
    /// DateTime.MinValue, and no real date to show.
    /// </summary>
    public TournamentUserViewModel Map(ZandleTournamentLeaderboardPlayer row) =>
        new(new(row.Player.UserId, row.Player.Name, row.Player.Avatar, CreatedAt: DateTime.MinValue), row.Position, row.Score);
}

/*
 * Flattens a season's participant into one record: the identity comes from the nested player, the
 * tournament, the season and the joining time from the outer record.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads who takes part in a season.</summary>
public interface IZandleTournamentPlayerMapper
{
    ZandleTournamentPlayer Map(TournamentPlayer player);
}

/// <inheritdoc />
public sealed class ZandleTournamentPlayerMapper : IZandleTournamentPlayerMapper
{
    /// <summary>
    /// JoinedAt is passed on without a ToDateTime call.
    /// </summary>
    public ZandleTournamentPlayer Map(TournamentPlayer player) => new(
        player.Player.UserId,
        player.Player.Name,
        player.Player.Avatar,
        player.Player.Country,
        player.TournamentId,
        player.TournamentSeasonId,
        player.JoinedAt);
}

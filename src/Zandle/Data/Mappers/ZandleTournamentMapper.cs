/*
 * Converts a tournament and its last season; the season's state goes through the injected state
 * mapper and its three dates through ToDateTime.
 */
using Kestrova.Core.Extentions;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a tournament with its last season.</summary>
public interface IZandleTournamentMapper
{
    ZandleTournament Map(Tournament tournament);
}

/// <inheritdoc />
public sealed class ZandleTournamentMapper(IZandleTournamentSeasonStateMapper seasonStateMapper) : IZandleTournamentMapper
{
    /// <summary>
    /// A tournament without a last season gets null in its place, so readers must check for it.
    /// </summary>
    public ZandleTournament Map(Tournament tournament) =>
        new(tournament.Id, tournament.IsActive, tournament.LastSeason is { } season ? Map(season) : null);

    /// <summary>
    /// GroupTimeOffset is handed over unconverted.
    /// </summary>
    private ZandleTournamentSeason Map(TournamentSeason season) => new(
        season.Id,
        season.Index,
        season.TournamentId,
        seasonStateMapper.Map(season.State),
        season.GroupTimeOffset,
        season.AnnounceDate.ToDateTime(),
        season.StartDate.ToDateTime(),
        season.EndDate.ToDateTime());
}

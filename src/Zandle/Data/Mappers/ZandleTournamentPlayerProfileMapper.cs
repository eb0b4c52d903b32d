/*
 * Joins two injected mappers, one for the participant and one for the statistics in the profile's
 * list. It converts nothing itself, so an exception in either reaches the caller.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads what a player did in a season.</summary>
public interface IZandleTournamentPlayerProfileMapper
{
    ZandleTournamentPlayerProfile Map(TournamentPlayerProfile profile);
}

/// <inheritdoc />
public sealed class ZandleTournamentPlayerProfileMapper(
    IZandleTournamentPlayerMapper playerMapper, IZandleUserGameStatisticsMapper statisticsMapper) : IZandleTournamentPlayerProfileMapper
{
    public ZandleTournamentPlayerProfile Map(TournamentPlayerProfile profile) =>
        new(playerMapper.Map(profile.TournamentPlayer), statisticsMapper.Map(profile.UserGameStatistics));
}

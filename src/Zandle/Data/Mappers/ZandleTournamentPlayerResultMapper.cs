/*
 * Converts a player's result for one season: the ids are copied, and both timestamps go through
 * ToDateTime.
 */
using Kestrova.Core.Extentions;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads how far the rewards of a season have been dealt with.</summary>
public interface IZandleTournamentPlayerResultMapper
{
    ZandleTournamentPlayerResult Map(TournamentPlayerResult result);
}

/// <inheritdoc />
public sealed class ZandleTournamentPlayerResultMapper(IZandleTournamentPlayerResultStateMapper stateMapper) : IZandleTournamentPlayerResultMapper
{
    /// <summary>
    /// The state mapper knows two outcomes, so with ZandleTournamentPlayerResultStateMapper a state
    /// other than Processed arrives here as Confirmed.
    /// </summary>
    public ZandleTournamentPlayerResult Map(TournamentPlayerResult result) => new(
        result.UserId,
        result.TournamentId,
        result.TournamentSeasonId,
        stateMapper.Map(result.State),
        result.CreatedAt.ToDateTime(),
        result.UpdatedAt.ToDateTime());
}

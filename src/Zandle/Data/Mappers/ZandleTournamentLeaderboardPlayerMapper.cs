/*
 * Turns a leaderboard row into the game's own, leaving the player to the injected mapper and the
 * position as it is.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a row of a season's leaderboard.</summary>
public interface IZandleTournamentLeaderboardPlayerMapper
{
    ZandleTournamentLeaderboardPlayer Map(TournamentLeaderboardPlayer row);
}

/// <inheritdoc />
public sealed class ZandleTournamentLeaderboardPlayerMapper(IZandleTournamentPlayerMapper playerMapper) : IZandleTournamentLeaderboardPlayerMapper
{
    /// <summary>
    /// The explicit cast gives the game a whole-number score.
    /// </summary>
    public ZandleTournamentLeaderboardPlayer Map(TournamentLeaderboardPlayer row) =>
        new(playerMapper.Map(row.TournamentPlayer), (int)row.Score.PropertyValue.Value, row.Position);
}

/*
 * Puts together a player's season profile from two reads: first the player's row with the public
 * profile, then the statistics through the statistics repository.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>Players of a season with their statistics.</summary>
public interface ILocalTournamentsPlayersProfilesRepository
{
    LocalTournamentPlayerProfile? GetLocalTournamentPlayerProfile(string tournamentId, string seasonId, string userId);
}

/// <inheritdoc cref="ILocalTournamentsPlayersProfilesRepository"/>
public sealed class LocalTournamentsPlayersProfilesRepository(
    IDatabase database, ILocalTournamentsPlayersGamesStatisticsRepository statistics)
    : ILocalTournamentsPlayersProfilesRepository
{
    private static readonly Mapper<ICursor, LocalTournamentPlayer> s_player = new(TournamentRows.ReadPlayer);

    /// <summary>
    /// Without a row in TOURNAMENTS_PLAYERS or in USERS the result is null, and the statistics are
    /// not read at all. A player who has no statistics yet still gets a profile, with an empty
    /// list.
    /// </summary>
    public LocalTournamentPlayerProfile? GetLocalTournamentPlayerProfile(string tournamentId, string seasonId, string userId) =>
        database.Fetch(
            """
            SELECT PLAYERS.*, NAME, AVATAR, COUNTRY FROM TOURNAMENTS_PLAYERS PLAYERS
            INNER JOIN USERS ON USERS.ID = PLAYERS.USER_ID
            WHERE USER_ID = ? AND TOURNAMENT_ID = ? AND TOURNAMENT_SEASON_ID = ?;
            """,
            s_player, userId, tournamentId, seasonId) is [var player]
            ? new(player, statistics.Get(userId, tournamentId, seasonId))
            : null;
}

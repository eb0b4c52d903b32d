/*
 * Reads leaderboards from the local database by tournament, by full key or by the state of a
 * user's results. The queries grow from one unfinished SELECT and map their rows with
 * TournamentRows.ReadLeaderboard. The search by user takes both its subquery and its arguments
 * from TournamentsPlayersResults, and the two must be used together.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>The leaderboards that the configuration knows.</summary>
public interface ITournamentsLeaderboardsRepository
{
    IReadOnlyList<TournamentLeaderboard> GetTournamentLeaderboards(string tournamentId);

    /// <summary>Those of every tournament in which the user has a result in that state, of a season in that state.</summary>
    IReadOnlyList<TournamentLeaderboard> GetTournamentLeaderboards(
        string userId, TournamentPlayerResultState playerResultState, TournamentSeasonState seasonState);

    TournamentLeaderboard? GetTournamentLeaderboard(string tournamentId, string gameId, string gamePropertyId);
}

/// <inheritdoc cref="ITournamentsLeaderboardsRepository"/>
public sealed class TournamentsLeaderboardsRepository(IDatabase database) : ITournamentsLeaderboardsRepository
{
    /// <summary>
    /// Stops after the column name so that a query can go on with = ? or IN (...); it is no
    /// statement by itself.
    /// </summary>
    private const string Select = "SELECT * FROM TOURNAMENTS_LEADERBOARDS WHERE TOURNAMENT_ID";

    private static readonly Mapper<ICursor, TournamentLeaderboard> s_leaderboard = new(TournamentRows.ReadLeaderboard);

    public IReadOnlyList<TournamentLeaderboard> GetTournamentLeaderboards(string tournamentId) =>
        database.Fetch($"{Select} = ?;", s_leaderboard, tournamentId);

    /// <summary>
    /// IN only tests membership, so a tournament with three matching seasons still gives each of
    /// its leaderboards once, where a join would repeat them three times.
    /// </summary>
    public IReadOnlyList<TournamentLeaderboard> GetTournamentLeaderboards(
        string userId, TournamentPlayerResultState playerResultState, TournamentSeasonState seasonState) =>
        database.Fetch(
            $"{Select} IN ({TournamentsPlayersResults.SelectTournaments});", s_leaderboard,
            TournamentsPlayersResults.GetArguments(userId, playerResultState, seasonState));

    /// <summary>
    /// The list pattern matches exactly one row: none gives null, and so would two.
    /// </summary>
    public TournamentLeaderboard? GetTournamentLeaderboard(string tournamentId, string gameId, string gamePropertyId) =>
        database.Fetch(
            $"{Select} = ? AND GAME_ID = ? AND GAME_PROPERTY_ID = ?;", s_leaderboard, tournamentId, gameId, gamePropertyId)
            is [var leaderboard]
            ? leaderboard
            : null;
}

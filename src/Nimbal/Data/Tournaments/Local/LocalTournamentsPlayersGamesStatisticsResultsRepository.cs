/*
 * Reads leaderboard rows by joining a season's players with their public profiles and their
 * statistic for one game property. Both queries share the same selection and differ in the ending
 * that Fetch appends: one narrows it to a single user, the other filters by joining time, sorts
 * and limits.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>The rows from which leaderboards are made.</summary>
public interface ILocalTournamentsPlayersGamesStatisticsResultsRepository
{
    LocalTournamentPlayerGameStatisticsResult? GetLocalTournamentPlayerGameStatisticsResult(
        TournamentLeaderboardSettings settings);

    /// <summary>The best of those who joined at the group's time or later.</summary>
    IReadOnlyList<LocalTournamentPlayerGameStatisticsResult> GetLocalTournamentPlayersGameStatisticsResults(
        TournamentLeaderboardResultSettings settings);
}

/// <inheritdoc cref="ILocalTournamentsPlayersGamesStatisticsResultsRepository"/>
public sealed class LocalTournamentsPlayersGamesStatisticsResultsRepository(IDatabase database)
    : ILocalTournamentsPlayersGamesStatisticsResultsRepository
{
    /// <summary>
    /// The inner joins leave out a player who lacks a profile in USERS or a statistic for this
    /// property. The text ends inside the WHERE clause, so endings have to start with AND.
    /// </summary>
    private const string Select =
        """
        SELECT STATISTICS.*, JOINED_AT, NAME, AVATAR, COUNTRY, GAME_PROPERTY_TYPE_ID FROM TOURNAMENTS_PLAYERS PLAYERS
        INNER JOIN USERS ON USERS.ID = PLAYERS.USER_ID
        INNER JOIN TOURNAMENTS_PLAYERS_GAMES_STATISTICS STATISTICS ON STATISTICS.USER_ID = PLAYERS.USER_ID
            AND STATISTICS.TOURNAMENT_ID = PLAYERS.TOURNAMENT_ID
            AND STATISTICS.TOURNAMENT_SEASON_ID = PLAYERS.TOURNAMENT_SEASON_ID
        INNER JOIN GAMES_PROPERTIES ON GAMES_PROPERTIES.ID = GAME_PROPERTY_ID
        WHERE PLAYERS.TOURNAMENT_ID = ? AND PLAYERS.TOURNAMENT_SEASON_ID = ? AND GAME_ID = ? AND GAME_PROPERTY_ID = ?
        """;

    private static readonly Mapper<ICursor, LocalTournamentPlayerGameStatisticsResult> s_result =
        new(TournamentRows.ReadStatisticsResult);

    /// <summary>
    /// The pattern matches a list of exactly one row; a user who has not joined or has no such
    /// statistic gives null.
    /// </summary>
    public LocalTournamentPlayerGameStatisticsResult? GetLocalTournamentPlayerGameStatisticsResult(
        TournamentLeaderboardSettings settings) =>
        Fetch(settings, "AND PLAYERS.USER_ID = ?;", settings.UserId) is [var result] ? result : null;

    public IReadOnlyList<LocalTournamentPlayerGameStatisticsResult> GetLocalTournamentPlayersGameStatisticsResults(
        TournamentLeaderboardResultSettings settings)
    {
        // A sort direction cannot be bound as a parameter, so it is put into the text, but only as
        // one of these two words. Anything other than Desc sorts ascending.
        var order = settings.SortingOrder == SortingOrder.Desc ? "DESC" : "ASC";
        // The time filter applies before the limit. With a group time of 100 and a limit of 2, a
        // player who joined at 90 takes up no place, while one who joined at 100 counts.
        return Fetch(
            settings.TournamentLeaderboardSettings,
            $"AND JOINED_AT >= ? ORDER BY GAME_PROPERTY_VALUE {order} LIMIT ?;",
            settings.GroupTime, settings.Limit);
    }

    /// <summary>
    /// The four shared arguments fill the placeholders of Select first; the ending's own arguments
    /// must follow in the order of its placeholders.
    /// </summary>
    private List<LocalTournamentPlayerGameStatisticsResult> Fetch(
        TournamentLeaderboardSettings settings, string ending, params object?[] arguments) => database.Fetch(
        $"{Select} {ending}", s_result,
        [settings.TournamentId, settings.SeasonId, settings.GameId, settings.GamePropertyId, .. arguments]);
}

/*
 * Looks up tournaments and their localized texts in the local database. Each method runs one
 * query, and TournamentRows builds the records from its rows. The two lookups that return a record
 * give null when nothing matches.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>The tournaments that the configuration knows.</summary>
public interface ITournamentsRepository
{
    bool Contains(string tournamentId);

    /// <summary>The tournament with its season of highest index.</summary>
    Tournament? GetTournament(string tournamentId);

    TournamentInfo? GetTournamentInfo(string tournamentId, string language);
}

/// <inheritdoc cref="ITournamentsRepository"/>
public sealed class TournamentsRepository(IDatabase database) : ITournamentsRepository
{
    private static readonly Mapper<ICursor, Tournament> s_tournament = new(TournamentRows.ReadTournament);
    private static readonly Mapper<ICursor, TournamentInfo> s_info = new(TournamentRows.ReadInfo);

    public bool Contains(string tournamentId) =>
        database.Fetch("SELECT ID FROM TOURNAMENTS WHERE ID = ?;", new ColumnValueMapper<string>("ID"), tournamentId).Count > 0;

    /// <summary>
    /// The season is joined by an outer join, so a tournament without seasons still comes back,
    /// with a null season. Of seasons 1, 2 and 3, the descending order and LIMIT 1 leave season 3.
    /// The limit also keeps the list pattern matching, as that accepts exactly one row. The aliases
    /// keep the tournament's id apart from the season's, which ReadTournament expects as ID.
    /// </summary>
    public Tournament? GetTournament(string tournamentId) => database.Fetch(
        """
        SELECT TOURNAMENTS.ID TOURNAMENT_ID, CLASS, FAMILY, IS_ACTIVE, SEASONS.ID ID, SEASON_INDEX,
            TOURNAMENT_SEASON_STATE_ID, ANNOUNCE_DATE, SEASONS.START_DATE START_DATE, END_DATE, GROUP_TIME_OFFSET
        FROM TOURNAMENTS
        LEFT JOIN TOURNAMENTS_SCHEDULES SCHEDULES ON SCHEDULES.TOURNAMENT_ID = TOURNAMENTS.ID
        LEFT JOIN TOURNAMENTS_SEASONS SEASONS ON SEASONS.TOURNAMENT_ID = TOURNAMENTS.ID
        WHERE TOURNAMENTS.ID = ? ORDER BY SEASON_INDEX DESC LIMIT 1;
        """,
        s_tournament, tournamentId) is [var tournament] ? tournament : null;

    /// <summary>
    /// The inner join needs a text in that very language: details without one give null, with no
    /// fallback to another language.
    /// </summary>
    public TournamentInfo? GetTournamentInfo(string tournamentId, string language) => database.Fetch(
        """
        SELECT DETAILS.*, NAME, DESCRIPTION, ANNOUNCE
        FROM TOURNAMENTS_DETAILS DETAILS
        INNER JOIN TOURNAMENTS_LOCALIZATIONS TEXTS ON TEXTS.TOURNAMENT_ID = DETAILS.TOURNAMENT_ID
        WHERE DETAILS.TOURNAMENT_ID = ? AND LANGUAGE = ?;
        """,
        s_info, tournamentId, language) is [var info] ? info : null;
}

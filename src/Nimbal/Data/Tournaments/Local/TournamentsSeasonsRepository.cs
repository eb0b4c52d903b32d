/*
 * Stores tournament seasons in the local database and answers questions about them, some by way of
 * the user's results. Both bulk writes go through Write, which runs the given statement for each
 * season in one transaction; they differ in what happens to a season already stored. States are
 * kept as texts, converted by TournamentEntryTexts on the way in and by TournamentRows.ReadSeason
 * on the way out.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>The seasons as last heard from the cloud.</summary>
public interface ITournamentsSeasonsRepository
{
    void AddOrUpdate(IEnumerable<TournamentSeason> tournamentSeasons);

    void AddOrIgnore(IEnumerable<TournamentSeason> tournamentSeasons);

    /// <summary>Completes every season before the one of that index.</summary>
    void CompleteAllSeasonsInTournament(string tournamentId, int seasonIndex);

    TournamentSeason? GetTournamentSeason(string seasonId);

    TournamentSeason? GetTournamentSeason(string tournamentId, IEnumerable<TournamentSeasonState> states);

    /// <summary>The seasons in which the user has a result in that state.</summary>
    IReadOnlyList<string> GetTournamentSeasonIds(string userId, TournamentPlayerResultState tournamentPlayerResultState);

    /// <summary>Whether a season has ended while the user's result of it still waits.</summary>
    bool ContainsPotentiallyCompletedSeason(string userId);

    bool Contains(string seasonId);
}

/// <inheritdoc cref="ITournamentsSeasonsRepository"/>
public sealed class TournamentsSeasonsRepository(IDatabase database) : ITournamentsSeasonsRepository
{
    /// <summary>
    /// Starts at INTO so that AddOrUpdate can put INSERT before it and AddOrIgnore INSERT OR
    /// IGNORE. Write fills the eight placeholders in this column order.
    /// </summary>
    private const string Insert =
        """
        INTO TOURNAMENTS_SEASONS(
            ID, SEASON_INDEX, TOURNAMENT_ID, TOURNAMENT_SEASON_STATE_ID, ANNOUNCE_DATE, START_DATE, END_DATE, GROUP_TIME_OFFSET)
        VALUES(?, ?, ?, ?, ?, ?, ?, ?)
        """;

    /// <summary>
    /// The inner join leaves out results whose season is not stored here. The text stays open at
    /// its end, so that ContainsPotentiallyCompletedSeason can add another condition.
    /// </summary>
    private const string SelectIdsOfResults =
        """
        SELECT DISTINCT ID FROM TOURNAMENTS_SEASONS
        INNER JOIN TOURNAMENTS_PLAYERS_RESULTS ON TOURNAMENT_SEASON_ID = ID
        WHERE USER_ID = ? AND TOURNAMENT_PLAYER_RESULT_STATE_ID = ?
        """;

    private static readonly Mapper<ICursor, TournamentSeason> s_season = new(TournamentRows.ReadSeason);
    private static readonly ColumnValueMapper<string> s_id = new("ID");

    /// <summary>
    /// Changes the stored row in place. REPLACE would delete it first, which could disturb rows
    /// that refer to the season, such as players' results.
    /// </summary>
    public void AddOrUpdate(IEnumerable<TournamentSeason> tournamentSeasons) => Write(
        $"""
        INSERT {Insert}
        ON CONFLICT(ID) DO UPDATE SET
            SEASON_INDEX = excluded.SEASON_INDEX, TOURNAMENT_ID = excluded.TOURNAMENT_ID,
            TOURNAMENT_SEASON_STATE_ID = excluded.TOURNAMENT_SEASON_STATE_ID, ANNOUNCE_DATE = excluded.ANNOUNCE_DATE,
            START_DATE = excluded.START_DATE, END_DATE = excluded.END_DATE, GROUP_TIME_OFFSET = excluded.GROUP_TIME_OFFSET;
        """,
        tournamentSeasons);

    /// <summary>
    /// A season whose id is already stored keeps its values, its state included; only missing ones
    /// are added.
    /// </summary>
    public void AddOrIgnore(IEnumerable<TournamentSeason> tournamentSeasons) =>
        Write($"INSERT OR IGNORE {Insert};", tournamentSeasons);

    /// <summary>
    /// The comparison is strict: with seasonIndex 5, seasons up to 4 are completed and 5 keeps its
    /// state. The literal has to equal the text that ReadSeason maps back through
    /// TournamentEntryTexts.SeasonStates.
    /// </summary>
    public void CompleteAllSeasonsInTournament(string tournamentId, int seasonIndex) => database.Store(
        "UPDATE TOURNAMENTS_SEASONS SET TOURNAMENT_SEASON_STATE_ID = 'completed' WHERE TOURNAMENT_ID = ? AND SEASON_INDEX < ?;",
        tournamentId, seasonIndex);

    public TournamentSeason? GetTournamentSeason(string seasonId) =>
        database.Fetch("SELECT * FROM TOURNAMENTS_SEASONS WHERE ID = ?;", s_season, seasonId) is [var season] ? season : null;

    public TournamentSeason? GetTournamentSeason(string tournamentId, IEnumerable<TournamentSeasonState> states)
    {
        var texts = states.Select(TournamentEntryTexts.SeasonStates.GetText).Distinct().ToList();
        // One placeholder for each text: two states give ?,? here. No states give IN (), which
        // SQLite accepts and matches with nothing, so the method returns null.
        var places = string.Join(',', texts.Select(_ => '?'));
        // Unlike the lookup by id, this pattern accepts several rows and takes the first. The
        // tournament id leads the arguments because its placeholder comes first.
        return database.Fetch(
            $"SELECT * FROM TOURNAMENTS_SEASONS WHERE TOURNAMENT_ID = ? AND TOURNAMENT_SEASON_STATE_ID IN ({places});",
            s_season, [tournamentId, .. texts]) is [var season, ..] ? season : null;
    }

    public IReadOnlyList<string> GetTournamentSeasonIds(
        string userId, TournamentPlayerResultState tournamentPlayerResultState) => database.Fetch(
        $"{SelectIdsOfResults};", s_id, userId, TournamentEntryTexts.PlayerResultStates.GetText(tournamentPlayerResultState));

    /// <summary>
    /// Goes by the end date and not by the stored state, so a season counts even while it is still
    /// stored as running. With an END_DATE of 1000 it counts at 1001 but not yet at 1000. LIMIT 1
    /// is enough, as only the existence of a row matters.
    /// </summary>
    public bool ContainsPotentiallyCompletedSeason(string userId) => database.Fetch(
        $"{SelectIdsOfResults} AND END_DATE < ? LIMIT 1;", s_id,
        userId,
        TournamentEntryTexts.PlayerResultStates.GetText(TournamentPlayerResultState.Pending),
        UnixTime.GetUnixTimestamp()).Count > 0;

    public bool Contains(string seasonId) => GetTournamentSeason(seasonId) is not null;

    /// <summary>
    /// The argument order below must match the column list of Insert for both statements. The
    /// sequence is walked once, inside the transaction, so a lazy source is evaluated there.
    /// </summary>
    private void Write(string statement, IEnumerable<TournamentSeason> seasons) => database.InTransaction(() =>
    {
        foreach (var season in seasons)
        {
            // Refused is what belongs to a tournament that this device does not know yet.
            database.Execute(
                statement,
                season.Id,
                season.Index,
                season.TournamentId,
                TournamentEntryTexts.SeasonStates.GetText(season.State),
                season.AnnounceDate,
                season.StartDate,
                season.EndDate,
                season.GroupTimeOffset);
        }
    });
}

/*
 * Keeps, for each user and season, the state a result has reached, which moves from pending
 * through processed to confirmed. Reads extend one shared SELECT with further conditions. The
 * three ways of adding share Write and its transaction, and differ in how they treat a stored row:
 * keep it, move it forward only, or replace it. After a push, ConfirmPushed clears the dirty
 * marks, using the token to notice rows that changed in between.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>How far the rewards of each season have been dealt with.</summary>
public interface ILocalTournamentsPlayersResultsRepository
{
    LocalTournamentPlayerResult? GetLocalTournamentPlayerResult(string userId, string tournamentId, string seasonId);

    IReadOnlyList<LocalTournamentPlayerResult> GetLocalTournamentPlayerResults(string userId, bool isDirty);

    IReadOnlyList<LocalTournamentPlayerResult> GetLocalTournamentPlayerResults(string userId, TournamentPlayerResultState state);

    IReadOnlyList<LocalTournamentPlayerResult> GetLocalTournamentPlayerResults(
        string userId, TournamentPlayerResultState playerResultState, TournamentSeasonState seasonState);

    void AddOrIgnore(IEnumerable<LocalTournamentPlayerResult> localTournamentPlayerResults);

    /// <summary>Adds the rows; a stored one that is behind takes over what another device has done with it.</summary>
    void AddOrSettle(IEnumerable<LocalTournamentPlayerResult> localTournamentPlayerResults);

    /// <summary>Stores the rows; a stored one keeps its time of creation, and its token when it gets none.</summary>
    void AddOrUpdate(IEnumerable<LocalTournamentPlayerResult> localTournamentPlayerResults);

    /// <summary>Clears the marks of rows that the cloud has, unless they changed meanwhile.</summary>
    void ConfirmPushed(IEnumerable<LocalTournamentPlayerResult> localTournamentPlayerResults);
}

/// <inheritdoc cref="ILocalTournamentsPlayersResultsRepository"/>
public sealed class LocalTournamentsPlayersResultsRepository(IDatabase database) : ILocalTournamentsPlayersResultsRepository
{
    /// <summary>
    /// Ends after the user condition, so that each query can append its own starting with AND; the
    /// user's id is thus always the first argument.
    /// </summary>
    private const string Select = "SELECT * FROM TOURNAMENTS_PLAYERS_RESULTS WHERE USER_ID = ?";

    /// <summary>
    /// The eight columns stand in the order in which Write passes its arguments. CREATED_AT is set
    /// on insertion, and neither conflict clause below touches it.
    /// </summary>
    private const string Insert =
        """
        INTO TOURNAMENTS_PLAYERS_RESULTS(
            USER_ID, TOURNAMENT_ID, TOURNAMENT_SEASON_ID, TOURNAMENT_PLAYER_RESULT_STATE_ID,
            CREATED_AT, UPDATED_AT, TOKEN, IS_DIRTY)
        VALUES(?, ?, ?, ?, ?, ?, ?, ?)
        """;

    private static readonly Mapper<ICursor, LocalTournamentPlayerResult> s_result = new(TournamentRows.ReadPlayerResult);

    public LocalTournamentPlayerResult? GetLocalTournamentPlayerResult(string userId, string tournamentId, string seasonId) =>
        database.Fetch($"{Select} AND TOURNAMENT_ID = ? AND TOURNAMENT_SEASON_ID = ?;", s_result, userId, tournamentId, seasonId)
            is [var result]
            ? result
            : null;

    public IReadOnlyList<LocalTournamentPlayerResult> GetLocalTournamentPlayerResults(string userId, bool isDirty) =>
        database.Fetch($"{Select} AND IS_DIRTY = ?;", s_result, userId, isDirty);

    /// <summary>
    /// The state is stored as text, so it goes through the same table of texts that Write uses;
    /// otherwise the comparison would find nothing.
    /// </summary>
    public IReadOnlyList<LocalTournamentPlayerResult> GetLocalTournamentPlayerResults(
        string userId, TournamentPlayerResultState state) => database.Fetch(
        $"{Select} AND TOURNAMENT_PLAYER_RESULT_STATE_ID = ?;", s_result,
        userId, TournamentEntryTexts.PlayerResultStates.GetText(state));

    /// <summary>
    /// The season's state is kept in TOURNAMENTS_SEASONS, so the subquery picks the matching
    /// seasons first. The arguments have to come as user, result state and season state.
    /// </summary>
    public IReadOnlyList<LocalTournamentPlayerResult> GetLocalTournamentPlayerResults(
        string userId, TournamentPlayerResultState playerResultState, TournamentSeasonState seasonState) => database.Fetch(
        $"""
        {Select} AND TOURNAMENT_PLAYER_RESULT_STATE_ID = ?
            AND TOURNAMENT_SEASON_ID IN (SELECT ID FROM TOURNAMENTS_SEASONS WHERE TOURNAMENT_SEASON_STATE_ID = ?);
        """,
        s_result,
        TournamentsPlayersResults.GetArguments(userId, playerResultState, seasonState));

    /// <summary>
    /// A season that already has a result keeps it with its state, token and mark, so this can be
    /// repeated without losing progress.
    /// </summary>
    public void AddOrIgnore(IEnumerable<LocalTournamentPlayerResult> localTournamentPlayerResults) =>
        Write($"INSERT OR IGNORE {Insert};", localTournamentPlayerResults);

    /// <summary>
    /// The pairs are stored state, then incoming state, and list the forward steps only. A stored
    /// pending row takes over a confirmed one; a stored confirmed row ignores a processed one, and
    /// equal states change nothing, not even the dirty mark. The token comes along because it signs
    /// the state. The texts here must match those in TournamentEntryTexts.PlayerResultStates.
    /// </summary>
    public void AddOrSettle(IEnumerable<LocalTournamentPlayerResult> localTournamentPlayerResults) => Write(
        $"""
        INSERT {Insert}
        ON CONFLICT(USER_ID, TOURNAMENT_ID, TOURNAMENT_SEASON_ID) DO UPDATE SET
            TOURNAMENT_PLAYER_RESULT_STATE_ID = excluded.TOURNAMENT_PLAYER_RESULT_STATE_ID,
            UPDATED_AT = excluded.UPDATED_AT, TOKEN = excluded.TOKEN, IS_DIRTY = excluded.IS_DIRTY
        WHERE (TOURNAMENT_PLAYER_RESULT_STATE_ID, excluded.TOURNAMENT_PLAYER_RESULT_STATE_ID)
            IN (VALUES ('pending', 'processed'), ('pending', 'confirmed'), ('processed', 'confirmed'));
        """,
        localTournamentPlayerResults);

    /// <summary>
    /// Unlike AddOrSettle this has no condition on the states, so the caller's state replaces the
    /// stored one even when it is an earlier step.
    /// </summary>
    public void AddOrUpdate(IEnumerable<LocalTournamentPlayerResult> localTournamentPlayerResults) => Write(
        $"""
        INSERT {Insert}
        ON CONFLICT(USER_ID, TOURNAMENT_ID, TOURNAMENT_SEASON_ID) DO UPDATE SET
            TOURNAMENT_PLAYER_RESULT_STATE_ID = excluded.TOURNAMENT_PLAYER_RESULT_STATE_ID,
            UPDATED_AT = excluded.UPDATED_AT, TOKEN = COALESCE(NULLIF(excluded.TOKEN, ''), TOKEN),
            IS_DIRTY = excluded.IS_DIRTY;
        """,
        localTournamentPlayerResults);

    /// <summary>
    /// The token stands for the version that was pushed, as it is made from the state. If a result
    /// was pushed as processed and has since been confirmed with a new token, the old token matches
    /// no row and the mark stays for the next push.
    /// </summary>
    public void ConfirmPushed(IEnumerable<LocalTournamentPlayerResult> localTournamentPlayerResults) => database.InTransaction(() =>
    {
        // The mark on the passed rows is ignored; what counts is the stored token.
        foreach (var (result, token, _) in localTournamentPlayerResults)
        {
            database.Store(
                "UPDATE TOURNAMENTS_PLAYERS_RESULTS SET IS_DIRTY = 0 WHERE USER_ID = ? AND TOURNAMENT_SEASON_ID = ? AND TOKEN = ?;",
                result.UserId, result.TournamentSeasonId, token);
        }
    });

    /// <summary>
    /// Runs for all rows in one transaction. The state is turned into its text here, and a state
    /// without a text throws before its row is written.
    /// </summary>
    private void Write(string statement, IEnumerable<LocalTournamentPlayerResult> results) => database.InTransaction(() =>
    {
        foreach (var (result, token, isDirty) in results)
        {
            // Refused is what belongs to a tournament that this device does not know yet.
            database.Execute(
                statement,
                result.UserId,
                result.TournamentId,
                result.TournamentSeasonId,
                TournamentEntryTexts.PlayerResultStates.GetText(result.State),
                result.CreatedAt,
                result.UpdatedAt,
                token,
                isDirty);
        }
    });
}

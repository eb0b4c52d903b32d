/*
 * Records which users joined which tournament seasons, one row for each combination of user,
 * tournament and season. Both ways of adding end in Write, which stamps the time of the update
 * itself; they differ only in what happens to a row that exists.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>Who takes part in which season.</summary>
public interface ILocalTournamentsPlayersRepository
{
    void AddOrIgnoreLocalTournamentPlayer(RawLocalTournamentPlayer rawLocalTournamentPlayer);

    void AddOrUpdateLocalTournamentPlayer(LocalTournamentPlayer player);

    bool Contains(string tournamentId, string seasonId, string userId);

    IReadOnlyList<string> GetSeasonIds(string userId);

    void SetDirty(string userId, string tournamentId, string seasonId, bool isDirty);
}

/// <inheritdoc cref="ILocalTournamentsPlayersRepository"/>
public sealed class LocalTournamentsPlayersRepository(IDatabase database) : ILocalTournamentsPlayersRepository
{
    private const string Insert =
        """
        INTO TOURNAMENTS_PLAYERS(USER_ID, TOURNAMENT_ID, TOURNAMENT_SEASON_ID, UPDATED_AT, JOINED_AT, IS_DIRTY)
        VALUES(?, ?, ?, ?, ?, ?)
        """;

    /// <summary>
    /// Joining again changes nothing: the stored joining time and dirty mark stay.
    /// </summary>
    public void AddOrIgnoreLocalTournamentPlayer(RawLocalTournamentPlayer rawLocalTournamentPlayer) =>
        Write($"INSERT OR IGNORE {Insert};", rawLocalTournamentPlayer);

    public void AddOrUpdateLocalTournamentPlayer(LocalTournamentPlayer player)
    {
        // Only the user's id is taken from the public profile; name, avatar and country are not
        // stored by this repository.
        var (user, joinedAt, tournamentId, seasonId) = player.TournamentPlayer;
        // On a conflict the incoming joining time and dirty mark win, so a clean incoming row also
        // clears a stored mark.
        Write(
            $"""
            INSERT {Insert}
            ON CONFLICT(USER_ID, TOURNAMENT_ID, TOURNAMENT_SEASON_ID) DO UPDATE SET
                UPDATED_AT = excluded.UPDATED_AT, JOINED_AT = excluded.JOINED_AT, IS_DIRTY = excluded.IS_DIRTY;
            """,
            new(user.UserId, tournamentId, seasonId, joinedAt, player.IsDirty));
    }

    /// <summary>
    /// The arguments follow the query's order, season before tournament, and not the order of the
    /// method's parameters.
    /// </summary>
    public bool Contains(string tournamentId, string seasonId, string userId) => database.Fetch(
        "SELECT USER_ID FROM TOURNAMENTS_PLAYERS WHERE USER_ID = ? AND TOURNAMENT_SEASON_ID = ? AND TOURNAMENT_ID = ?;",
        new ColumnValueMapper<string>("USER_ID"), userId, seasonId, tournamentId).Count > 0;

    /// <summary>
    /// Covers the seasons of all tournaments the user joined, without saying which tournament each
    /// belongs to.
    /// </summary>
    public IReadOnlyList<string> GetSeasonIds(string userId) => database.Fetch(
        "SELECT TOURNAMENT_SEASON_ID FROM TOURNAMENTS_PLAYERS WHERE USER_ID = ?;",
        new ColumnValueMapper<string>("TOURNAMENT_SEASON_ID"), userId);

    /// <summary>
    /// Changes the mark alone and leaves UPDATED_AT as it was. For a player who has no row it does
    /// nothing.
    /// </summary>
    public void SetDirty(string userId, string tournamentId, string seasonId, bool isDirty) => database.Store(
        "UPDATE TOURNAMENTS_PLAYERS SET IS_DIRTY = ? WHERE USER_ID = ? AND TOURNAMENT_ID = ? AND TOURNAMENT_SEASON_ID = ?;",
        isDirty, userId, tournamentId, seasonId);

    /// <summary>
    /// UPDATED_AT comes from the clock at the time of writing, not from the caller. It stands
    /// before JOINED_AT, as in the column list of Insert; swapping two timestamps would raise no
    /// error.
    /// </summary>
    private void Write(string statement, RawLocalTournamentPlayer player) => database.Store(
        statement,
        player.UserId, player.TournamentId, player.TournamentSeasonId, UnixTime.GetUnixTimestamp(), player.JoinedAt, player.IsDirty);
}

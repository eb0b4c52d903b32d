/*
 * Keeps the tables of tournaments, one row for each player in each. Writing takes only ids and
 * standings, while reading joins PLAYERS to bring the player along. A line whose player is not in
 * PLAYERS is therefore stored but not returned until that player is.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class TournamentPlayersDao(ApplicationDatabase database) : DataAccessObject(database)
{
    /// <summary>
    /// Both selects append their own WHERE to this. The mapped entry takes the player's id from ID
    /// and also reads LEAGUE_ID for its PlayerEntry, so the joined columns have to go on supplying
    /// what both constructors ask for.
    /// </summary>
    private const string SelectWithPlayers = $"""
        SELECT {PlayersDao.JoinedColumns}, PLAYERS.LEAGUE_ID, TOURNAMENTS_PLAYERS.TOURNAMENT_ID, TOURNAMENTS_PLAYERS.GROUP_NAME,
            TOURNAMENTS_PLAYERS.SCORE, TOURNAMENTS_PLAYERS.POSITION
        FROM PLAYERS INNER JOIN TOURNAMENTS_PLAYERS ON TOURNAMENTS_PLAYERS.PLAYER_ID = PLAYERS.ID
        """;

    /// <summary>The tournament's table by position.</summary>
    public List<TournamentPlayerEntry> SelectTournamentPlayers(string tournamentId) => Select(
        static row => new TournamentPlayerEntry(row),
        $"{SelectWithPlayers} WHERE TOURNAMENTS_PLAYERS.TOURNAMENT_ID = ? ORDER BY POSITION ASC;",
        tournamentId);

    /// <summary>
    /// The arguments go in the order of the placeholders, player first, which is the reverse of the
    /// parameters. Null means that either the line or its player is not stored.
    /// </summary>
    public TournamentPlayerEntry? SelectTournamentPlayer(string tournamentId, string playerId) => SelectFirst(
        static row => new TournamentPlayerEntry(row),
        $"{SelectWithPlayers} WHERE PLAYERS.ID = ? AND TOURNAMENTS_PLAYERS.TOURNAMENT_ID = ? LIMIT 1;",
        playerId, tournamentId);

    public void DeleteTournamentPlayers(string tournamentId) =>
        DB.Execute("DELETE FROM TOURNAMENTS_PLAYERS WHERE TOURNAMENT_ID = ?;", tournamentId);

    /// <summary>Deletes what belongs to tournaments that are not known any more.</summary>
    public void DeleteOfForgottenTournaments() =>
        DB.Execute("DELETE FROM TOURNAMENTS_PLAYERS WHERE TOURNAMENT_ID NOT IN (SELECT ID FROM TOURNAMENTS);");

    public void DeleteTournamentPlayer(string tournamentId, string playerId) =>
        DB.Execute("DELETE FROM TOURNAMENTS_PLAYERS WHERE TOURNAMENT_ID = ? AND PLAYER_ID = ?;", tournamentId, playerId);

    /// <summary>
    /// A clashing line is replaced whole, so score, position and group have to be passed together.
    /// </summary>
    public void InsertTournamentPlayer(BaseTournamentPlayerEntry player) => DB.Execute(
        "REPLACE INTO TOURNAMENTS_PLAYERS(TOURNAMENT_ID, PLAYER_ID, GROUP_NAME, SCORE, POSITION) VALUES(?,?,?,?,?);",
        player.TournamentId, player.PlayerId, player.GroupName, player.Score, player.Position);

    public void InsertTournamentPlayers(IEnumerable<BaseTournamentPlayerEntry> players)
    {
        foreach (var player in players)
            InsertTournamentPlayer(player);
    }
}

/*
 * Stores the players' standings in their leagues and reads them joined with PLAYERS. A player's
 * league is written in two places, here and in PLAYERS.LEAGUE_ID. SelectLeaguePlayers goes by the
 * latter, so inserting a standing does not by itself change which league it lists; PlayersDao has
 * to write that column.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class LeaguePlayersDao(ApplicationDatabase database) : DataAccessObject(database)
{
    /// <summary>
    /// The inner join hides a standing until its player has a row in PLAYERS. LEAGUE_ID comes from
    /// the standing, which is why PlayersDao.JoinedColumns leaves it out.
    /// </summary>
    private const string SelectWithPlayers = $"""
        SELECT {PlayersDao.JoinedColumns}, LEAGUES_PLAYERS.LEAGUE_ID, LEAGUES_PLAYERS.GROUP_NAME, LEAGUES_PLAYERS.SCORE,
            LEAGUES_PLAYERS.POSITION, LEAGUES_PLAYERS.ZONE
        FROM PLAYERS INNER JOIN LEAGUES_PLAYERS ON LEAGUES_PLAYERS.PLAYER_ID = PLAYERS.ID
        """;

    public LeaguePlayerEntry? SelectLeaguePlayer(string playerId) => SelectFirst(
        static row => new LeaguePlayerEntry(row), $"{SelectWithPlayers} WHERE LEAGUES_PLAYERS.PLAYER_ID = ? LIMIT 1;", playerId);

    /// <summary>Everybody in the league that the player is in, by position.</summary>
    public List<LeaguePlayerEntry> SelectLeaguePlayers(string playerId) => Select(
        static row => new LeaguePlayerEntry(row),
        $"{SelectWithPlayers} WHERE LEAGUES_PLAYERS.LEAGUE_ID = (SELECT LEAGUE_ID FROM PLAYERS WHERE ID = ?) ORDER BY POSITION;",
        playerId);

    /// <summary>
    /// Empties the table for all leagues. PlayersDao.DeletePlayersInLeagues looks players up in it,
    /// so that has to run first.
    /// </summary>
    public void DeletePlayers() => DB.Execute("DELETE FROM LEAGUES_PLAYERS;");

    /// <summary>
    /// Both ids must match, so a player who has moved to another league keeps his new row.
    /// </summary>
    public void DeleteLeaguePlayer(string leagueId, string playerId) =>
        DB.Execute("DELETE FROM LEAGUES_PLAYERS WHERE LEAGUE_ID = ? AND PLAYER_ID = ?;", leagueId, playerId);

    /// <summary>Takes the player out of any other league.</summary>
    public void InsertLeaguePlayer(BaseLeaguePlayerEntry entry) => DB.Execute(
        "REPLACE INTO LEAGUES_PLAYERS(LEAGUE_ID, PLAYER_ID, GROUP_NAME, SCORE, POSITION, ZONE) VALUES(?,?,?,?,?,?);",
        entry.LeagueId, entry.PlayerId, entry.GroupName, entry.Score, entry.Position, entry.Zone);

    public void InsertLeaguePlayers(IEnumerable<BaseLeaguePlayerEntry> entries)
    {
        foreach (var entry in entries)
            InsertLeaguePlayer(entry);
    }
}

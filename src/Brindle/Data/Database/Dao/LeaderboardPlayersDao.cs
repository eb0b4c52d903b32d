/*
 * Keeps scores and positions apart from the players, whose names and pictures are joined from
 * PLAYERS on reading.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class LeaderboardPlayersDao(ApplicationDatabase database) : DataAccessObject(database)
{
    /// <summary>The leaderboard by position, without those of whom nothing else is known.</summary>
    public List<LeaderboardPlayerEntry> SelectLeaderboardPlayers() => Select(
        static row => new LeaderboardPlayerEntry(row),
        $"""
        SELECT {PlayersDao.JoinedColumns}, PLAYERS.LEAGUE_ID, LEADERBOARD_PLAYERS.SCORE, LEADERBOARD_PLAYERS.POSITION
        FROM PLAYERS INNER JOIN LEADERBOARD_PLAYERS ON LEADERBOARD_PLAYERS.PLAYER_ID = PLAYERS.ID
        ORDER BY LEADERBOARD_PLAYERS.POSITION;
        """);

    /// <summary>
    /// PlayersDao.DeletePlayersInLeaderboard finds its players through this table, so it has to run
    /// before this.
    /// </summary>
    public void DeleteLeaderboardPlayers() => DB.Execute("DELETE FROM LEADERBOARD_PLAYERS;");

    /// <summary>
    /// The player is unique here and the position is not: his new row replaces his old one, but two
    /// players can hold the same position.
    /// </summary>
    public void InsertLeaderboardPlayer(BaseLeaderboardPlayerEntry player) => DB.Execute(
        "REPLACE INTO LEADERBOARD_PLAYERS(PLAYER_ID, SCORE, POSITION) VALUES(?,?,?);", player.PlayerId, player.Score, player.Position);

    public void InsertLeaderboardPlayers(IEnumerable<BaseLeaderboardPlayerEntry> players)
    {
        foreach (var player in players)
            InsertLeaderboardPlayer(player);
    }
}

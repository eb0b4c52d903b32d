using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class PlayersDao(ApplicationDatabase database) : DataAccessObject(database)
{
    private const string Columns = "ID, USER_ID, NAME, AVATAR, COUNTRY, LEAGUE_ID, CREATED_AT, UPDATED_AT";

    /// <summary>What the selects of rankings take from this table for their players, but for the league.</summary>
    internal const string JoinedColumns =
        "PLAYERS.ID, PLAYERS.USER_ID, PLAYERS.NAME, PLAYERS.AVATAR, PLAYERS.COUNTRY, PLAYERS.CREATED_AT, PLAYERS.UPDATED_AT";

    public PlayerEntry? SelectPlayer(string id) =>
        SelectFirst(static row => new PlayerEntry(row), "SELECT * FROM PLAYERS WHERE ID = ? LIMIT 1;", id);

    /// <param name="replace">Otherwise a player who is there stays as he is.</param>
    public void InsertPlayer(PlayerEntry player, bool replace) => DB.Execute(
        $"{(replace ? "REPLACE" : "INSERT OR IGNORE")} INTO PLAYERS({Columns}) VALUES(?,?,?,?,?,?,?,?);",
        player.Id, player.UserId, player.Nickname, player.AvatarUrl, player.Country, player.LeagueId, player.CreatedAt, player.UpdatedAt);

    public void InsertPlayers(IEnumerable<PlayerEntry> players, bool replace)
    {
        foreach (var player in players)
            InsertPlayer(player, replace);
    }

    /// <summary>Makes sure that the player at this device has a row, before others point to it.</summary>
    public void InsertOrIgnore(string playerId, string userId)
    {
        if (playerId != "")
            InsertPlayer(new(playerId, userId, "", "", "", "", 0, 0), replace: false);
    }

    /// <summary>A profile changed here is newer than the one that it was made from.</summary>
    /// <summary>Without a picture the player keeps the one he has, as he does on the server.</summary>
    public void UpdatePlayerInfo(string playerId, string userName, string avatar) =>
        DB.Execute("UPDATE PLAYERS SET NAME = ?, AVATAR = COALESCE(NULLIF(?, ''), AVATAR), UPDATED_AT = UPDATED_AT + 1 WHERE ID = ?;", userName, avatar, playerId);

    public void UpdatePlayerCountry(string playerId, string country) =>
        DB.Execute("UPDATE PLAYERS SET COUNTRY = ? WHERE ID = ?;", country, playerId);

    public void UpdateLeague(string playerId, string leagueId) =>
        DB.Execute("UPDATE PLAYERS SET LEAGUE_ID = ? WHERE ID = ?;", leagueId, playerId);

    /// <summary>Takes over what a ranking tells of its players. It says less than a profile does, which keeps the rest.</summary>
    /// <param name="instigatorId">The player at this device, whose own profile is newer.</param>
    public void UpdatePlayers(IEnumerable<PlayerEntry> players, string instigatorId)
    {
        foreach (var player in players.Where(player => player.Id != instigatorId))
        {
            InsertPlayer(player, replace: false);
            DB.Execute(
                "UPDATE PLAYERS SET NAME = ?, AVATAR = ?, COUNTRY = ?, LEAGUE_ID = CASE ? WHEN '' THEN LEAGUE_ID ELSE ? END WHERE ID = ?;",
                player.Nickname, player.AvatarUrl, player.Country, player.LeagueId, player.LeagueId, player.Id);
        }
    }

    /// <summary>Deletes those who are on the leaderboard and in no other ranking.</summary>
    /// <param name="instigatorId">The player at this device, who stays.</param>
    public void DeletePlayersInLeaderboard(string instigatorId) => DB.Execute(
        """
        DELETE FROM PLAYERS WHERE ID != ? AND ID IN (SELECT PLAYER_ID FROM LEADERBOARD_PLAYERS)
            AND ID NOT IN (SELECT PLAYER_ID FROM LEAGUES_PLAYERS UNION SELECT PLAYER_ID FROM TOURNAMENTS_PLAYERS);
        """,
        instigatorId);

    /// <summary>Deletes those who are in the tournament and in no other ranking.</summary>
    /// <inheritdoc cref="DeletePlayersInLeaderboard" path="/param"/>
    public void DeletePlayersInTournament(string tournamentId, string instigatorId) => DB.Execute(
        """
        DELETE FROM PLAYERS WHERE ID != ? AND ID IN (SELECT PLAYER_ID FROM TOURNAMENTS_PLAYERS WHERE TOURNAMENT_ID = ?)
            AND ID NOT IN (
                SELECT PLAYER_ID FROM LEAGUES_PLAYERS UNION SELECT PLAYER_ID FROM LEADERBOARD_PLAYERS
                UNION SELECT PLAYER_ID FROM TOURNAMENTS_PLAYERS WHERE TOURNAMENT_ID != ?);
        """,
        instigatorId, tournamentId, tournamentId);

    /// <summary>Deletes those in the tables of leagues, and those who are known to be in that one, but for who is in another ranking.</summary>
    /// <inheritdoc cref="DeletePlayersInLeaderboard" path="/param"/>
    public void DeletePlayersInLeagues(string instigatorId, string? leagueId = null) => DB.Execute(
        """
        DELETE FROM PLAYERS WHERE ID != ? AND (ID IN (SELECT PLAYER_ID FROM LEAGUES_PLAYERS) OR LEAGUE_ID = ?)
            AND ID NOT IN (SELECT PLAYER_ID FROM LEADERBOARD_PLAYERS UNION SELECT PLAYER_ID FROM TOURNAMENTS_PLAYERS);
        """,
        instigatorId, string.IsNullOrEmpty(leagueId) ? null : leagueId);
}

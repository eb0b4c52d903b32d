/*
 * Stores the leagues themselves and finds a player's league through PLAYERS.LEAGUE_ID. Standings
 * and awards lie in other tables and stay as they are when a league is replaced.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class LeaguesDao(ApplicationDatabase database) : DataAccessObject(database)
{
    /// <summary>The league that the player is in.</summary>
    public LeagueEntry? SelectLeague(string playerId) => SelectFirst(
        static row => new LeagueEntry(row), "SELECT * FROM LEAGUES WHERE ID = (SELECT LEAGUE_ID FROM PLAYERS WHERE ID = ?);", playerId);

    /// <summary>
    /// Comes in no set order, as the statement has no ORDER BY; a caller that needs one has to
    /// sort.
    /// </summary>
    public List<LeagueEntry> SelectLeagues() => Select(static row => new LeagueEntry(row), "SELECT * FROM LEAGUES;");

    /// <param name="replace">Otherwise a league that is there stays as it is.</param>
    public void InsertLeague(LeagueEntry league, bool replace) => DB.Execute(
        $"""
        {(replace ? "REPLACE" : "INSERT OR IGNORE")} INTO LEAGUES(ID, NAME, LEAGUE_INDEX, UP_ZONE, DOWN_ZONE, SEASON_START, SEASON_END, PERIOD,
            GROUP_QUANTITY, PLAYER_PARTICIPATING) VALUES(?,?,?,?,?,?,?,?,?,?);
        """,
        league.Id, league.Name, league.Index, league.UpZone, league.DownZone, league.SeasonStart, league.SeasonEnd, league.Period,
        league.GroupQuantity, league.PlayerParticipating);

    /// <summary>
    /// The flag holds for the whole list: with false, unknown leagues are added and known ones keep
    /// all their columns.
    /// </summary>
    public void InsertLeagues(IEnumerable<LeagueEntry> leagues, bool replace)
    {
        foreach (var league in leagues)
            InsertLeague(league, replace);
    }
}

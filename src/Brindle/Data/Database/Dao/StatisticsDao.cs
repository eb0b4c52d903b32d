/*
 * Keeps players' results by game type. A player's rows are read together, and entries are written
 * one statement at a time.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class StatisticsDao(ApplicationDatabase database) : DataAccessObject(database)
{
    public List<StatisticsEntry> SelectPlayerStatistics(string playerId) =>
        Select(static row => new StatisticsEntry(row), "SELECT * FROM PLAYERS_STATISTICS WHERE PLAYER_ID = ?;", playerId);

    /// <summary>
    /// The figures are stored as given and not added to those already there, so an entry has to
    /// hold full totals. REPLACE drops a clashing row whole, which is why all eleven columns are
    /// passed.
    /// </summary>
    public void InsertPlayerStatistics(StatisticsEntry statistic) => DB.Execute(
        """
        REPLACE INTO PLAYERS_STATISTICS(PLAYER_ID, TYPE, GAMES_PLAYED, GAMES_WON, GAMES_LOST, ROUNDS_PLAYED, ROUNDS_WON, ROUNDS_LOST,
            TOTAL_SCORE, MAX_SCORE, TIME_IN_GAME) VALUES(?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?);
        """,
        statistic.PlayerId, statistic.Type, statistic.GamesPlayed, statistic.GamesWon, statistic.GamesLost, statistic.RoundsPlayed,
        statistic.RoundsWon, statistic.RoundsLost, statistic.TotalScore, statistic.MaxScore, statistic.TimeInGame);

    public void InsertPlayerStatistics(IEnumerable<StatisticsEntry> statistics)
    {
        foreach (var statistic in statistics)
            InsertPlayerStatistics(statistic);
    }
}

/*
 * Carries one player's totals for one game type, both as read and as written by StatisticsDao.
 */
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>What a player has achieved in the games of one type.</summary>
/// <param name="TimeInGame">In seconds.</param>
public sealed record StatisticsEntry(
    string PlayerId, string Type, int GamesPlayed, int GamesWon, int GamesLost, int RoundsPlayed, int RoundsWon, int RoundsLost, int TotalScore,
    int MaxScore, int TimeInGame)
{
    /// <summary>
    /// Columns are found by name, so the order in which SELECT * returns them does not matter, but
    /// their names do.
    /// </summary>
    public StatisticsEntry(SQLiteCursor row)
        : this(
            row.GetText("PLAYER_ID"), row.GetText("TYPE"), row.GetInt("GAMES_PLAYED"), row.GetInt("GAMES_WON"), row.GetInt("GAMES_LOST"),
            row.GetInt("ROUNDS_PLAYED"), row.GetInt("ROUNDS_WON"), row.GetInt("ROUNDS_LOST"), row.GetInt("TOTAL_SCORE"), row.GetInt("MAX_SCORE"),
            row.GetInt("TIME_IN_GAME"))
    {
    }
}

/*
 * Holds a player's standing in one tournament; the player's id is read from ID, so a query has to
 * supply PLAYERS.ID, not PLAYER_ID.
 */
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>A line in a tournament's table.</summary>
public record BaseTournamentPlayerEntry(string PlayerId, string TournamentId, string GroupName, int Score, int Position)
{
    public BaseTournamentPlayerEntry(SQLiteCursor row)
        : this(row.GetText("ID"), row.GetText("TOURNAMENT_ID"), row.GetText("GROUP_NAME"), row.GetInt("SCORE"), row.GetInt("POSITION"))
    {
    }
}

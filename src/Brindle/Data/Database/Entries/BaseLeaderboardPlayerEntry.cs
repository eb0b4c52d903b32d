/*
 * Holds a ranked player's score and place; the player's id comes from the row's ID column.
 */
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>A line of the leaderboard.</summary>
public record BaseLeaderboardPlayerEntry(string PlayerId, int Score, int Position)
{
    public BaseLeaderboardPlayerEntry(SQLiteCursor row) : this(row.GetText("ID"), row.GetInt("SCORE"), row.GetInt("POSITION"))
    {
    }
}

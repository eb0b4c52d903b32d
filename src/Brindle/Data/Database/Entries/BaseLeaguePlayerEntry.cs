using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>A line in the table of a league's group.</summary>
/// <param name="Zone">Whether the place leads up, down or nowhere, as the server names it.</param>
public record BaseLeaguePlayerEntry(string PlayerId, string LeagueId, string GroupName, int Score, int Position, string Zone)
{
    public BaseLeaguePlayerEntry(SQLiteCursor row)
        : this(
            row.GetText("ID"), row.GetText("LEAGUE_ID"), row.GetText("GROUP_NAME"), row.GetInt("SCORE"), row.GetInt("POSITION"), row.GetText("ZONE"))
    {
    }
}

using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>A league's season.</summary>
/// <param name="Name">The player's group in it, where the season was read with the player's score.</param>
/// <param name="SeasonStart">In Unix seconds, as is the end.</param>
/// <param name="Period">The season's number.</param>
public sealed record LeagueEntry(
    string Id, string Name, int Index, float UpZone = 0, float DownZone = 0, long SeasonStart = 0, long SeasonEnd = 0, int Period = 0,
    int GroupQuantity = 0, bool PlayerParticipating = false)
{
    public LeagueEntry(SQLiteCursor row)
        : this(
            row.GetText("ID"), row.GetText("NAME"), row.GetInt("LEAGUE_INDEX"), row.GetFloat("UP_ZONE"), row.GetFloat("DOWN_ZONE"),
            row.GetLong("SEASON_START"), row.GetLong("SEASON_END"), row.GetInt("PERIOD"), row.GetInt("GROUP_QUANTITY"),
            row.GetBool("PLAYER_PARTICIPATING"))
    {
    }
}

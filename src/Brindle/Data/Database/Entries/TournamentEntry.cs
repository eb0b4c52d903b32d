using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>A periodic ranking.</summary>
/// <param name="Type">Which one it is, as the server names it.</param>
/// <param name="StartDate">In Unix seconds, as is the end.</param>
/// <param name="PlayerParticipating">1 when the player takes part.</param>
public sealed record TournamentEntry(
    string Id, string Name, string Type, int GroupQuantity, int Period, long StartDate, long EndDate, int PlayerParticipating, string Target)
{
    public TournamentEntry(SQLiteCursor row)
        : this(
            row.GetText("ID"), row.GetText("NAME"), row.GetText("TYPE"), row.GetInt("GROUP_QUANTITY"), row.GetInt("PERIOD"),
            row.GetLong("START_DATE"), row.GetLong("END_DATE"), row.GetInt("PLAYER_PARTICIPATING"), row.GetText("TARGET"))
    {
    }
}

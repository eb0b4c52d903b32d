/*
 * Ties an award to a league, copying the award's fields or reading all of it from one row.
 */
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

public record BaseLeagueAwardEntry : BaseAwardEntry
{
    public BaseLeagueAwardEntry(string leagueId, BaseAwardEntry award) : base(award) => LeagueId = leagueId;

    public BaseLeagueAwardEntry(SQLiteCursor row) : base(row) => LeagueId = row.GetText("LEAGUE_ID");

    public string LeagueId { get; }
}

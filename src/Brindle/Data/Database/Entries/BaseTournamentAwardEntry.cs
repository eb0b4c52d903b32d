/*
 * Ties an award to a tournament, either by copying an existing award's fields or by reading
 * everything from one row.
 */
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

public record BaseTournamentAwardEntry : BaseAwardEntry
{
    public BaseTournamentAwardEntry(string tournamentId, BaseAwardEntry award) : base(award) => TournamentId = tournamentId;

    public BaseTournamentAwardEntry(SQLiteCursor row) : base(row) => TournamentId = row.GetText("TOURNAMENT_ID");

    public string TournamentId { get; }
}

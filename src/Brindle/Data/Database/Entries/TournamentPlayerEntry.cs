using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>A line in a tournament's table with its player.</summary>
public sealed record TournamentPlayerEntry : BaseTournamentPlayerEntry
{
    public TournamentPlayerEntry(SQLiteCursor row) : base(row) => Player = new(row);

    public PlayerEntry Player { get; }
}

using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>A line in the table of a league's group with its player.</summary>
public sealed record LeaguePlayerEntry : BaseLeaguePlayerEntry
{
    public LeaguePlayerEntry(SQLiteCursor row) : base(row) => Player = new(row);

    public PlayerEntry Player { get; }
}

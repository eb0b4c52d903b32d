using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>A line of the leaderboard with its player.</summary>
public sealed record LeaderboardPlayerEntry : BaseLeaderboardPlayerEntry
{
    public LeaderboardPlayerEntry(SQLiteCursor row) : base(row) => Player = new(row);

    public PlayerEntry Player { get; }
}

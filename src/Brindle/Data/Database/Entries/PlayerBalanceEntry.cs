using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

/// <summary>What a player has of one currency.</summary>
public sealed record PlayerBalanceEntry(string PlayerId, string CurrencyId, long Amount)
{
    public PlayerBalanceEntry(SQLiteCursor row) : this(row.GetText("PLAYER_ID"), row.GetText("CURRENCY_ID"), row.GetLong("AMOUNT"))
    {
    }
}

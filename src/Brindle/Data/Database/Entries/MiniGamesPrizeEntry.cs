/*
 * Holds one prize of a mini-game as a currency and an amount, under an id of its own.
 */
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Entries;

public sealed record MiniGamesPrizeEntry(string Id, string MiniGameId, string CurrencyId, int CurrencyAmount)
{
    public MiniGamesPrizeEntry(SQLiteCursor row)
        : this(row.GetText("ID"), row.GetText("MINI_GAME_ID"), row.GetText("CURRENCY_ID"), row.GetInt("CURRENCY_AMOUNT"))
    {
    }
}

/*
 * Stores what can be won in the mini-games, all games in one table.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class MiniGamesPrizesDao(ApplicationDatabase database) : DataAccessObject(database)
{
    /// <summary>The prizes of all mini-games.</summary>
    public List<MiniGamesPrizeEntry> SelectPrizes() => Select(static row => new MiniGamesPrizeEntry(row), "SELECT * FROM MINI_GAMES_PRIZES;");

    public void DeletePrizes(string miniGameId) => DB.Execute("DELETE FROM MINI_GAMES_PRIZES WHERE MINI_GAME_ID = ?;", miniGameId);

    /// <summary>
    /// All four columns form the key, so only an identical row is replaced: a prize stored with 50
    /// and then with 100 is there twice unless DeletePrizes runs in between.
    /// </summary>
    public void InsertPrize(MiniGamesPrizeEntry prize) => DB.Execute(
        "REPLACE INTO MINI_GAMES_PRIZES(ID, MINI_GAME_ID, CURRENCY_ID, CURRENCY_AMOUNT) VALUES(?,?,?,?);",
        prize.Id, prize.MiniGameId, prize.CurrencyId, prize.CurrencyAmount);

    public void InsertPrizes(IEnumerable<MiniGamesPrizeEntry> prizes)
    {
        foreach (var prize in prizes)
            InsertPrize(prize);
    }
}

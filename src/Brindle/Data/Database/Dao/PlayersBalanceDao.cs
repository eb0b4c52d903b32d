/*
 * Stores what players have of each currency: InsertPlayerBalance sets an amount outright,
 * UpdateAddPlayerBalance changes the stored one.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class PlayersBalanceDao(ApplicationDatabase database) : DataAccessObject(database)
{
    public List<PlayerBalanceEntry> SelectPlayerBalance(string playerId) =>
        Select(static row => new PlayerBalanceEntry(row), "SELECT * FROM PLAYERS_BALANCE WHERE PLAYER_ID = ?;", playerId);

    /// <summary>
    /// With 100 stored, inserting 30 leaves 30, whereas UpdateAddPlayerBalance with 30 leaves 130.
    /// </summary>
    public void InsertPlayerBalance(PlayerBalanceEntry entry) => DB.Execute(
        "REPLACE INTO PLAYERS_BALANCE(PLAYER_ID, CURRENCY_ID, AMOUNT) VALUES(?, ?, ?);", entry.PlayerId, entry.CurrencyId, entry.Amount);

    /// <summary>
    /// Currencies that are not among the entries keep the amounts they have.
    /// </summary>
    public void InsertPlayerBalance(IEnumerable<PlayerBalanceEntry> entries)
    {
        foreach (var entry in entries)
            InsertPlayerBalance(entry);
    }

    /// <summary>Adds to what the player is known to have; where nothing is known, nothing changes.</summary>
    public void UpdateAddPlayerBalance(string playerId, string currencyId, long balance) => DB.Execute(
        "UPDATE PLAYERS_BALANCE SET AMOUNT = AMOUNT + ? WHERE PLAYER_ID = ? AND CURRENCY_ID = ?;", balance, playerId, currencyId);
}

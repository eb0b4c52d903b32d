/*
 * Stores the id and AVAILABLE_TIME of each mini-game; MiniGamesPricesDao and MiniGamesPrizesDao
 * keep the rest.
 */
using Kestrova.Common.Data.Database.Entries;

namespace Kestrova.Common.Data.Database.Dao;

public sealed class MiniGamesDao(ApplicationDatabase database) : DataAccessObject(database)
{
    public List<BaseMiniGameEntry> SelectMiniGames() => Select(static row => new BaseMiniGameEntry(row), "SELECT * FROM MINI_GAMES;");

    /// <summary>
    /// Null is accepted as well: in SQL, ID = NULL is true for no row.
    /// </summary>
    public BaseMiniGameEntry? SelectMiniGame(string? miniGameId) =>
        SelectFirst(static row => new BaseMiniGameEntry(row), "SELECT * FROM MINI_GAMES WHERE ID = ?;", miniGameId);

    /// <summary>
    /// Prices and prizes stay, as nothing cascades; DeletePrices and DeletePrizes remove them game
    /// by game.
    /// </summary>
    public void DeleteMiniGames() => DB.Execute("DELETE FROM MINI_GAMES;");

    public void InsertMiniGame(BaseMiniGameEntry miniGame) =>
        DB.Execute("REPLACE INTO MINI_GAMES(ID, AVAILABLE_TIME) VALUES(?,?);", miniGame.Id, miniGame.AvailableTime);

    public void InsertMiniGames(IEnumerable<BaseMiniGameEntry> miniGames)
    {
        foreach (var miniGame in miniGames)
            InsertMiniGame(miniGame);
    }
}

/*
 * Binds the cache to the tile game's tables: it builds them from CommonDatabaseSchema and hands
 * out the access objects that read and write them. Create has to come first, since the properties
 * go through Access, which throws without an instance. Access also prepares the database if
 * nothing has done so yet, and keeps one access object per type for later calls. When the stored
 * version differs from the game's, the base class calls Migrate within a transaction.
 */
using Kestrova.Common.Data.Database.Dao;

namespace Kestrova.Common.Data.Database;

/// <summary>The tile game's cache: players, wallets, rankings, shop and small games.</summary>
public sealed class CommonDatabase : ApplicationDatabase
{
    public static PlayersDao Players => Access(static database => new PlayersDao(database));

    public static CurrencyDao Currency => Access(static database => new CurrencyDao(database));

    public static PlayersBalanceDao Balance => Access(static database => new PlayersBalanceDao(database));

    public static TournamentsDao Tournaments => Access(static database => new TournamentsDao(database));

    public static TournamentPlayersDao TournamentPlayers => Access(static database => new TournamentPlayersDao(database));

    public static TournamentAwardsDao TournamentAwards => Access(static database => new TournamentAwardsDao(database));

    public static CatalogItemsDao CatalogItems => Access(static database => new CatalogItemsDao(database));

    public static LeaguesDao Leagues => Access(static database => new LeaguesDao(database));

    public static LeaguePlayersDao LeaguePlayers => Access(static database => new LeaguePlayersDao(database));

    public static LeaderboardPlayersDao LeaderboardPlayers => Access(static database => new LeaderboardPlayersDao(database));

    public static LeagueAwardsDao LeagueAwards => Access(static database => new LeagueAwardsDao(database));

    public static StatisticsDao Statistics => Access(static database => new StatisticsDao(database));

    public static PlayersInventoryDao PlayersInventory => Access(static database => new PlayersInventoryDao(database));

    public static ShopDao Shop => Access(static database => new ShopDao(database));

    public static ShopItemsDao ShopItems => Access(static database => new ShopItemsDao(database));

    public static MiniGamesDao MiniGames => Access(static database => new MiniGamesDao(database));

    public static MiniGamesPricesDao MiniGamesPrices => Access(static database => new MiniGamesPricesDao(database));

    public static MiniGamesPrizesDao MiniGamesPrizes => Access(static database => new MiniGamesPrizesDao(database));

    public static void Create(string name, int version) => Create<CommonDatabase>(name, version);

    /// <remarks>Rows of another version are not carried over: the server sends them again.</remarks>
    protected override void Migrate(int actualVersion, int currentVersion)
    {
        // Dropping has to come first: CREATE TABLE IF NOT EXISTS would leave a table of the former
        // shape as it is.
        DropAllTables();
        CreateAllTables();
    }

    /// <summary>
    /// META is not among the schema's tables, so it stays, and the base class rewrites its row
    /// after Migrate.
    /// </summary>
    private void DropAllTables()
    {
        // Foreign keys are off by now, so a table can go before those that refer to it.
        foreach (var (table, _) in CommonDatabaseSchema.Tables)
            Execute($"DROP TABLE IF EXISTS {table};");
    }

    private void CreateAllTables()
    {
        // Names and column lists are put into the text because SQL takes parameters only for
        // values.
        foreach (var (table, columns) in CommonDatabaseSchema.Tables)
            Execute($"CREATE TABLE IF NOT EXISTS {table}({columns});");

        // The table is new and empty here, so a plain INSERT is enough; a currency listed twice
        // would break the primary key.
        foreach (var currency in CommonDatabaseSchema.Currencies)
            Execute("INSERT INTO CURRENCY(ID) VALUES(?);", currency);

        // Award rows must name a score, as their SCORE_ID is NOT NULL; this is the row that SCORE
        // starts with.
        Execute("INSERT INTO SCORE(ID) VALUES(?);", "");
    }
}

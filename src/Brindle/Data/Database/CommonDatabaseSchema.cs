/*
 * Holds the text from which CommonDatabase drops, creates and first fills the tables, as pairs of
 * a table's name and the column list that goes between the brackets of CREATE TABLE. References
 * and columns that recur are constants put into those lists. The access objects spell out table
 * and column names in their own SQL, so a rename has to be made there as well. An existing file
 * gets a change only when the version given to CommonDatabase.Create differs from the one in META,
 * since only then are the tables built anew.
 */
namespace Kestrova.Common.Data.Database;

/// <summary>The cache's tables. A change here needs a new version of the database.</summary>
/// <remarks>References only say what belongs together: they are not enforced, since rows come in any order.</remarks>
internal static class CommonDatabaseSchema
{
    /// <summary>
    /// Has no effect while ApplicationDatabase keeps foreign keys off, so nothing cascades:
    /// deleting a row of MINI_GAMES leaves its prices and prizes behind, and these have deletes of
    /// their own in their access objects.
    /// </summary>
    private const string Cascade = "ON DELETE CASCADE ON UPDATE CASCADE";
    /// <summary>
    /// Goes after a column's type and constraints: "PLAYER_ID TEXT NOT NULL" followed by this one
    /// reads REFERENCES PLAYERS(ID) ON DELETE CASCADE ON UPDATE CASCADE.
    /// </summary>
    private const string Player = $"REFERENCES PLAYERS(ID) {Cascade}";
    /// <summary>
    /// The columns that carry it are all NOT NULL, so a row without a currency has to name the
    /// entry of Currencies that stands for none, not null.
    /// </summary>
    private const string Currency = $"REFERENCES CURRENCY(ID) {Cascade}";
    /// <summary>
    /// CATALOG uses it on itself too: PARENT_ITEM_ID names another item of the same table.
    /// </summary>
    private const string Catalog = $"REFERENCES CATALOG(ID) {Cascade}";

    /// <summary>What a place is awarded, in a league or a tournament.</summary>
    private const string AwardColumns = $"""
        START_PLACE INTEGER, END_PLACE INTEGER, CATALOG_ID TEXT NOT NULL {Catalog}, CURRENCY_ID TEXT NOT NULL {Currency},
        SCORE_ID TEXT NOT NULL REFERENCES SCORE(ID) {Cascade}, AMOUNT INTEGER
        """;

    /// <summary>The currencies that are there from the first; the empty one stands for none.</summary>
    public static string[] Currencies { get; } = ["", "coins", "chips", "tickets", "crystals"];

    /// <summary>
    /// The PRIMARY KEY and UNIQUE clauses decide what a REPLACE in the access objects overwrites.
    /// PLAYERS_BALANCE is unique by player and currency, so a second amount for the same pair takes
    /// the first one's place, while another currency adds a row. In LEAGUES_PLAYERS the player
    /// alone is unique, so he is in one league at a time; TOURNAMENTS_PLAYERS lets him be in
    /// several tournaments. Changing such a clause changes what those inserts do. The order of the
    /// tables is free only because foreign keys are off.
    /// </summary>
    public static (string Table, string Columns)[] Tables { get; } =
    [
        ("PLAYERS", """
            ID TEXT PRIMARY KEY, USER_ID TEXT NOT NULL, NAME TEXT NOT NULL, AVATAR TEXT NOT NULL, COUNTRY TEXT NOT NULL,
            LEAGUE_ID TEXT NOT NULL, CREATED_AT INTEGER, UPDATED_AT INTEGER
            """),
        ("PLAYERS_STATISTICS", $"""
            PLAYER_ID TEXT NOT NULL {Player}, TYPE TEXT NOT NULL, GAMES_PLAYED INTEGER, GAMES_WON INTEGER, GAMES_LOST INTEGER,
            ROUNDS_PLAYED INTEGER, ROUNDS_WON INTEGER, ROUNDS_LOST INTEGER, TOTAL_SCORE INTEGER, MAX_SCORE INTEGER,
            TIME_IN_GAME INTEGER, UNIQUE(PLAYER_ID, TYPE)
            """),
        ("CURRENCY", "ID TEXT PRIMARY KEY NOT NULL"),
        ("PLAYERS_BALANCE", $"""
            PLAYER_ID TEXT NOT NULL {Player}, CURRENCY_ID TEXT NOT NULL {Currency}, AMOUNT INTEGER,
            UNIQUE(PLAYER_ID, CURRENCY_ID)
            """),
        ("LEADERBOARD_PLAYERS", $"PLAYER_ID TEXT UNIQUE NOT NULL {Player}, SCORE INTEGER, POSITION INTEGER"),
        ("LEAGUES", """
            ID TEXT PRIMARY KEY NOT NULL, NAME TEXT NOT NULL, LEAGUE_INDEX INTEGER, UP_ZONE REAL, DOWN_ZONE REAL,
            SEASON_START INTEGER, SEASON_END INTEGER, PERIOD INTEGER, GROUP_QUANTITY INTEGER, PLAYER_PARTICIPATING INTEGER
            """),
        ("LEAGUES_PLAYERS", $"""
            LEAGUE_ID TEXT NOT NULL REFERENCES LEAGUES(ID) {Cascade}, PLAYER_ID TEXT UNIQUE NOT NULL {Player},
            GROUP_NAME TEXT NOT NULL, SCORE INTEGER, POSITION INTEGER, ZONE TEXT NOT NULL
            """),
        ("LEAGUES_AWARDS", $"""
            LEAGUE_ID TEXT NOT NULL REFERENCES LEAGUES(ID) {Cascade}, {AwardColumns},
            UNIQUE(LEAGUE_ID, START_PLACE, CATALOG_ID, CURRENCY_ID, SCORE_ID)
            """),
        ("SCORE", "ID TEXT PRIMARY KEY NOT NULL"),
        ("USER_INVENTORY", $"""
            CATALOG_ID TEXT NOT NULL {Catalog}, PLAYER_ID TEXT NOT NULL {Player}, AMOUNT INTEGER,
            UNIQUE(CATALOG_ID, PLAYER_ID)
            """),
        ("TOURNAMENTS", """
            ID TEXT PRIMARY KEY NOT NULL, NAME TEXT NOT NULL, TYPE TEXT NOT NULL, GROUP_QUANTITY INTEGER, PERIOD INTEGER,
            START_DATE INTEGER, END_DATE INTEGER, PLAYER_PARTICIPATING INTEGER, TARGET TEXT NOT NULL
            """),
        ("TOURNAMENTS_PLAYERS", $"""
            TOURNAMENT_ID TEXT NOT NULL REFERENCES TOURNAMENTS(ID) {Cascade}, PLAYER_ID TEXT NOT NULL {Player},
            GROUP_NAME TEXT NOT NULL, SCORE INTEGER, POSITION INTEGER, UNIQUE(TOURNAMENT_ID, PLAYER_ID)
            """),
        ("TOURNAMENTS_AWARDS", $"""
            TOURNAMENT_ID TEXT NOT NULL REFERENCES TOURNAMENTS(ID) {Cascade}, {AwardColumns},
            UNIQUE(TOURNAMENT_ID, START_PLACE, CATALOG_ID, CURRENCY_ID, SCORE_ID)
            """),
        ("CATALOG", $"""
            ID TEXT PRIMARY KEY NOT NULL, ITEM_TYPE TEXT NOT NULL, ITEM_CLASS TEXT NOT NULL, SRC TEXT NOT NULL,
            NAME TEXT NOT NULL, DESCRIPTION TEXT NOT NULL, PARENT_ITEM_ID TEXT NOT NULL {Catalog}, POWER INTEGER
            """),
        ("SHOP", $"""
            ID TEXT PRIMARY KEY NOT NULL, PRICE_CURRENCY_ID TEXT NOT NULL {Currency}, PRICE_CURRENCY_AMOUNT INTEGER,
            GROUP_NAME TEXT NOT NULL, NAME TEXT, DESCRIPTION TEXT NOT NULL, SRC TEXT NOT NULL, SALE INTEGER,
            OFFER_START_TIME INTEGER, OFFER_END_TIME INTEGER, ONETIME_OFFER INTEGER
            """),
        ("SHOP_ITEMS", $"""
            SHOP_ID TEXT NOT NULL REFERENCES SHOP(ID) {Cascade}, CATALOG_ID TEXT NOT NULL {Catalog},
            CURRENCY_ID TEXT NOT NULL {Currency}, CURRENCY_AMOUNT INTEGER, UNIQUE(SHOP_ID, CATALOG_ID, CURRENCY_ID)
            """),
        ("MINI_GAMES", "ID TEXT PRIMARY KEY NOT NULL, AVAILABLE_TIME INTEGER"),
        ("MINI_GAMES_PRICES", $"""
            MINI_GAME_ID TEXT NOT NULL REFERENCES MINI_GAMES(ID) {Cascade}, PRICE_CURRENCY_ID TEXT NOT NULL {Currency},
            PRICE_CURRENCY_AMOUNT INTEGER, UNIQUE(MINI_GAME_ID, PRICE_CURRENCY_ID)
            """),
        ("MINI_GAMES_PRIZES", $"""
            ID TEXT NOT NULL, MINI_GAME_ID TEXT NOT NULL REFERENCES MINI_GAMES(ID) {Cascade},
            CURRENCY_ID TEXT NOT NULL {Currency}, CURRENCY_AMOUNT INTEGER,
            UNIQUE(ID, MINI_GAME_ID, CURRENCY_ID, CURRENCY_AMOUNT)
            """),
    ];
}

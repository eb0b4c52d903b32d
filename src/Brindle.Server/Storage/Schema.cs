namespace Kestrova.Brindle.Server.Storage;

/// <summary>The tables, and how a database of an earlier version gets them.</summary>
internal static class Schema
{
    /// <summary>Each step leads to the next version. Steps that have once been released never change.</summary>
    private static readonly string[][] s_steps =
    [
        [
            // Who plays. A simulated rival is a player like any other, who has no device.
            """
            CREATE TABLE players (
                id TEXT PRIMARY KEY,
                user_id TEXT NOT NULL UNIQUE,
                device BLOB UNIQUE,
                name TEXT NOT NULL,
                avatar TEXT NOT NULL,
                country TEXT NOT NULL,
                league INTEGER NOT NULL DEFAULT 0,
                unfinished_games INTEGER NOT NULL DEFAULT 0,
                created_at INTEGER NOT NULL,
                updated_at INTEGER NOT NULL)
            """,
            "CREATE TABLE imported_devices (device BLOB PRIMARY KEY) WITHOUT ROWID",
            """
            CREATE TABLE tokens (
                hash BLOB PRIMARY KEY,
                player TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
                expires_at INTEGER NOT NULL) WITHOUT ROWID
            """,
            "CREATE INDEX tokens_of_player ON tokens (player, expires_at)",
            """
            CREATE TABLE requests (
                player TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
                id TEXT NOT NULL,
                done_at INTEGER NOT NULL,
                answer TEXT NOT NULL,
                PRIMARY KEY (player, id)) WITHOUT ROWID
            """,
            "CREATE INDEX requests_by_age ON requests (done_at)",
            """
            CREATE TABLE money (
                player TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
                currency TEXT NOT NULL,
                amount INTEGER NOT NULL CHECK (amount >= 0),
                PRIMARY KEY (player, currency)) WITHOUT ROWID
            """,
            """
            CREATE TABLE belongings (
                player TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
                item TEXT NOT NULL,
                amount INTEGER NOT NULL,
                PRIMARY KEY (player, item)) WITHOUT ROWID
            """,
            """
            CREATE TABLE bought_offers (
                player TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
                offer TEXT NOT NULL,
                PRIMARY KEY (player, offer)) WITHOUT ROWID
            """,
            """
            CREATE TABLE statistics (
                player TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
                type TEXT NOT NULL,
                games_played INTEGER NOT NULL,
                games_won INTEGER NOT NULL,
                rounds_played INTEGER NOT NULL,
                rounds_won INTEGER NOT NULL,
                total_score INTEGER NOT NULL,
                max_score INTEGER NOT NULL,
                seconds INTEGER NOT NULL,
                PRIMARY KEY (player, type)) WITHOUT ROWID
            """,
            // A player's place in a season of a competition, within a group of those who compete with one another.
            """
            CREATE TABLE entries (
                competition TEXT NOT NULL,
                season INTEGER NOT NULL,
                player TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
                league INTEGER NOT NULL,
                group_number INTEGER NOT NULL,
                score INTEGER NOT NULL,
                scored_at INTEGER NOT NULL,
                PRIMARY KEY (competition, season, player)) WITHOUT ROWID
            """,
            "CREATE INDEX standings ON entries (competition, season, league, group_number, score DESC, scored_at, player)",
            "CREATE INDEX entries_of_player ON entries (player)",
            """
            CREATE TABLE messages (
                player TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
                id TEXT NOT NULL,
                received_at INTEGER NOT NULL,
                is_read INTEGER NOT NULL DEFAULT 0,
                content TEXT NOT NULL,
                PRIMARY KEY (player, id)) WITHOUT ROWID
            """,
            """
            CREATE TABLE mini_games (
                player TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
                game TEXT NOT NULL,
                available_at INTEGER NOT NULL,
                PRIMARY KEY (player, game)) WITHOUT ROWID
            """,
        ],
        [
            // When the season ends; nothing once its prizes are given, or where there are none.
            "ALTER TABLE entries ADD COLUMN ends_at INTEGER",
            "CREATE INDEX open_entries ON entries (player, ends_at) WHERE ends_at IS NOT NULL",
        ],
        [
            // How often a small game was played on the day of its last play.
            "ALTER TABLE mini_games ADD COLUMN day INTEGER NOT NULL DEFAULT 0",
            "ALTER TABLE mini_games ADD COLUMN plays INTEGER NOT NULL DEFAULT 0",
        ],
        [
            // Games without a result: those that were paid for, and how those ended that a room has seen.
            """
            CREATE TABLE games (
                player TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
                id TEXT NOT NULL,
                paid_at INTEGER,
                type TEXT,
                is_win INTEGER,
                score INTEGER,
                rounds INTEGER,
                rounds_won INTEGER,
                seconds INTEGER,
                PRIMARY KEY (player, id))
            """,
            // They were only counted before. Clients keep 50 results at most.
            """
            WITH RECURSIVE numbers (number) AS (SELECT 1 UNION ALL SELECT number + 1 FROM numbers WHERE number < 50)
            INSERT INTO games (player, id, paid_at)
            SELECT id, 'counted-' || number, created_at FROM players JOIN numbers ON number <= unfinished_games
            """,
            "ALTER TABLE players DROP COLUMN unfinished_games",
        ],
        [
            // Until when the player's time went into the games whose results have come.
            "ALTER TABLE players ADD COLUMN played_until INTEGER NOT NULL DEFAULT 0",
            // Whether the device's last player deleted his account. Of those who are gone already nobody knows, so they count as such.
            "ALTER TABLE imported_devices ADD COLUMN has_left INTEGER NOT NULL DEFAULT 0",
            "UPDATE imported_devices SET has_left = 1 WHERE device NOT IN (SELECT device FROM players WHERE device IS NOT NULL)",
        ],
    ];

    public static int Latest => s_steps.Length;

    public static void Renew(Tables tables) => Renew(tables, Latest);

    /// <summary>Brings the tables to that version, which may be an earlier one when a file is built for old rows.</summary>
    public static void Renew(Tables tables, int wanted)
    {
        var version = tables.First(row => row.GetInt("user_version"), "PRAGMA user_version");
        if (Math.Max(version, wanted) > Latest)
            throw new InvalidDataException($"The data is of a newer server (version {Math.Max(version, wanted)}).");

        foreach (var statement in s_steps[version..wanted].SelectMany(step => step))
            tables.Change(statement);
        tables.Change($"PRAGMA user_version = {wanted}");
    }
}

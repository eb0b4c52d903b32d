using Kestrova.Brindle.Server.Calls;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Games;

/// <summary>The games that players have paid for. Each is there until its result has come.</summary>
internal static class PaidGames
{
    /// <summary>As many results as clients keep while they can not send them. Counting them needs no date, which may be wrong for a moment.</summary>
    private const int MostOfAPlayer = 50;

    public static void Add(Call call, string id)
    {
        call.Tables.Change(
            "INSERT INTO games (player, id, paid_at) VALUES (?, ?, ?) ON CONFLICT DO UPDATE SET paid_at = excluded.paid_at", call.Player, id, call.Now);
        ForgetOld(call, call.Player);
    }

    /// <summary>Notes how a game in a room ended, which may be known before its payment has arrived. A later game there changes nothing.</summary>
    public static void SetOutcome(Call call, string player, string id, GameOutcome outcome)
    {
        call.Tables.Change(
            """
            INSERT INTO games (player, id, type, is_win, score, rounds, rounds_won, seconds)
            SELECT id, ?2, ?3, ?4, ?5, ?6, ?7, ?8 FROM players WHERE id = ?1
            ON CONFLICT DO UPDATE SET
                type = excluded.type, is_win = excluded.is_win, score = excluded.score,
                rounds = excluded.rounds, rounds_won = excluded.rounds_won, seconds = excluded.seconds
                WHERE type IS NULL
            """,
            player,
            id,
            outcome.Game,
            outcome.IsWin,
            outcome.Score,
            outcome.Rounds,
            outcome.RoundsWon,
            outcome.Seconds);
        ForgetOld(call, player);
    }

    public static void ForgetOutcome(Call call, string player, string id) =>
        call.Tables.Change("UPDATE games SET type = NULL WHERE player = ? AND id = ?", player, id);

    /// <summary>The game that a payment names; where it was made to an earlier server, one of those that were only counted.</summary>
    public static PaidGame? Find(Call call, string id) => call.Tables.First(
        Read,
        "SELECT * FROM games WHERE player = ?1 AND (id = ?2 OR id GLOB 'counted-*') AND paid_at IS NOT NULL ORDER BY id = ?2 DESC LIMIT 1",
        call.Player,
        id);

    /// <summary>One that was only counted; else the latest one that was paid for by then; else the latest of all.</summary>
    public static PaidGame? FindLatest(Call call, long paidBy) => call.Tables.First(
        Read,
        """
        SELECT * FROM games WHERE player = ? AND paid_at IS NOT NULL
        ORDER BY id GLOB 'counted-*' DESC, paid_at > ?, paid_at DESC, rowid DESC LIMIT 1
        """,
        call.Player,
        paidBy);

    public static void Remove(Call call, PaidGame game) =>
        call.Tables.Change("DELETE FROM games WHERE player = ? AND id = ?", call.Player, game.Id);

    private static void ForgetOld(Call call, string player) => call.Tables.Change(
        "DELETE FROM games WHERE rowid IN (SELECT rowid FROM games WHERE player = ? ORDER BY rowid DESC LIMIT -1 OFFSET ?)", player, MostOfAPlayer);

    private static PaidGame Read(SQLiteCursor row) => new(
        row.GetString("id")!,
        row.GetLong("paid_at"),
        row.GetString("type") is { } type
            ? new(type, row.GetBool("is_win"), row.GetInt("score"), row.GetInt("rounds"), row.GetInt("rounds_won"), row.GetInt("seconds"))
            : null);
}

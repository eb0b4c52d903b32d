/*
 * Keeps a row of running totals for each player and game type, and one more for all games
 * together. Count adds a finished game to two of these rows, and Get reads them back with the
 * overall line first, an order that Achievements depends on. Rivals have their lines computed from
 * their simulated games instead, in the same order.
 */
using System.Diagnostics.CodeAnalysis;
using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Competitions;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;

namespace Kestrova.Brindle.Server.Games;

/// <summary>Counts what players have played, in all and game by game.</summary>
internal static class Statistics
{
    private const string Overall = "overall";

    /// <summary>
    /// The position matters as well as the name: Imagine assigns a rival's games by it, so another
    /// order would change the rivals' statistics.
    /// </summary>
    private static readonly string[] s_games = ["all_fives", "draw", "block"];

    /// <summary>
    /// False for null and also for the overall key, so a result that passes this check can not be
    /// counted twice in the overall row.
    /// </summary>
    public static bool IsGame([NotNullWhen(true)] string? type) => s_games.Contains(type);

    /// <summary>A line for each game, also for one not played yet.</summary>
    public static GetUserStatsResponse Get(Call call, GetUserDataForm form)
    {
        return new() { Result = new() { Stats = Get(call, Players.GetNamed(call, form.PlayerId)) } };
    }

    /// <summary>All games together, then each.</summary>
    public static List<GameStatisticsData> Get(Call call, PublicPlayer player) =>
        player.IsRival ? Imagine(call, player) : [.. s_games.Prepend(Overall).Select(type => Get(call, player.Id, type))];

    public static void Count(Call call, SendGameResultForm result)
    {
        foreach (var type in new[] { Overall, result.GameType })
        {
            // The first game creates the row, and later ones add to it. The score serves both as
            // total and as maximum: a 90 after a best of 120 raises the total by 90 and leaves the
            // maximum.
            call.Tables.Change(
                """
                INSERT INTO statistics (player, type, games_played, games_won, rounds_played, rounds_won, total_score, max_score, seconds)
                VALUES (?1, ?2, 1, ?3, ?4, ?5, ?6, ?6, ?7)
                ON CONFLICT DO UPDATE SET
                    games_played = games_played + 1,
                    games_won = games_won + ?3,
                    rounds_played = rounds_played + ?4,
                    rounds_won = rounds_won + ?5,
                    total_score = total_score + ?6,
                    max_score = max(max_score, ?6),
                    seconds = seconds + ?7
                """,
                call.Player,
                type,
                result.IsWin,
                result.Rounds,
                result.RoundsWins,
                result.GameScore,
                result.GameDuration);
        }
    }

    /// <summary>A simulated rival's statistics follow from his games as his points do.</summary>
    private static List<GameStatisticsData> Imagine(Call call, PublicPlayer rival)
    {
        var games = Rivals.GetGames(call, rival).ToList();
        // The remainder of Kind picks the game: with three games, Kind 7 gives 1, which is "draw".
        // The overall line sums the whole list.
        return [Sum(Overall, games), .. s_games.Select((type, kind) => Sum(type, games.FindAll(game => game.Kind % s_games.Length == kind)))];
    }

    private static GameStatisticsData Sum(string type, List<RivalGame> games)
    {
        var won = games.Count(game => game.Score > 0);
        // Each game brings one won round, and a won game a second one: 4 games with 3 wins make 7
        // rounds won, and the rest of the 4 times Rounds are lost. DefaultIfEmpty makes the
        // maximum 0 without games, where Max alone would throw.
        return new()
        {
            StatisticsType = type,
            GamesPlayed = games.Count,
            GamesWon = won,
            GamesLost = games.Count - won,
            RoundsPlayed = games.Count * RivalGame.Rounds,
            RoundsWon = won + games.Count,
            RoundsLost = (games.Count * RivalGame.Rounds) - won - games.Count,
            TotalScore = games.Sum(game => game.Score),
            MaxScore = games.Select(game => game.Score).DefaultIfEmpty().Max(),
            TimeInGame = games.Count * RivalGame.Seconds,
        };
    }

    /// <summary>
    /// Lost games and rounds are not stored but follow from played minus won. Without a row the
    /// line has its type and zeros, so the list keeps its length and order.
    /// </summary>
    private static GameStatisticsData Get(Call call, string player, string type) =>
        call.Tables.First(
            row => new GameStatisticsData
            {
                StatisticsType = type,
                GamesPlayed = row.GetInt("games_played"),
                GamesWon = row.GetInt("games_won"),
                GamesLost = row.GetInt("games_played") - row.GetInt("games_won"),
                RoundsPlayed = row.GetInt("rounds_played"),
                RoundsWon = row.GetInt("rounds_won"),
                RoundsLost = row.GetInt("rounds_played") - row.GetInt("rounds_won"),
                TotalScore = row.GetInt("total_score"),
                MaxScore = row.GetInt("max_score"),
                TimeInGame = row.GetInt("seconds"),
            },
            "SELECT * FROM statistics WHERE player = ? AND type = ?",
            player,
            type) ?? new() { StatisticsType = type };
}

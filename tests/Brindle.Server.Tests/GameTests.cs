/*
 * Checks what a reported game result is worth: whether it was paid for, whether it can be true,
 * whether enough time has passed, and how its points count in the rankings. A game costs 100 chips
 * through Spend and a win brings 200 through SendResult, so one paid and won game turns the
 * starting 1000 into 1100. Payments can be named, and a result may name the one it belongs to.
 * Most tests pay, move server.Clock, send results and compare the balance; the later ones read
 * leagues, tournaments and the top list through the helpers at the end.
 */
using System.Net;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Http.Firebase;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Tests;

public class GameTests
{
    /// <summary>
    /// HttpStatusCode has no name for 425. Unlike Conflict, it tells the client that the same
    /// result may be accepted later.
    /// </summary>
    private const HttpStatusCode TooEarly = (HttpStatusCode)425;

    /// <summary>
    /// As long as the game that SendResult reports by default, so after this wait the result is not
    /// too early.
    /// </summary>
    private static readonly TimeSpan s_game = TimeSpan.FromSeconds(95);

    [Fact]
    public async Task A_won_game_pays_once_and_only_when_it_was_paid_for()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();

        // Nothing is paid yet, so the win meets Conflict. The refusal must not use up the id
        // "early", which is accepted below once there is a payment.
        await Refused.With(HttpStatusCode.Conflict, player.SendResult(isWin: true, 150, "early"));
        await player.Spend(100);
        server.Clock.Wait(s_game);
        await player.SendResult(isWin: true, 150, "early");
        // The same result id again is answered without a second prize. The next win has no id,
        // counts as a new result and finds no payment left.
        await player.SendResult(isWin: true, 150, "early");
        await Refused.With(HttpStatusCode.Conflict, player.SendResult(isWin: true, 150));
        // A lost game needs no payment to be counted, hence the second game in the overall line.
        // It has no rounds, so the sums below come from the won game alone.
        await GiveUp(player, "block");

        Assert.Equal(1100, await player.Chips());
        var lines = await player.Statistics();
        Assert.Equal(["overall 2 1 1", "all_fives 0 0 0", "draw 1 1 0", "block 1 0 1"], lines.Select(line => $"{line.StatisticsType} {line.GamesPlayed} {line.GamesWon} {line.GamesLost}"));
        Assert.Equal((3, 2, 1, 150, 150, 95), (lines[0].RoundsPlayed, lines[0].RoundsWon, lines[0].RoundsLost, lines[0].TotalScore, lines[0].MaxScore, lines[0].TimeInGame));
    }

    [Fact]
    public async Task Each_payment_is_for_one_game_of_one_player()
    {
        await using var server = await RunningServer.Start();
        var (ada, bob) = (await server.Welcome(), await server.Welcome());
        await ada.Spend(100, "first");
        await ada.Spend(100, "second");
        server.Clock.Wait(s_game);

        // A payment belongs to the player who made it, so its name is worth nothing to bob.
        await Refused.With(HttpStatusCode.Conflict, bob.SendResult(isWin: true, 150, payment: "first"));
        await ada.SendResult(isWin: true, 150, payment: "first");
        await Refused.With(HttpStatusCode.Conflict, ada.SendResult(isWin: true, 150, payment: "first"));
        await Refused.With(HttpStatusCode.Conflict, ada.SendResult(isWin: false, 50, payment: "first"));
        // Giving up a game by its payment uses that payment, and the following win finds none. In
        // all ada has paid 200 and won 200.
        await GiveUp(ada, payment: "second");
        await Refused.With(HttpStatusCode.Conflict, ada.SendResult(isWin: true, 150));

        Assert.Equal((1000, 1000), (await ada.Chips(), await bob.Chips()));
    }

    /// <summary>
    /// A loss that names no payment leaves the paid game open. If it took the payment, the win
    /// after it would be refused instead of bringing 1000 - 100 + 200 = 1100.
    /// </summary>
    [Fact]
    public async Task A_left_game_that_nobody_paid_for_takes_no_prize_from_the_next()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        await player.Spend(100);
        server.Clock.Wait(s_game);

        await GiveUp(player); // was kept while there was no server
        await player.SendResult(isWin: true, 150);

        Assert.Equal(1100, await player.Chips());
    }

    /// <summary>
    /// Each row breaks one rule: an unknown game, more rounds won than played, a win without a won
    /// round, a loss with all rounds won, negative counts, a win without rounds, a loss that took
    /// 90 seconds but has no rounds, negative time, and scores too high for a win or a loss. GiveUp
    /// also reports no rounds, but no seconds either, and is accepted.
    /// </summary>
    [Theory]
    [InlineData("chess", true, 3, 2, 90, 100)]
    [InlineData("draw", true, 3, 4, 90, 100)]
    [InlineData("draw", true, 3, 0, 90, 100)]
    [InlineData("draw", false, 3, 3, 90, 100)]
    [InlineData("draw", true, -1, -1, 90, 100)]
    [InlineData("draw", true, 0, 0, 0, 100)]
    [InlineData("draw", false, 0, 0, 90, 0)]
    [InlineData("draw", true, 3, 2, -90, 100)]
    [InlineData("draw", true, 3, 2, 90, 2000)]
    [InlineData("draw", false, 3, 2, 90, 300)]
    public async Task A_result_that_no_game_can_have_is_refused(string game, bool isWin, int rounds, int won, int seconds, int score)
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        // Paid for and old enough, so that neither Conflict nor TooEarly can hide the BadRequest
        // expected here.
        await player.Spend(100);
        server.Clock.Wait(s_game);
        await Refused.With(HttpStatusCode.BadRequest, player.SendResult(isWin, score, null, game, rounds, won, seconds));
    }

    /// <summary>The client keeps what came too early, so an honest player who could pay only late still gets his prize.</summary>
    [Theory]
    [InlineData(1, 5, 10)]
    [InlineData(9, 20, 90)]
    [InlineData(3, 24 * 60 * 60, (24 * 60 * 60) - 15)]
    public async Task No_result_counts_before_its_game_can_have_been_played(int rounds, int claimed, int needed)
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        // The rows fit a least time of ten seconds a round, or the claimed time less 15 seconds if
        // that is longer: 1 round gives 10, 9 rounds give 90, and a claimed day gives a day less
        // 15 seconds.
        await player.Spend(100, "game");

        // Naming the payment or leaving it out must make no difference. Both refusals have to
        // leave the payment and the id "result" unused, because the same result is accepted at the
        // end.
        foreach (var payment in new[] { "game", null })
        {
            await Refused.With(TooEarly, player.SendResult(isWin: true, 150, "result", rounds: rounds, roundsWon: 1, seconds: claimed, payment: payment));
            // Whole-number division: for 10 this waits 4 seconds twice, and the 2 seconds after
            // the loop complete the 10. For an odd number the sum is one second more than needed.
            server.Clock.Wait(TimeSpan.FromSeconds((needed - 1) / 2));
        }

        server.Clock.Wait(TimeSpan.FromSeconds(2));
        await player.SendResult(isWin: true, 150, "result", rounds: rounds, roundsWon: 1, seconds: claimed, payment: "game");
        Assert.Equal(1100, await player.Chips());
    }

    /// <summary>Else a script pays for fifty at once, and wins them all ten seconds later.</summary>
    [Fact]
    public async Task Games_take_their_time_one_after_the_other()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        string[] games = ["long", "short", "third"];
        foreach (var game in games)
            await player.Spend(100, game);

        // At ten seconds a round, "short" takes 30 seconds and "long" 80, together 110 of the 115
        // that have passed. "third" needs 20 more, which makes 130: too early now, and just
        // possible after another 15 seconds.
        server.Clock.Wait(TimeSpan.FromSeconds(115));
        await player.SendResult(isWin: true, 150, rounds: 3, payment: "short");
        await player.SendResult(isWin: true, 150, rounds: 8, seconds: 100, payment: "long"); // comes late, and fits in before
        await Refused.With(TooEarly, player.SendResult(isWin: true, 150, "result", rounds: 2, payment: "third"));
        server.Clock.Wait(TimeSpan.FromSeconds(15));
        await player.SendResult(isWin: true, 150, "result", rounds: 2, payment: "third");

        // Three payments and three prizes: 1000 - 300 + 600.
        Assert.Equal(1300, await player.Chips());
    }

    [Fact]
    public async Task A_game_paid_for_while_the_date_was_wrong_can_be_won()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        server.Clock.Jump(TimeSpan.FromDays(365));
        await player.SignIn();
        await player.Spend(100, "game");
        // The payment now lies a year in the future. Counting the time since then would keep the
        // game too early for a year, so the result has to be accepted without any wait.
        server.Clock.Jump(TimeSpan.FromDays(-365));

        await player.SendResult(isWin: true, 150, payment: "game");
        Assert.Equal(1100, await player.Chips());
    }

    [Fact]
    public async Task Games_that_an_older_server_has_only_counted_can_still_be_won()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        await server.Stop();
        // Takes the database back to the layout of version 3, where a player has a mere number of
        // unfinished games and no table of payments. The connection is closed before the server
        // starts and brings the layout up to date.
        using (var data = new SQLiteConnection(server.Database, isTraceEnabled: false))
        {
            data.Open();
            foreach (var change in new[] { "DROP TABLE games", "ALTER TABLE players ADD COLUMN unfinished_games INTEGER NOT NULL DEFAULT 0", "UPDATE players SET unfinished_games = 3", "ALTER TABLE players DROP COLUMN played_until", "ALTER TABLE imported_devices DROP COLUMN has_left", "PRAGMA user_version = 3" })
                data.Execute(change);
        }

        server.Clock.Wait(s_game);
        await server.StartAgain();
        player = new(server.Address) { Device = player.Device };
        await player.SignIn();
        await player.Spend(100, "next");
        server.Clock.Wait(s_game);
        // Three counted games and the paid "next" allow four wins. A counted game has no payment
        // name, so a result with an unknown name may use one up too. The fifth win is refused,
        // which leaves 1000 - 100 + 4 * 200 = 1700.
        await player.SendResult(isWin: true, 150);
        await player.SendResult(isWin: true, 150, payment: "next");
        await player.SendResult(isWin: true, 150, payment: "running while the server was renewed");
        await player.SendResult(isWin: true, 150);
        await Refused.With(HttpStatusCode.Conflict, player.SendResult(isWin: true, 150));

        Assert.Equal(1700, await player.Chips());
    }

    [Fact]
    public async Task Points_count_in_todays_competitions_and_the_first_to_reach_them_stands_above()
    {
        await using var server = await RunningServer.Start();
        var (ada, bob, eve) = (await server.Welcome(), await server.Welcome(), await server.Welcome());
        Assert.False((await League(ada)).IsPlayerParticipating);

        // The minute between the wins gives bob and eve the same points at different times, so the
        // order of the two depends on who had them first.
        foreach (var (player, points) in new[] { (ada, 100), (bob, 120), (eve, 120) })
        {
            await player.Win(points);
            server.Clock.Wait(TimeSpan.FromMinutes(1));
        }

        var day = await Tournament(ada, "daily");
        var ranking = await Ranking(ada, day.Id);
        // Rivals fill the table up to 100 places without gaps. IsReal leaves them out below, so
        // only the order of the three players is compared and not their exact places.
        Assert.Equal(Enumerable.Range(1, 100), ranking.Select(entry => entry.Position));
        Assert.Equal([(bob.Id, 120), (eve.Id, 120), (ada.Id, 100)], ranking.Where(entry => IsReal(entry.Player)).Select(entry => (entry.Player, entry.Score)));
        Assert.Equal((true, ranking.Single(entry => entry.Player == ada.Id).Position, 100), (day.IsPlayerParticipating, day.Position, day.Score));
        var league = await League(ada);
        Assert.True(league.IsPlayerParticipating && league.IsValid);
        var form = new GetLeagueResultForm(league.GroupId, league.Season, league.LeagueId);
        var table = (await ada.Call("leagues-getResult", form, CloudJson.Default.GetLeagueResultFormBody, CloudJson.Default.GetLeagueResultResponse)).Result!;
        Assert.Equal(20, table.Results!.Count);
        Assert.Equal([bob.Id, eve.Id, ada.Id], table.Results.Select(entry => entry.Player!.Id).Where(IsReal));

        server.Clock.Wait(TimeSpan.FromDays(1));
        var nextDay = await Tournament(ada, "daily");
        Assert.False(nextDay.IsPlayerParticipating);
        // One day's tournament begins where the last one ended. The finished one can still be read
        // by its id, and the weekly score goes on past the change of day.
        Assert.Equal(day.FinishedAt, nextDay.StartedAt);
        Assert.Equal(100, (await Ranking(ada, day.Id)).Count);
        Assert.Equal(100, (await Tournament(ada, "weekly")).Score);
    }

    [Fact]
    public async Task A_full_league_group_is_followed_by_the_next()
    {
        await using var server = await RunningServer.Start();
        var players = await Task.WhenAll(Enumerable.Range(0, 21).Select(_ => server.Welcome()));
        // The players join one after the other and without a win. A group holds 20, so the
        // twenty-first has to open a new one.
        foreach (var player in players)
            await Ask(player, "gLeaderboards-addInitialScore", CloudJson.Default.EmptyFunctionResult);

        var groups = await Task.WhenAll(players.Select(async player => (await League(player)).GroupId));
        Assert.Equal([20, 1], groups.GroupBy(group => group).OrderBy(group => group.Key).Select(group => group.Count()));
    }

    [Fact]
    public async Task A_player_below_the_top_sees_his_neighbours()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        for (var win = 0; win < 2; win++)
            await player.Win(1000);

        var board = (await Ask(player, "top-get", CloudJson.Default.GetLeaderboardResponse)).Result!.BestPlayers!;

        Assert.Equal(Enumerable.Range(1, 100), board.Top!.Select(entry => entry.Position));
        var own = board.Nearby!.Single(entry => entry.Player!.Id == player.Id);
        // Five entries above the player, his own and five below: at place 140 these would be 135
        // to 145.
        Assert.Equal(Enumerable.Range(own.Position - 5, 11), board.Nearby!.Select(entry => entry.Position));
        var scores = board.Top!.Concat(board.Nearby!).Select(entry => entry.Score).ToList();
        // Top and neighbours are checked as one list, so nobody near the player may have more
        // points than the last of the top hundred.
        Assert.Equal(scores.OrderDescending(), scores);
    }

    /// <summary>
    /// Reports a game that was left before its first round ended. Without a payment name it leaves
    /// paid games open; with one it uses that payment up.
    /// </summary>
    private static Task GiveUp(Player player, string game = "draw", string? payment = null) =>
        player.SendResult(isWin: false, 0, game: game, rounds: 0, roundsWon: 0, seconds: 0, payment: payment);

    private static async Task<LeagueScoreData> League(Player player) => (await Ask(player, "leagues-getScore", CloudJson.Default.GetLeagueScoreResponse)).Result!;

    /// <summary>
    /// Single also checks that there is exactly one tournament of the type.
    /// </summary>
    private static async Task<GroupedLeaderboardData> Tournament(Player player, string type) =>
        (await Ask(player, "gLeaderboards-getLeaderboards", CloudJson.Default.GetGroupedLeaderboardsResponse)).Result!.Single(tournament => tournament.TourneyClass == type);

    /// <summary>
    /// Asks for up to 100 places and keeps just what the tests compare, in the order in which the
    /// server sent them.
    /// </summary>
    private static async Task<List<(string Player, int Position, int Score)>> Ranking(Player player, string tournament) =>
        [.. (await player.Call("gLeaderboards-getResult", new GetGroupedLeaderboardResultForm(tournament, 100), CloudJson.Default.GetGroupedLeaderboardResultFormBody, CloudJson.Default.GetGroupedLeaderboardResultResponse))
            .Result!.Players!.Select(entry => (entry.PlayerId!, entry.Position, entry.Score))];

    /// <summary>
    /// The ids of the opponents that the server makes up begin with "rival".
    /// </summary>
    private static bool IsReal(string player) => !player.StartsWith("rival", StringComparison.Ordinal);

    /// <summary>
    /// For functions whose form carries nothing but the envelope; the type of the answer decides T.
    /// </summary>
    private static Task<T> Ask<T>(Player player, string function, System.Text.Json.Serialization.Metadata.JsonTypeInfo<T> answer) =>
        player.Call(function, new FirebaseRequestForm(), CloudJson.Default.FirebaseRequestFormBody, answer);
}

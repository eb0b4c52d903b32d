using System.Net;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Tests;

public class GameTests
{
    [Fact]
    public async Task A_won_game_pays_once_and_only_when_it_was_paid_for()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();

        await Refused.With(HttpStatusCode.Conflict, player.SendResult(isWin: true, 150, "early"));
        await player.Spend(100);
        await player.SendResult(isWin: true, 150, "early");
        await player.SendResult(isWin: true, 150, "early");
        await Refused.With(HttpStatusCode.Conflict, player.SendResult(isWin: true, 150));
        await player.SendResult(isWin: false, 0, rounds: 0, roundsWon: 0, seconds: 0, game: "block");

        Assert.Equal(1100, await player.Chips());
        var lines = (await player.Call("users-getStats", new GetUserDataForm(null), CloudJson.Default.GetUserDataFormBody, CloudJson.Default.GetUserStatsResponse)).Result!.Stats!;
        Assert.Equal(["overall 2 1 1", "all_fives 0 0 0", "draw 1 1 0", "block 1 0 1"], lines.Select(line => $"{line.StatisticsType} {line.GamesPlayed} {line.GamesWon} {line.GamesLost}"));
        Assert.Equal((3, 2, 1, 150, 150, 95), (lines[0].RoundsPlayed, lines[0].RoundsWon, lines[0].RoundsLost, lines[0].TotalScore, lines[0].MaxScore, lines[0].TimeInGame));
    }

    [Fact]
    public async Task A_left_game_that_nobody_paid_for_takes_no_prize_from_the_next()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        await player.Spend(100);

        await player.SendResult(isWin: false, 0, rounds: 0, roundsWon: 0, seconds: 0); // was kept while there was no server
        await player.SendResult(isWin: true, 150);

        Assert.Equal(1100, await player.Chips());
    }

    [Theory]
    [InlineData("chess", 3, 2, 90, 100)]
    [InlineData("draw", 3, 4, 90, 100)]
    [InlineData("draw", -1, -1, 90, 100)]
    [InlineData("draw", 3, 2, -90, 100)]
    [InlineData("draw", 3, 2, 90, 1_000_000)]
    public async Task A_result_that_no_game_can_have_is_refused(string game, int rounds, int won, int seconds, int score)
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        await player.Spend(100);
        await Refused.With(HttpStatusCode.BadRequest, player.SendResult(isWin: true, score, null, game, rounds, won, seconds));
    }

    [Fact]
    public async Task Points_count_in_todays_competitions_and_the_first_to_reach_them_stands_above()
    {
        await using var server = await RunningServer.Start();
        var (ada, bob, eve) = (await server.Welcome(), await server.Welcome(), await server.Welcome());
        Assert.False((await League(ada)).IsPlayerParticipating);

        foreach (var (player, points) in new[] { (ada, 100), (bob, 120), (eve, 120) })
        {
            await player.Win(points);
            server.Clock.Wait(TimeSpan.FromMinutes(1));
        }

        var day = await Tournament(ada, "daily");
        var ranking = await Ranking(ada, day.Id);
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
        Assert.Equal(day.FinishedAt, nextDay.StartedAt);
        Assert.Equal(100, (await Ranking(ada, day.Id)).Count);
        Assert.Equal(100, (await Tournament(ada, "weekly")).Score);
    }

    [Fact]
    public async Task A_full_league_group_is_followed_by_the_next()
    {
        await using var server = await RunningServer.Start();
        var players = await Task.WhenAll(Enumerable.Range(0, 21).Select(_ => server.Welcome()));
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
        Assert.Equal(Enumerable.Range(own.Position - 5, 11), board.Nearby!.Select(entry => entry.Position));
        var scores = board.Top!.Concat(board.Nearby!).Select(entry => entry.Score).ToList();
        Assert.Equal(scores.OrderDescending(), scores);
    }

    private static async Task<LeagueScoreData> League(Player player) => (await Ask(player, "leagues-getScore", CloudJson.Default.GetLeagueScoreResponse)).Result!;

    private static async Task<GroupedLeaderboardData> Tournament(Player player, string type) =>
        (await Ask(player, "gLeaderboards-getLeaderboards", CloudJson.Default.GetGroupedLeaderboardsResponse)).Result!.Single(tournament => tournament.TourneyClass == type);

    private static async Task<List<(string Player, int Position, int Score)>> Ranking(Player player, string tournament) =>
        [.. (await player.Call("gLeaderboards-getResult", new GetGroupedLeaderboardResultForm(tournament, 100), CloudJson.Default.GetGroupedLeaderboardResultFormBody, CloudJson.Default.GetGroupedLeaderboardResultResponse))
            .Result!.Players!.Select(entry => (entry.PlayerId!, entry.Position, entry.Score))];

    private static bool IsReal(string player) => !player.StartsWith("rival", StringComparison.Ordinal);

    private static Task<T> Ask<T>(Player player, string function, System.Text.Json.Serialization.Metadata.JsonTypeInfo<T> answer) =>
        player.Call(function, new FirebaseRequestForm(), CloudJson.Default.FirebaseRequestFormBody, answer);
}

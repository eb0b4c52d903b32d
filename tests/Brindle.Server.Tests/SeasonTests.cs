/*
 * Tests the weekly league, the tournaments and their prizes against a RunningServer whose clock
 * the tests move, so that a year passes in one run. The usual path is to join, win games, move the
 * clock to one second before the season's end, note with SeeTable what the table promises, and let
 * the last second pass. The inbox, the wallet and the new league must then agree with that
 * promise. Small helpers at the end wrap the server's functions, and some of them assert as well,
 * such as Table, which checks the positions.
 */
using System.Text.Json.Serialization.Metadata;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Http.Firebase;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Tests;

public class SeasonTests
{
    /// <summary>
    /// With 20 to a league this makes 300 rivals, named rival-000 to rival-299.
    /// </summary>
    private const int Leagues = 15;
    private const int TableSize = 20;

    /// <summary>
    /// The scores of the overall leaderboard in the order the server gives them, used as a
    /// fingerprint of the season.
    /// </summary>
    private static async Task<IEnumerable<int>> Best(Player player) => (await player.Call(
        "top-get", new FirebaseRequestForm(), CloudJson.Default.FirebaseRequestFormBody, CloudJson.Default.GetLeaderboardResponse)).Result!.BestPlayers!.Top!.Select(static entry => entry.Score);

    private static readonly TimeSpan s_second = TimeSpan.FromSeconds(1);

    /// <summary>A strong player and a lazy one, whose server is off now and then, also for several seasons.</summary>
    [Fact]
    public async Task In_a_year_of_seasons_every_step_and_every_prize_comes_once()
    {
        await using var server = await RunningServer.Start();
        Player[] players = [await server.Welcome(), await server.Welcome()];
        // Keyed by device, because Player objects are replaced after a restart while the device
        // stays. It lives through all weeks, so a message that returns in a later season is
        // noticed too.
        var seen = new HashSet<(string, string)>();
        var steps = new HashSet<string>();
        for (var week = 0; week < 52; week++)
        {
            await Task.WhenAll(players.Select(Join));
            // Eight wins a week carry the strong player up during the first 26 weeks. A single win
            // a week afterwards lets him fall, so that both directions occur.
            for (var win = 0; win < (week < 26 ? 8 : 1); win++)
                await players[0].Win(500);
            if (week % 5 == 0)
                await players[1].Win(400);

            // Stops one second before the season closes, when the table is as good as final but
            // can still be asked for.
            server.Clock.Wait(DateTimeOffset.FromUnixTimeSeconds((await League(players[0])).LeagueDetails!.StopAt) - server.Clock.GetUtcNow() - s_second);
            var ends = await Task.WhenAll(players.Select(SeeTable));

            server.Clock.Wait(s_second);
            // Happens in weeks 0, 10, 20, 30, 40 and 50. The clock moves on by week % 3 weeks
            // while the server is off: 0, 1, 2, 0, 1 and 2. The server thus also has to catch up
            // on seasons that ended without it.
            if (week % 10 == 0)
            {
                await server.Stop();
                server.Clock.Wait(TimeSpan.FromDays(7 * (week % 3)));
                await server.StartAgain();
                // The address may differ after a restart, so new clients are made. Keeping the
                // device lets the sign-in below find the same player again.
                players = [.. players.Select(player => new Player(server.Address) { Device = player.Device, Clock = server.Clock })];
            }

            await Task.WhenAll(players.Select(player => player.SignIn()));
            for (var index = 0; index < players.Length; index++)
            {
                var (player, end) = (players[index], ends[index]);
                // Three joins at the same time must have the effect of one.
                await Task.WhenAll(Enumerable.Range(0, 3).Select(_ => Join(player)));
                Assert.Equal(end.NextLeague, (await League(player)).LeagueDetails!.Index);

                var messages = await Inbox(player);
                // Even after two weeks off there may be just one message about a league's end,
                // since the player took part in only one season.
                var news = Assert.Single(messages, message => message.EventId == InboxMessageEventId.LeagueEnd);
                Assert.Equal((end.League, end.NextLeague, end.Place), (news.PrevLeagueInfo!.Index, news.ActiveLeagueInfo!.Index, news.Payload!.Place.StartPlace));
                Assert.Equal(end.Chips, Chips(news));
                // Add returns false for a pair that is already there, so a message delivered twice
                // fails here.
                Assert.All(messages, message => Assert.True(seen.Add((player.Device, message.Id))));
                steps.Add(news.Payload.Title!);

                var chips = await player.Chips();
                // Three simultaneous readings of the same messages must pay their awards once.
                // Reading is what pays: the balance is taken just before and must then grow by
                // exactly the sum of the awards.
                await Task.WhenAll(Enumerable.Range(0, 3).Select(_ => Read(player, messages)));
                Assert.Equal(chips + messages.Sum(Chips), await player.Chips());
                Assert.Empty(await Inbox(player));
            }
        }

        // Proves that the year covered all three outcomes; otherwise the checks above might have
        // seen only some of them.
        Assert.Equal(["One league down", "One league up!", "Staying in the league"], steps.Order());
        // Looks up all 300 rivals and counts them by league. After a year of rising and falling
        // each of the 15 leagues must still hold 20, so promotions and relegations have to
        // balance.
        var leagues = await Task.WhenAll(Enumerable.Range(0, Leagues * TableSize).Select(async number => (await Profile(players[0], $"rival-{number:000}")).League!.Index));
        Assert.Equal(Enumerable.Repeat(TableSize, Leagues), leagues.CountBy(league => league).OrderBy(league => league.Key).Select(league => league.Value));
    }

    [Fact]
    public async Task Who_wins_a_tournament_keeps_a_medal_and_is_told_in_his_language()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        // Set after signing in, so it is the header of the later requests that decides the
        // language.
        player.Language = "de";
        await player.Win(1000);
        await player.Win(1000);
        // A day is enough to end the daily tournament.
        server.Clock.Wait(TimeSpan.FromDays(1));

        var messages = await Inbox(player);
        var day = Assert.Single(messages, message => message.TourneyInfo!.TourneyId.StartsWith("daily", StringComparison.Ordinal)).Payload!;
        Assert.Equal(("Turnier des Tages", "Platz 1 erreicht.", 1000), (day.Title, day.Message, day.Awards![0].Amount));
        // The medal is not handed over when the tournament ends, but only when its message is
        // read.
        Assert.DoesNotContain("daily-tournament-1", await player.Belongings());

        await Read(player, messages);
        Assert.Contains("daily-tournament-1", await player.Belongings());
    }

    [Fact]
    public async Task A_date_that_was_wrong_for_a_moment_leaves_the_season_as_it_was()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        await player.Win(500);
        var season = await League(player);
        // Taken before the clock is disturbed, to be compared after each jump has been undone.
        var (best, table) = (await Best(player), await Table(player, season));

        // Tries a year ahead and back, then a year back and ahead. Signing in and joining on the
        // wrong date makes the server really work in the other season before the clock returns.
        foreach (var jump in new[] { TimeSpan.FromDays(365), TimeSpan.FromDays(-365) })
        {
            server.Clock.Jump(jump);
            await player.SignIn();
            await Join(player);
            // Makes sure that the jump had an effect; without it the comparison below would prove
            // nothing.
            Assert.NotEqual(best, await Best(player));
            server.Clock.Jump(-jump);
            await player.SignIn();
            await Join(player);
            Assert.Equal(best, await Best(player));
            Assert.Equal(table.Select(static entry => (entry.UserId, entry.Score)), (await Table(player, season)).Select(static entry => (entry.UserId, entry.Score)));
        }

        await player.Win(300);
        var league = await League(player);
        // The 500 points from before the jumps and the 300 from now make 800, in the same season
        // and group.
        Assert.Equal((season.Season, season.GroupId, 800), (league.Season, league.GroupId, league.Score));

        server.Clock.Wait(DateTimeOffset.FromUnixTimeSeconds(league.LeagueDetails!.StopAt) - server.Clock.GetUtcNow() - s_second);
        var end = await SeeTable(player);
        server.Clock.Wait(s_second);
        await Join(player);
        // The season must also still end normally: one message under its own name, with the
        // league, place and chips that the table promised.
        var news = Assert.Single(await Inbox(player), message => message.Id == $"season-{season.Season}");
        Assert.Equal((end.NextLeague, end.Place, end.Chips), (news.ActiveLeagueInfo!.Index, news.Payload!.Place.StartPlace, Chips(news)));
        Assert.Equal(end.NextLeague, (await League(player)).LeagueDetails!.Index);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("de")]
    [InlineData("es")]
    [InlineData("fr")]
    [InlineData("it")]
    [InlineData("pt")]
    [InlineData("ru")]
    public void Every_language_names_all_competitions_and_says_how_they_ended(string language)
    {
        var rules = HouseRules.Load();
        // Adds the keys of the tournaments and of the league to the fixed ones, so a new
        // competition is covered without touching this test.
        string[] names = [.. rules.Competitions.Tournaments.Select(tournament => tournament.Id), rules.Competitions.League.Id, "place", "won", "seasonOver", "rise", "stay", "fall"];

        var texts = names.Select(name => rules.Texts.Get(language, name, 4)).ToList();

        // A text used for two keys, for instance one fallback for several missing translations,
        // lowers the distinct count and fails.
        Assert.Equal(names.Length, texts.Distinct().Count());
        // Each text was asked for with the number 4, and exactly three of them must show it.
        Assert.Equal(3, texts.Count(text => text.Contains('4')));
    }

    [Fact]
    public async Task Rivals_earn_points_through_the_day_and_never_lose_any()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        await Join(player);
        var league = await League(player);
        var before = await Table(player, league);
        for (var hour = 0; hour < 48; hour++)
        {
            server.Clock.Wait(TimeSpan.FromHours(1));
            var after = await Table(player, league);
            // Single also demands that everybody in the table was there an hour ago, so a rival
            // exchanged in mid-season fails as well.
            Assert.All(after, entry => Assert.True(entry.Score >= before.Single(earlier => earlier.UserId == entry.UserId).Score));
            before = after;
        }

        // The player joined but won nothing, so he is the one without points, while all 19 rivals
        // must have earned some within the 48 hours.
        Assert.Equal(TableSize - 1, before.Count(entry => entry.Score > 0));
    }

    /// <summary>A repair carries over what it can read, which may be any of them.</summary>
    [Theory]
    [InlineData("rival-000", "rival-030")]
    [InlineData("rival-100", "rival-139")]
    public async Task Lost_rivals_are_replaced(string first, string last)
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        await player.Win(500);
        await server.Stop();
        // BETWEEN includes both ends, so the two cases delete 31 and 40 rivals. The range check
        // proves that the rows were there.
        Assert.InRange(Change("DELETE FROM players WHERE id BETWEEN ? AND ?", first, last), 30, 40);
        await server.StartAgain();

        player = new(server.Address) { Device = player.Device, Clock = server.Clock };
        // Lets two seasons pass with the player taking part, so that tables are built and settled
        // with the replaced rivals.
        for (var week = 0; week < 2; week++)
        {
            await player.SignIn();
            await player.Win(500);
            server.Clock.Wait(TimeSpan.FromDays(7));
        }

        await server.Stop();
        // Sets a column to its own value only to get the number of matching rows. Rows without a
        // device are the rivals, and each league must have 20 again.
        for (var league = 0; league < Leagues; league++)
            Assert.Equal(TableSize, Change("UPDATE players SET updated_at = updated_at WHERE device IS NULL AND league = ?", league));

        int Change(string sql, params object[] arguments)
        {
            using var data = new SQLiteConnection(server.Database, isTraceEnabled: false);
            data.Open();
            // SQLite keeps this setting per connection, and it is needed here so that the deletion
            // respects the rows that refer to a player.
            data.Execute("PRAGMA foreign_keys = ON");
            return data.Execute(sql, arguments);
        }
    }

    [Fact]
    public async Task Whoever_has_not_played_yet_watches_others_without_taking_part()
    {
        await using var server = await RunningServer.Start();
        var player = await server.Welcome();
        // The second round repeats the checks in a new season, after one has ended that he only
        // watched.
        for (var week = 0; week < 2; week++)
        {
            var league = await League(player);
            var watched = await Ask(player, "leagues-getResult", CloudJson.Default.GetLeagueResultResponse);
            // A watcher sees the 19 rivals with one place left open, and asking for the table must
            // not enter him.
            Assert.Equal((false, TableSize - 1), (league.IsPlayerParticipating, watched.Result!.Results!.Count));
            Assert.NotEmpty((await Ask(player, "top-get", CloudJson.Default.GetLeaderboardResponse)).Result!.BestPlayers!.Top!);

            foreach (var tournament in (await Ask(player, "gLeaderboards-getLeaderboards", CloudJson.Default.GetGroupedLeaderboardsResponse)).Result!)
            {
                var table = await player.Call(
                    "gLeaderboards-getResult",
                    new GetGroupedLeaderboardResultForm(tournament.Id!, 100),
                    CloudJson.Default.GetGroupedLeaderboardResultFormBody,
                    CloudJson.Default.GetGroupedLeaderboardResultResponse);
                Assert.Equal((false, tournament.GroupSize - 1), (tournament.IsPlayerParticipating, table.Result!.Players!.Count));
            }

            server.Clock.Wait(TimeSpan.FromDays(7));
        }

        // Who did not take part gets no message about an end, although two seasons have passed.
        Assert.Empty(await Inbox(player));
        await Join(player);
        Assert.Contains(await Table(player, await League(player)), entry => entry.Player!.Id == player.Id);
    }

    private static Task Join(Player player) => Ask(player, "gLeaderboards-addInitialScore", CloudJson.Default.EmptyFunctionResult);

    private static async Task<LeagueScoreData> League(Player player) => (await Ask(player, "leagues-getScore", CloudJson.Default.GetLeagueScoreResponse)).Result!;

    private static async Task<IReadOnlyList<LeaguePlayerResultData>> Table(Player player, LeagueScoreData league)
    {
        // Asks for the group and season given, not for the current ones, so an earlier season can
        // be compared. The positions must run from 1 to 20 without a gap, so this does not suit a
        // player who has not joined and sees only 19.
        var form = new GetLeagueResultForm(league.GroupId, league.Season, league.LeagueId);
        var table = (await player.Call("leagues-getResult", form, CloudJson.Default.GetLeagueResultFormBody, CloudJson.Default.GetLeagueResultResponse)).Result!.Results!;
        Assert.Equal(Enumerable.Range(1, TableSize), table.Select(entry => entry.Position));
        return table;
    }

    /// <summary>What the player's table promises him.</summary>
    private static async Task<(int League, int NextLeague, int Place, int Chips)> SeeTable(Player player)
    {
        var league = await League(player);
        var own = (await Table(player, league)).Single(entry => entry.Player!.Id == player.Id);
        var index = league.LeagueDetails!.Index;
        // Here a higher index is the better league, and a player in neither zone stays where he
        // is.
        var next = own.Zone switch
        {
            LeagueZoneId.Up => index + 1,
            LeagueZoneId.Down => index - 1,
            _ => index,
        };
        // Without points there is no award, whatever the place. Otherwise the first award whose
        // range holds the position counts, both ends included: one for places 4 to 10 would cover
        // 4, 7 and 10.
        var award = own.Score == 0 ? null : league.LeagueDetails.Awards!.FirstOrDefault(award => award.Place.StartPlace <= own.Position && own.Position <= award.Place.EndPlace);
        return (index, next, own.Position, award?.Content!.Where(part => part.CurrencyId == CurrencyId.Chips).Sum(part => part.Amount) ?? 0);
    }

    /// <summary>
    /// Asks for new messages only, at most 100, which is why the inbox is empty once everything has
    /// been read.
    /// </summary>
    private static async Task<IReadOnlyList<MessageData>> Inbox(Player player) =>
        (await player.Call("inbox-getMessages", new GetInboxForm("new", 100), CloudJson.Default.GetInboxFormBody, CloudJson.Default.GetMessagesResponse)).Result!.Messages!;

    private static Task Read(Player player, IEnumerable<MessageData> messages) => player.Call(
        "inbox-markMessagesAsRead", new ReadMessagesForm([.. messages.Select(message => message.Id)]), CloudJson.Default.ReadMessagesFormBody, CloudJson.Default.EmptyFunctionResult);

    private static async Task<PlayerData> Profile(Player player, string other) =>
        (await player.Call("players-get", new GetPlayerDataForm(other), CloudJson.Default.GetPlayerDataFormBody, CloudJson.Default.GetPlayerResponse)).Result!;

    /// <summary>
    /// Adds up the chips alone. Other currencies are left out, and a message without awards counts
    /// as 0.
    /// </summary>
    private static int Chips(MessageData message) => message.Payload!.Awards?.Where(part => part.CurrencyId == CurrencyId.Chips).Sum(part => part.Amount) ?? 0;

    private static Task<T> Ask<T>(Player player, string function, JsonTypeInfo<T> answer) =>
        player.Call(function, new FirebaseRequestForm(), CloudJson.Default.FirebaseRequestFormBody, answer);
}

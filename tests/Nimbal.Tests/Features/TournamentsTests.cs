/*
 * Plays a monthly tournament under a clock that the tests move by hand. The constructor puts that
 * clock into WallClock.Source and the tests also hand it to the cloud, so game and cloud agree on
 * which season is running; Dispose puts the system's time back. Each test assigns _home before it
 * uses Tournaments or the helpers. Score adds a game to the running season, and Process pays for
 * seasons that have ended, so a test earns a reward by scoring, moving the clock a month on and
 * processing.
 */
using System.Globalization;
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Exceptions;
using Kestrova.Nimbal.Features.Tournaments;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Tests.Features;

public sealed class TournamentsTests : IDisposable
{
    private const string Id = "monthly_classic";
    private static readonly DateTimeOffset s_season = new(2026, 3, 10, 12, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// xUnit makes a new instance for each test, so a clock moved by one test is back in March for
    /// the next.
    /// </summary>
    private readonly Hours _clock = new() { Now = s_season };
    private Household _home = null!;

    public TournamentsTests() => WallClock.Source = _clock;

    private ITournamentsService Tournaments => _home.Game.GetTournamentsService();

    [Fact]
    public void Points_of_several_games_add_up_in_the_running_season()
    {
        using var _ = _home = Household.Playing(cloudTime: _clock);
        Score(120, best: 120);
        Score(80, best: 80);

        var season = _home.Wait(Tournaments.GetTournament(Id, DataSource.Remote)).LastSeason!.Value;
        Assert.Equal(TournamentSeasonState.Running, season.State);
        var profile = _home.Wait(Tournaments.GetTournamentPlayerProfile(Id, season.Id, DataSource.Remote))!.Value;
        // The total adds up, 120 + 80 = 200, while the best score stays at 120. The summary equals
        // the only game played and is derived from it, so saving to it directly is refused below.
        Assert.Equal((200, 120), (Value("classic", "total_score"), Value("classic", "max_score")));
        Assert.Equal((200, 120), (Value("summary", "total_score"), Value("summary", "max_score")));
        Assert.Throws<GamesSummaryEditException>(() => _home.Wait(Tournaments.SaveTournamentGameStatistics(Id, "summary", [])));

        object Value(string game, string property) => profile.UserGameStatistics
            .Single(item => item.GameId == game && item.GamePropertyValue.GamePropertyId == property)
            .GamePropertyValue.PropertyValue.Value;
    }

    [Fact]
    public void The_player_stands_before_others_with_the_same_score_and_is_never_left_out()
    {
        using var _ = _home = Household.Playing(cloudTime: _clock);
        Score(0, best: 0);
        _home.Settle().Wait(Tournaments.AddTestPlayersToTournament(Id, 60));
        // Everybody gets the same joining time, so that it cannot decide between equal scores.
        _home.Database.Store("UPDATE TOURNAMENTS_PLAYERS SET JOINED_AT = 2000000000;");

        var rows = Leaderboard(DataSource.Local);
        // Of 61 players the list shows fifty and then the player, who scored 0 and would otherwise
        // drop out. That last row is simply numbered 51.
        Assert.Equal(51, rows.Count);
        Assert.Equal(Enumerable.Range(1, 51), rows.Select(row => row.Position));
        Assert.Equal(rows.OrderByDescending(row => row.Score.PropertyValue), rows);
        Assert.Equal(_home.UserId, rows[^1].TournamentPlayer.Player.UserId);

        // With 7 points for everybody only the rule for ties is left, and it puts the player
        // first.
        _home.Database.Store("UPDATE TOURNAMENTS_PLAYERS_GAMES_STATISTICS SET GAME_PROPERTY_VALUE = '7';");
        Assert.Equal(_home.UserId, Leaderboard(DataSource.Local)[0].TournamentPlayer.Player.UserId);
    }

    [Fact]
    public void The_winner_of_a_season_that_has_ended_is_rewarded_once()
    {
        using var _ = _home = Household.Playing(cloudTime: _clock);
        var granted = 0;
        Tournaments.OnTournamentPlayerRewardsGranted += (_, _) => granted++;
        Score(500, best: 500);
        // The season is still running, so nothing may be granted yet.
        Process();
        Assert.Equal((0, 5), (granted, _home.Lightbulbs()));

        _clock.Now = s_season.AddMonths(1);
        Process();
        // The win adds 20 lightbulbs to the first 5. The event comes once for the season, although
        // four rewards were processed.
        Assert.Equal((1, 25), (granted, _home.Lightbulbs()));
        Assert.Equal(2, _home.Wait(_home.Game.GetInventoryService().GetPlayerInventoryItems(DataSource.Local)).Count);
        Assert.Equal(4, Rewards(TournamentPlayerResultState.Processed).Count);

        // Acknowledging moves the four rewards from Processed to Confirmed. Processing again after
        // a restart must find nothing left to pay.
        Tournaments.AcknowledgeTournamentPlayerResults();
        _home.Settle().Restart();
        Process();
        Assert.Equal((1, 25), (granted, _home.Lightbulbs()));
        Assert.Empty(Rewards(TournamentPlayerResultState.Processed));
        Assert.Equal(4, Rewards(TournamentPlayerResultState.Confirmed).Count);
    }

    [Fact]
    public void Two_devices_of_one_player_are_rewarded_once_together()
    {
        using var _ = _home = Household.Playing(cloudTime: _clock);
        _home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        Score(500, best: 500);
        _home.Play("tablet");
        _home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret"));
        Score(100, best: 100);

        _clock.Now = s_season.AddMonths(1);
        Process();
        Assert.Equal(25, _home.Lightbulbs());

        _home.Play("phone");
        Assert.Equal(25, _home.Lightbulbs(DataSource.Remote));
        // The tablet has already paid for the season, so the phone's own processing must add
        // nothing and leave no reward pending.
        Process();
        Assert.Equal(25, _home.Lightbulbs(DataSource.Remote));
        Assert.Empty(Rewards(TournamentPlayerResultState.Pending));
    }

    [Fact]
    public void A_player_whom_the_cloud_refused_at_first_joins_with_the_next_game()
    {
        using var _ = _home = Household.Playing(cloudTime: _clock);
        var season = _home.Wait(Tournaments.GetTournament(Id, DataSource.Remote)).LastSeason!.Value;
        // The player's id is kept here because the tablet later plays as somebody else.
        var (player, calls) = (_home.UserId, _home.Cloud.Calls + 8);
        // FailAtCall counts from the calls made so far, so the next eight calls to the cloud fail.
        foreach (var call in Enumerable.Range(1, 8))
            _home.Cloud.FailAtCall(call);
        // One game may use up fewer than eight calls, so games go on until every failure has been
        // spent. The next game is then the first that the cloud can accept.
        while (_home.Settle().Cloud.Calls < calls)
            Score(10, best: 10);

        Score(20, best: 20);
        _home.Settle().Play("tablet");

        Score(1, best: 1);
        var profile = _home.Wait(Tournaments.GetTournamentPlayerProfile(Id, season.Id, DataSource.Remote, player));
        Assert.Equal(player, profile!.Value.TournamentPlayer.Player.UserId);
    }

    [Fact]
    public void A_season_goes_on_without_the_cloud_and_catches_up()
    {
        using var _ = _home = Household.Playing(cloudTime: _clock);
        Score(10, best: 10);
        _home.Settle().Cloud.IsOffline = true;
        Score(20, best: 20);
        _home.Cloud.IsOffline = false;

        // The 10 points from before and the 20 scored offline must arrive as 30 in a single row.
        Assert.Equal(new PropertyValue(30), Assert.Single(_home.Settle().Restart().Wait(GetLeaderboard(DataSource.Remote))).Score.PropertyValue);
    }

    /// <summary>
    /// The first and last second of March belong to one season, and the very next second opens
    /// April's. The season's id carries its first day.
    /// </summary>
    [Theory]
    [InlineData("2026-03-01T00:00:00Z", "monthly_classic_20260301")]
    [InlineData("2026-03-31T23:59:59Z", "monthly_classic_20260301")]
    [InlineData("2026-04-01T00:00:00Z", "monthly_classic_20260401")]
    public void Seasons_follow_each_other_without_a_gap(string time, string season)
    {
        _clock.Now = DateTimeOffset.Parse(time, CultureInfo.InvariantCulture);
        using var _ = _home = Household.Playing(cloudTime: _clock);
        var last = _home.Wait(Tournaments.GetTournament(Id, DataSource.Remote)).LastSeason!.Value;
        Assert.Equal((season, TournamentSeasonState.Running), (last.Id, last.State));
    }

    [Fact]
    public void Unknown_tournaments_and_languages_are_refused_by_name()
    {
        using var _ = _home = Household.Playing(cloudTime: _clock);
        // The language is matched without regard to case, an empty one falls back to English, and
        // an unknown one is refused.
        Assert.Equal("Monatsturnier", Tournaments.GetTournamentInfo(Id, "DE").Name);
        Assert.Equal("Monthly Tournament", Tournaments.GetTournamentInfo(Id, "").Name);
        Assert.Contains("'none'", Assert.Throws<ArgumentException>(() => Tournaments.GetTournamentInfo("none", "en")).Message);
        Assert.Throws<InvalidOperationException>(() => Tournaments.GetTournamentInfo(Id, "xx"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_second_device_joins_the_season_of_the_first_whatever_fails(bool isAnswerLost)
    {
        using var _ = _home = Household.Playing(cloudTime: _clock);
        _home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        Score(500, best: 500);
        var (isReached, total) = (true, 500);
        // Round 0 takes the whole cloud away, and round n lets the nth call fail, each time on a
        // new tablet that has to join afresh. If joining and scoring took six calls, round 7 would
        // not reach its failure and would be the last.
        for (var call = 0; isReached; call++)
        {
            _home.Play($"tablet-{call}");
            _home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret"));
            // Taken after signing in, so that only the calls of the game itself are counted. In
            // round 0 this is the present count, which is always reached, so the loop goes on.
            var failingCall = _home.Cloud.Calls + call;
            if (call == 0)
                _home.Cloud.IsOffline = true;
            else
                _home.Cloud.FailAtCall(call, CloudErrorCode.Internal, isAnswerLost);

            // Who never heard of a season is told so, and keeps the points for the next time.
            total += Record.Exception(() => Score(10, best: 10)) is null ? 10 : 0;
            isReached = _home.Settle().Cloud.Calls >= failingCall;
            // Both devices play once more after the failure. The total only fits if the tablet's
            // points were kept, none were counted twice and both devices share one row.
            _home.Play("phone");
            Score(1, best: 1);
            total++;
            _home.Play($"tablet-{call}");
            Score(1, best: 1);
            total++;
            Assert.Equal(total, Assert.Single(Leaderboard(DataSource.Remote)).Score.PropertyValue.Value);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_season_is_paid_once_whichever_device_fails_wherever(bool isAnswerLost)
    {
        using var _ = _home = Household.Playing(cloudTime: _clock);
        _home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        _home.Play("tablet");
        _home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret"));
        // The balance starts at 5 and must grow by exactly 20 with each round's season.
        var (isReached, lightbulbs) = (true, 5);
        for (var call = 1; isReached; call++)
        {
            Score(500, best: 500);
            // Each round ends a season of its own, so a payment missed or doubled in one round
            // shows up in that round's balance.
            _clock.Now = _clock.Now.AddMonths(1);
            var failingCall = _home.Cloud.Calls + call;
            _home.Cloud.FailAtCall(call, CloudErrorCode.Internal, isAnswerLost);
            Process();
            // Fewer calls than this means that processing ended before the failure could strike,
            // so every call has had its turn.
            isReached = _home.Cloud.Calls >= failingCall;

            // The phone processes the season that the tablet may have left half paid. Whatever was
            // done before, the balance must now hold the full payment, and the tablet's second
            // attempt must not add to it.
            _home.Play("phone");
            Process();
            lightbulbs += 20;
            Assert.Equal(lightbulbs, _home.Lightbulbs(DataSource.Remote));
            _home.Play("tablet");
            Process();
            Assert.Equal(lightbulbs, _home.Lightbulbs(DataSource.Remote));
        }
    }

    /// <summary>
    /// xUnit calls this after a failed test too, so the moved clock does not reach other classes.
    /// </summary>
    public void Dispose() => WallClock.Source = TimeProvider.System;

    private void Score(int points, int best) => _home.Wait(Tournaments.SaveTournamentGameStatistics(
        Id, "classic", [new("total_score", new PropertyValue(points)), new("max_score", new PropertyValue(best))]));

    private void Process()
    {
        Tournaments.ProcessTournamentPlayerResults();
        // Settling lets the results reach the database and the cloud before a test reads them.
        _home.Settle();
    }

    private IReadOnlyList<TournamentPlayerReward> Rewards(TournamentPlayerResultState state) =>
        _home.Wait(Tournaments.GetTournamentPlayerRewards(state, DataSource.Remote));

    private IReadOnlyList<TournamentLeaderboardPlayer> Leaderboard(DataSource source) => _home.Wait(GetLeaderboard(source));

    /// <summary>
    /// The season is fixed to March 2026, so this only suits tests that score while the clock is in
    /// that month.
    /// </summary>
    private Task<IReadOnlyList<TournamentLeaderboardPlayer>> GetLeaderboard(DataSource source) =>
        Tournaments.GetTournamentLeaderboard(new(Id, $"{Id}_20260301", "classic", "total_score", null), source);

    /// <summary>
    /// Only the current time is replaced; the local time zone is still the machine's.
    /// </summary>
    private sealed class Hours : TimeProvider
    {
        public DateTimeOffset Now { get; set; }

        public override DateTimeOffset GetUtcNow() => Now;
    }
}

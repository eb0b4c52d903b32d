/*
 * Plays a random but seeded life across three devices and checks that nothing is lost or doubled.
 * Live draws one act after another; an act calls the game's services and, for the signed-in
 * account, also updates the plain count in _played and _finishedDays. Check then lets all devices
 * catch up and compares that count with what ReadRecord fetches from the cloud. Clock and write
 * timeout are static and replaced for the lifetime of the object, so Dispose must run before other
 * tests rely on them.
 */
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Features.DailyChallenges;
using Kestrova.Nimbal.Features.Tournaments;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Tests.Faults;

/// <summary>
/// A player with several devices, a bad line, a clock that is wrong now and then, and no patience: games end while they
/// still talk to the cloud. Beside it goes a plain count of what was played, which all devices must agree with in the end.
/// </summary>
internal sealed class RandomLife : IDisposable
{
    private const string Tournament = "monthly_classic";
    private const string Cup = "d7_cup_2_highpoly";
    /// <summary>
    /// Lightbulbs paid for each ended season the player took part in. _played leaves them out, so
    /// ReadRecord subtracts them.
    /// </summary>
    private const int SeasonPrize = 20;
    private const int StartLightbulbs = 5;
    private static readonly string[] s_devices = ["phone", "tablet", "laptop"];
    /// <summary>
    /// This February has 29 days, which is why days are drawn from 1 to 29.
    /// </summary>
    private static readonly DateTime s_month = new(2024, 2, 1);
    private static readonly EnterIdentity s_ada = new("ada@example.org", "secret");

    /// <summary>
    /// Read by the field initializer, before the constructor body shortens the timeout.
    /// </summary>
    private readonly TimeSpan _usualTimeout = FirebaseContext.WriteTimeout;
    private readonly Random _random;
    private readonly CloudClock _cloudClock = new();
    private readonly WrongClock _clock = new();
    private readonly Household _home;
    /// <summary>
    /// A set, because a day finished again, on whatever device, still counts once.
    /// </summary>
    private readonly HashSet<int> _finishedDays = [];
    /// <summary>
    /// The account that everything is counted for; IsSignedIn compares the current user with it.
    /// </summary>
    private readonly string _userId;
    private string _device = "phone";
    /// <summary>
    /// Cups and Days stay at their first values here, and Check fills them in from _finishedDays.
    /// </summary>
    private Record _played = new(Games: 0, Score: 0, Best: 0, Lightbulbs: StartLightbulbs, SeasonScore: 0, Cups: 0, Days: "");

    /// <summary>
    /// The clock and the timeout are replaced before the household starts its first game. _userId
    /// has to be set before EditBalance, which does nothing for anyone else. The count then stands
    /// at 1005 lightbulbs, and Settle brings the account to the cloud before other devices join.
    /// </summary>
    public RandomLife(int seed)
    {
        _random = new(seed);
        WallClock.Source = _clock;
        FirebaseContext.WriteTimeout = TimeSpan.FromMilliseconds(300);
        _home = new(cloudTime: _cloudClock);
        _home.Play(_device);
        _home.SignInWithGoogle(new RegisterIdentity("Ada", s_ada.Email, s_ada.Password));
        _userId = _home.UserId;
        EditBalance(+1000);
        _home.Settle();
    }

    /// <summary>What the player did, to read when something was lost.</summary>
    public List<string> Diary { get; } = [];

    /// <summary>Guests play too, but only the account is counted.</summary>
    private bool IsSignedIn => _home.UserId == _userId;

    private ITournamentsService Tournaments => _home.Game.GetTournamentsService();

    private IDailyChallengesService Challenges => _home.Game.GetDailyChallengesService();

    public void Live(int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            Act();
            // Two draws multiplied give 0 to 38 frames, and 0 in more than a third of the steps,
            // so the next act often starts while the last one is still talking to the cloud.
            _home.Pass(frames: _random.Next(3) * _random.Next(20));
        }
    }

    /// <summary>The line is fine again, and the player looks at each device, twice.</summary>
    public void Check()
    {
        // In the first round each device delivers what it still holds. The second lets the earlier
        // devices see what the later ones delivered.
        foreach (var device in s_devices.Concat(s_devices))
        {
            Use(device, isOffline: false);
            // TakeCup decides by the local summary, so the days of the other devices have to be
            // fetched first.
            _home.Wait(Challenges.GetDailyChallengesResults(s_month, DataSource.Remote));
            TakeCup();
            Tournaments.ProcessTournamentPlayerResults();
            _home.Settle();
        }

        // The cup is expected once, and only if all 29 days are finished. The days are sorted, as
        // they are in ReadRecord, so that the texts can be compared.
        var expected = _played with { Cups = _finishedDays.Count == s_month.GetDaysInMonth() ? 1 : 0, Days = string.Join(' ', _finishedDays.Order()) };
        foreach (var device in s_devices)
        {
            Use(device, isOffline: false);
            // The device is part of the comparison only so that a failure names it.
            Assert.Equal((device, expected), (device, ReadRecord()));
        }
    }

    public void Dispose()
    {
        // The household closes first, while its clock and timeout still apply.
        _home.Dispose();
        FirebaseContext.WriteTimeout = _usualTimeout;
        WallClock.Source = TimeProvider.System;
    }

    private Record ReadRecord()
    {
        // The result is dropped: the fetch is there for the Statistic calls below, which name no
        // source.
        _home.Wait(_home.Game.GetUsersService().GetMyUserProfile(DataSource.Remote));
        var items = _home.Wait(_home.Game.GetInventoryService().GetPlayerInventoryItems(DataSource.Remote));
        var days = _home.Wait(Challenges.GetDailyChallengesResults(s_month, DataSource.Remote)).Where(day => day.IsCompleted);
        var seasons = ReadSeasons();
        // The order follows Record. The total score is read from "summary" and the others from
        // "classic", so the summary is checked too. With 1045 lightbulbs and two ended seasons,
        // 1045 - 2 * 20 = 1005 are compared.
        return new(
            (int)_home.Statistic("classic", "total_games"),
            (int)_home.Statistic("summary", "total_score"),
            (int)_home.Statistic("classic", "max_score"),
            _home.Lightbulbs(DataSource.Remote) - (SeasonPrize * seasons.Count(season => season.HasEnded)),
            seasons.Sum(season => season.Score),
            items.Where(item => item.CatalogItem.Id == Cup).Sum(item => item.Amount),
            string.Join(' ', days.Select(day => UnixTime.GetDateTime(day.DayTimestamp).Day).Order()));
    }

    private List<(int Score, bool HasEnded)> ReadSeasons()
    {
        var seasons = new List<(int Score, bool HasEnded)>();
        // Goes through the months from the start of the cloud's clock to its present time, one
        // season each; March 2026 has the id "monthly_classic_20260301".
        for (var month = CloudClock.Start; month <= _cloudClock.Now; month = month.AddMonths(1))
        {
            var rows = _home.Wait(Tournaments.GetTournamentLeaderboard(
                new(Tournament, $"{Tournament}_{month:yyyyMM}01", "classic", "total_score", null), DataSource.Remote));
            // A month without a result has no rows and is left out. Otherwise Single insists on
            // one row, since a second would mean a doubled player or a counted guest. A season has
            // ended once the next month has begun.
            if (rows.Count > 0)
                seasons.Add(((int)Assert.Single(rows).Score.PropertyValue.Value, month.AddMonths(1) <= _cloudClock.Now));
        }

        return seasons;
    }

    private void Act()
    {
        // The cases share the numbers 0 to 22, so the width of a range is its weight: 0 to 3 play
        // a game, 21 and 22 change the device. A new case needs a larger limit and changes what a
        // given seed plays.
        switch (_random.Next(23))
        {
            case < 4:
                PlayGame(_random.Next(1, 1000));
                break;
            case < 6:
                EditBalance(_random.Next(-9, 10));
                break;
            case < 8:
                // Half of the draws finish the day with 100; the others stay between 1 and 98 and
                // do not count.
                PlayDay(_random.Next(1, 30), _random.Next(2) == 0 ? 100 : _random.Next(1, 99));
                break;
            case 8:
                Note("look at the cloud");
                Try(() => _home.Lightbulbs(DataSource.Remote));
                Try(() => _home.Wait(_home.Game.GetUsersService().GetMyUserProfile(DataSource.Remote)));
                break;
            case 9:
                Note(_home.Cloud.IsOffline ? "online" : "offline");
                _home.Cloud.IsOffline = !_home.Cloud.IsOffline;
                break;
            case < 13:
                // Hits one of the next 11 calls, so the failure may strike in the middle of a
                // later act.
                var (call, isAnswerLost) = (_random.Next(1, 12), _random.Next(2) == 0);
                Note($"call {call} fails, answer lost: {isAnswerLost}");
                _home.Cloud.FailAtCall(call, CloudErrorCode.Internal, isAnswerLost);
                break;
            case 13:
                // Up to about four days off in either direction, enough to put the device on
                // another date.
                _clock.Error = TimeSpan.FromHours(_random.Next(-100, 100));
                Note($"clock wrong by {_clock.Error}");
                break;
            case 14:
                // Finishes a run of days in steps of 1 or 2, for example 3, 5, 6, 8. Several such
                // runs can fill the month, which the cup needs.
                for (var day = _random.Next(1, 15); day < 30; day += _random.Next(1, 3))
                    PlayDay(day, 100);
                break;
            case 15:
                TakeCup();
                break;
            case < 18:
                Compete(_random.Next(1, 100));
                break;
            case 18:
                // Adds no month or one, so a season may end while devices still hold results for
                // it.
                _cloudClock.Now = _cloudClock.Now.AddMonths(_random.Next(2));
                Note($"{_cloudClock.Now:MMMM}, look at the last seasons");
                Tournaments.ProcessTournamentPlayerResults();
                break;
            case 19:
                Note("sign out, or in again");
                if (IsSignedIn)
                    Try(() => _home.Game.GetAuthorizationService().LogOut());
                // Runs after a log-out as well as without one. In half of the cases the player
                // then goes on without the Google account until a later SignIn.
                Try(() => _home.Wait(_home.Game.GetAuthorizationService().Authorize()));
                if (_random.Next(2) == 0)
                    SignIn();
                break;
            case 20:
                LookAtTheGameOnAFullDisk();
                break;
            default:
                // The present device can be drawn too, which makes this a plain restart.
                Change(s_devices[_random.Next(s_devices.Length)]);
                break;
        }
    }

    private void Change(string device)
    {
        var isKilled = _random.Next(2) == 0;
        if (isKilled)
            _home.Kill();
        // Written before Use changes _device, so the diary files the line under the device that is
        // left.
        Note($"{(isKilled ? "killed" : "closed")}, on to {device}");
        Use(device, isOffline: _random.Next(4) == 0);
    }

    /// <summary>Only the cloud remembers what is sent meanwhile.</summary>
    private void LookAtTheGameOnAFullDisk()
    {
        Note("the disk is full for a while");
        // A folder in place of the journal keeps SQLite from writing, as a full disk would.
        var journal = _home.DatabaseFile + "-wal";
        _home.Restart(() => Directory.CreateDirectory(journal));
        _home.Pass(_random.Next(20));
        // A kill leaves no chance to save what was held in memory, so the next start finds the old
        // database and must not send its changes again.
        _home.Kill();
        _home.Restart(() => Directory.Delete(journal));
    }

    private void Use(string device, bool isOffline)
    {
        _device = device;
        _home.Play(device, isOffline);
        SignIn();
    }

    private void SignIn()
    {
        // A failed attempt is only noted. The player goes on as whoever is signed in, and nothing
        // is counted until a later attempt succeeds.
        if (!IsSignedIn)
            Try(() => _home.SignInWithGoogle(s_ada));
    }

    private void PlayGame(int score)
    {
        Note($"game {score}");
        // The values are changes to what is stored: one more game, the score for the total, and
        // the same score as a candidate for the best. No Try surrounds this, so an exception ends
        // the test even offline.
        _home.Game.GetGamesService().SaveGameStatistics("classic", [new("total_games", new PropertyValue(1)), .. CreateScore(score)]);
        if (IsSignedIn)
            _played = _played with { Games = _played.Games + 1, Score = _played.Score + score, Best = Math.Max(_played.Best, score) };
    }

    private void EditBalance(int delta)
    {
        // Unlike PlayGame, this skips guests altogether.
        if (!IsSignedIn)
            return;
        Note($"lightbulbs {delta}");
        _home.Game.GetWalletsService().EditBalance("lightbulbs", delta);
        _played = _played with { Lightbulbs = _played.Lightbulbs + delta };
    }

    private void PlayDay(int day, int progress)
    {
        Note($"day {day}: {progress}");
        // Day 1 is s_month itself, hence the minus 1.
        Challenges.SaveDailyChallengeResult(new(s_month.AddDays(day - 1), progress, "classic", $"{progress}"));
        // A later, lower result does not take the day out of the set, so the game must keep a
        // finished day finished too.
        if (IsSignedIn && progress == 100)
            _finishedDays.Add(day);
    }

    /// <summary>
    /// Nothing is counted here, because Check derives the cup from the days. A reward taken on two
    /// devices would therefore show up as 2 against 1.
    /// </summary>
    private void TakeCup() => Try(() =>
    {
        if (!IsSignedIn || !_home.Wait(Challenges.GetDailyChallengesMonthlySummary(s_month, DataSource.Local)).IsRewardAvailable())
            return;
        Note("take the cup");
        Challenges.TakeDailyChallengesReward(s_month);
    });

    private void Compete(int score) => Try(() =>
    {
        if (!IsSignedIn)
            return;
        Note($"compete {score}");
        _home.Wait(Tournaments.SaveTournamentGameStatistics(Tournament, "classic", CreateScore(score)));
        // Reached only when the save has succeeded; a failure leaves through Try and adds nothing.
        _played = _played with { SeasonScore = _played.SeasonScore + score };
    });

    private static GamePropertyValue[] CreateScore(int score) =>
        [new("total_score", new PropertyValue(score)), new("max_score", new PropertyValue(score))];

    /// <summary>
    /// Failures are part of this life and go to the diary, but failed assertions pass through so
    /// that they still end the test.
    /// </summary>
    private void Try(Action act)
    {
        try
        {
            act();
        }
        catch (Exception exception) when (exception is not Xunit.Sdk.XunitException)
        {
            Note($"  failed: {exception.GetBaseException().Message}");
        }
    }

    /// <summary>
    /// Device and line are read at the moment of writing, so an act that changes them has to be
    /// noted before the change.
    /// </summary>
    private void Note(string what) => Diary.Add($"{_device}{(_home.Cloud.IsOffline ? " (offline)" : "")}: {what}");

    /// <summary>What the player has, apart from the seasons' prizes.</summary>
    private sealed record Record(int Games, int Score, int Best, long Lightbulbs, int SeasonScore, int Cups, string Days);

    /// <summary>
    /// Starts on 10 March 2026. Each reading moves it on by a second, so two readings never get the
    /// same time, and Act pushes it ahead by months.
    /// </summary>
    private sealed class CloudClock : TimeProvider
    {
        public static DateTimeOffset Start { get; } = new(2026, 3, 1, 0, 0, 0, TimeSpan.Zero);

        public DateTimeOffset Now { get; set; } = Start.AddDays(9);

        public override DateTimeOffset GetUtcNow() => Now = Now.AddSeconds(1);
    }

    private sealed class WrongClock : TimeProvider
    {
        public TimeSpan Error { get; set; }

        /// <summary>
        /// Does not follow the cloud's clock: it stands at the same start plus the error, even when
        /// the cloud is months ahead.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => CloudClock.Start.AddDays(9) + Error;
    }
}

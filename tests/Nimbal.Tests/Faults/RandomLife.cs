using Kestrova.Engine;
using Kestrova.Nimbal.Core.Entities;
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
    private const int SeasonPrize = 20;
    private static readonly string[] s_devices = ["phone", "tablet", "laptop"];
    private static readonly DateTime s_month = new(2024, 2, 1);

    private readonly Random _random;
    private readonly CloudClock _cloudClock = new();
    private readonly WrongClock _clock = new();
    private readonly Household _home;
    private readonly HashSet<string> _signedIn = [];
    private readonly HashSet<int> _finishedDays = [];
    private int _seasonScores;
    private string _device = "phone";
    private int _games;
    private int _score;
    private int _best;
    private long _lightbulbs = 5;

    public RandomLife(int seed)
    {
        _random = new(seed);
        WallClock.Source = _clock;
        _home = new(cloudTime: _cloudClock);
        _home.Play(_device);
        _home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        _signedIn.Add(_device);
        Ada = _home.UserId;
        EditBalance(+1000);
        _home.Settle();
    }

    public List<string> Diary { get; } = [];

    private string Ada { get; }

    private const string Cup = "d7_cup_2_highpoly";

    private string Season => $"{Tournament}_{_cloudClock.Now:yyyyMM}01";

    private bool IsAda => _home.UserId == Ada;

    private ITournamentsService Tournaments => _home.Game.GetTournamentsService();

    public void Live(int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            Act();
            _home.Pass(frames: _random.Next(3) * _random.Next(20));
        }
    }

    /// <summary>The weather is fine again, and the player looks at each device.</summary>
    public void Check()
    {
        foreach (var device in s_devices.Concat(s_devices))
        {
            Use(device, isOffline: false);
            _home.Wait(_home.Game.GetDailyChallengesService().GetDailyChallengesResults(s_month, DataSource.Remote));
            TakeCup();
            Tournaments.ProcessTournamentPlayerResults();
            _home.Settle();
        }

        Note("check");
        var seasons = s_devices.ToDictionary(device => device, device =>
        {
            Use(device, isOffline: false);
            return ReadSeasons();
        });
        _lightbulbs += SeasonPrize * seasons["phone"].Count(season => season.Key != Season);
        foreach (var device in s_devices)
        {
            Use(device, isOffline: false);
            Assert.Equal(seasons["phone"].OrderBy(season => season.Key), seasons[device].OrderBy(season => season.Key));
            Assert.Equal(_seasonScores, seasons[device].Values.Sum());
            var cups = _home.Wait(_home.Game.GetInventoryService().GetPlayerInventoryItems(DataSource.Remote)).Where(item => item.CatalogItem.Id == Cup).Sum(item => item.Amount);
            Assert.Equal(_finishedDays.Count == 29 ? 1 : 0, cups);
            Assert.Equal(((_games, _score, _best), _lightbulbs), (ReadStatistics(), _home.Lightbulbs(DataSource.Remote)));
            var days = _home.Wait(_home.Game.GetDailyChallengesService().GetDailyChallengesResults(s_month, DataSource.Remote));
            Assert.Equal(_finishedDays.Order(), days.Where(day => day.Progress == 100).Select(day => UnixDay(day.DayTimestamp)).Order());
        }
    }

    public void Dispose()
    {
        _home.Dispose();
        WallClock.Source = TimeProvider.System;
    }

    private static int UnixDay(long timestamp) => DateTime.UnixEpoch.AddSeconds(timestamp).Day;

    private Dictionary<string, int> ReadSeasons()
    {
        var scores = new Dictionary<string, int>();
        for (var month = new DateTime(2026, 3, 1); month <= _cloudClock.Now; month = month.AddMonths(1))
        {
            var season = $"{Tournament}_{month:yyyyMMdd}";
            var rows = _home.Wait(Tournaments.GetTournamentLeaderboard(new(Tournament, season, "classic", "total_score", null), DataSource.Remote));
            if (rows.Count > 0)
                scores[season] = (int)Assert.Single(rows).Score.PropertyValue.Value;
        }

        return scores;
    }

    private (int Games, int Score, int Best) ReadStatistics()
    {
        _home.Wait(_home.Game.GetUsersService().GetMyUserProfile(DataSource.Remote));
        return ((int)_home.Statistic("classic", "total_games"), (int)_home.Statistic("summary", "total_score"), (int)_home.Statistic("classic", "max_score"));
    }

    private void Act()
    {
        switch (_random.Next(22))
        {
            case < 4:
                PlayGame(_random.Next(1, 1000));
                break;
            case < 6:
                EditBalance(_random.Next(-9, 10));
                break;
            case < 8:
                PlayDay(_random.Next(1, 30), _random.Next(2) == 0 ? 100 : _random.Next(1, 99));
                break;
            case 8:
                Note("look at the cloud");
                Try(() => _home.Lightbulbs(DataSource.Remote));
                Try(() => ReadStatistics());
                break;
            case 9:
                Note(_home.Cloud.IsOffline ? "online" : "offline");
                _home.Cloud.IsOffline = !_home.Cloud.IsOffline;
                break;
            case < 13:
                var (call, isAnswerLost) = (_random.Next(1, 12), _random.Next(2) == 0);
                Note($"call {call} fails, answer lost: {isAnswerLost}");
                _home.Cloud.FailAtCall(call, CloudErrorCode.Internal, isAnswerLost);
                break;
            case 13:
                _clock.Error = TimeSpan.FromHours(_random.Next(-100, 100));
                Note($"clock wrong by {_clock.Error}");
                break;
            case 14:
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
                _cloudClock.Now = _cloudClock.Now.AddMonths(_random.Next(2));
                Note($"season {Season}, look at its results");
                Tournaments.ProcessTournamentPlayerResults();
                break;
            case 19:
                Note("sign out, or in again");
                if (IsAda)
                    Try(() => _home.Game.GetAuthorizationService().LogOut());
                Try(() => _home.Wait(_home.Game.GetAuthorizationService().Authorize()));
                if (_random.Next(2) == 0)
                    SignIn();
                break;
            default:
                Change(s_devices[_random.Next(s_devices.Length)]);
                break;
        }
    }

    private void Change(string device)
    {
        var isKilled = _random.Next(2) == 0;
        if (isKilled)
            _home.Kill();
        Note($"{(isKilled ? "killed" : "closed")}, on to {device}");
        Use(device, isOffline: _random.Next(4) == 0);
    }

    private void Use(string device, bool isOffline)
    {
        _device = device;
        _home.Play(device, isOffline);
        SignIn();
    }

    private void SignIn()
    {
        if (!IsAda)
            Try(() => _home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret")));
    }

    private void PlayGame(int score)
    {
        Note($"game {score}");
        _home.Game.GetGamesService().SaveGameStatistics(
            "classic", [new("total_games", new PropertyValue(1)), new("total_score", new PropertyValue(score)), new("max_score", new PropertyValue(score))]);
        if (!IsAda)
            return;
        _games++;
        _score += score;
        _best = Math.Max(_best, score);
    }

    private void EditBalance(int delta)
    {
        if (!IsAda)
            return;
        Note($"lightbulbs {delta}");
        _home.Game.GetWalletsService().EditBalance("lightbulbs", delta);
        _lightbulbs += delta;
    }

    private void PlayDay(int day, int progress)
    {
        Note($"day {day}: {progress}");
        _home.Game.GetDailyChallengesService().SaveDailyChallengeResult(new(s_month.AddDays(day - 1), progress, "classic", $"{progress}"));
        if (IsAda && progress == 100)
            _finishedDays.Add(day);
    }

    private void TakeCup() => Try(() =>
    {
        var challenges = _home.Game.GetDailyChallengesService();
        if (!IsAda || !_home.Wait(challenges.GetDailyChallengesMonthlySummary(s_month, DataSource.Local)).IsRewardAvailable())
            return;
        Note("take the cup");
        challenges.TakeDailyChallengesReward(s_month);
    });

    private void Compete(int score) => Try(() =>
    {
        if (!IsAda)
            return;
        Note($"compete {score}");
        _home.Wait(Tournaments.SaveTournamentGameStatistics(Tournament, "classic", [new("total_score", new PropertyValue(score)), new("max_score", new PropertyValue(score))]));
        _seasonScores += score;
    });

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

    private void Note(string what) => Diary.Add($"{_device}{(_home.Cloud.IsOffline ? " (offline)" : "")}: {what}");

    private sealed class CloudClock : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2026, 3, 10, 12, 0, 0, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => Now = Now.AddSeconds(1);
    }

    private sealed class WrongClock : TimeProvider
    {
        public TimeSpan Error { get; set; }

        public override DateTimeOffset GetUtcNow() => new DateTimeOffset(2026, 3, 10, 12, 0, 0, TimeSpan.Zero) + Error;
    }
}

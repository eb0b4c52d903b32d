/*
 * Checks which analytics events leave the manager, under which names and how often. The test class
 * is itself one of the receiving services and keeps names with arguments in _events, while Copies
 * stands in the manager's other slot and keeps names only. Manager builds a new manager on each
 * call, but all of them write to the same two lists and share _prefs, so events sent through
 * different managers end up in one sequence.
 */
using Kestrova.Common.Data.Firebase;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Managers;
using Kestrova.Core.Analytics;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Domain;

public sealed class ReportTests : IDisposable, IEventsRepository
{
    private readonly HeadlessHost _host = new();
    private readonly BrindlePlayerPrefsRepository _prefs = new();
    private readonly List<string> _copies = [];
    private readonly List<(string Name, Dictionary<string, object> Args)> _events = [];

    public void Dispose() => _host.Dispose();

    void IEventsRepository.LogEvent(string eventName, Dictionary<string, object>? args) => _events.Add((eventName, args!));

    [Fact]
    public void Every_service_hears_of_an_event_and_one_gets_a_copy_in_the_first_session()
    {
        Manager().LogRegularEvent("Game_Start");

        Assert.Equal(["Game_Start", "fs_game_start"], _copies);
        // Single shows that the prefixed copy goes to the other service only.
        Assert.Equal(1, _events.Single().Args["session"]);
    }

    [Fact]
    public void Won_and_lost_games_are_counted_and_the_fifteenth_of_the_first_week_is_told_once()
    {
        var gameEnd = new GameEndHandlerFunction("game_end", _prefs, Manager(), new DayTracker());

        // Even games are won, so 16 games give 8 wins and 8 losses, and the first event belongs to
        // a lost game. The sixteenth is there to show that the milestone is not told again.
        for (var game = 1; game <= 16; game++)
            gameEnd.Execute(BrindleGameId.Draw, multiplayer: false, won: game % 2 == 0);

        Assert.Equal((16, 8, 8), (_prefs.GamesPlayed, _prefs.GamesWon, _prefs.GamesLost));
        // Counts the game_end events sent ahead of the milestone: 15 means that it follows the
        // fifteenth game's own event.
        Assert.Equal(15, _events.TakeWhile(static sent => sent.Name != "15EndGame_BeforeD8").Count(static sent => sent.Name == "game_end"));
        Assert.Single(_events, static sent => sent.Name == "15EndGame_BeforeD8");
        Assert.Equal(("False", false), (_events[0].Args["win"], _events[0].Args["multiplayer"]));
    }

    [Fact]
    public void The_days_on_which_a_player_returns_are_told_once()
    {
        FirebaseService.Create(requestsTimeout: 1000);
        var days = new DayTracker();
        // With visits two days ago and yesterday, today's session is the third day in a row.
        days.Track(WallClock.Now.AddDays(-2));
        days.Track(WallClock.Now.AddDays(-1));

        StartSession(days);
        Assert.Equal(["n_day_1", "n_day_2", "r_day_1", "s_day_1", "s_day_2", "app_open", "first_open"], _events.Select(static sent => sent.Name));

        _events.Clear();
        // The same tracker and preferences go into a second session, where only the opening itself
        // is left to tell.
        StartSession(days);
        Assert.Equal(["app_open"], _events.Select(static sent => sent.Name));
    }

    [Fact]
    public void A_screen_is_also_reported_under_its_older_names()
    {
        new LeaderboardFragmentOpenHandlerFunction("leaderboard_fragment_open", Manager()).Execute();

        // The order counts too: the older names go out before the current one.
        Assert.Equal(["tournaments_open", "leaderboard_open", "leaderboard_fragment_open"], _events.Select(static sent => sent.Name));
    }

    /// <summary>
    /// Only _prefs and the given tracker are handed from one session to the next; the other
    /// collaborators are built anew.
    /// </summary>
    private void StartSession(DayTracker days) => new StartApplicationSessionFunction(
        _prefs, new BrindleSessionDataRepository(), new DailyDataRespository(), new FirebaseRepository(), Manager(), days).Execute();

    private AnalyticsManager Manager() => new(new Copies(_copies), [this], _prefs, new BrindleSessionDataRepository());

    private sealed class Copies(List<string> names) : IEventsRepository
    {
        public void LogEvent(string eventName, Dictionary<string, object>? args) => names.Add(eventName);
    }
}

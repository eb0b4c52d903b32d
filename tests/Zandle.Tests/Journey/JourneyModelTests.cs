/*
 * Tests the journey's life by calendar day, from hidden over announced, available and running to
 * completed. A JourneyPlayer turns the clock, saves level results and has the model look again;
 * the tests then read the state, the level and the rewards that came in. Start opens the journey
 * on day 5, which makes day 15 its end, and the tests that play levels call it first.
 */
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Tests.Journey;

public sealed class JourneyModelTests : IDisposable
{
    private readonly JourneyPlayer _player = new();

    private JourneyState State => _player.Journey.JourneyState.Get();

    /// <summary>
    /// Reads the model anew at each use, because a played game or a new day can replace the save.
    /// It throws while the model holds no journey.
    /// </summary>
    private JourneyGameSave Level => _player.Journey.JourneyInfo.Get()!.GameSave!;

    public void Dispose() => _player.Dispose();

    [Fact]
    public void The_journey_is_announced_opens_and_starts_when_the_player_wants()
    {
        Assert.Equal(JourneyState.None, State);
        // The boundary is sharp: day 3 is 4 March 12:00 UTC, and day 2.99 is 11:45:36 on that same
        // date.
        Assert.Equal(JourneyState.None, _player.OnDay(2.99).Journey.JourneyState.Get());
        Assert.Equal(JourneyState.Announced, _player.OnDay(3).Journey.JourneyState.Get());
        // An announced journey ignores the start; it has to be available first, which happens on
        // day 5.
        _player.Journey.StartEvent();
        Assert.Equal(JourneyState.Announced, State);
        Assert.Equal(JourneyState.Available, _player.OnDay(5).Journey.JourneyState.Get());

        var help = 0;
        // Subscribed before the start, since starting is what asks for the tutorial. Pages are
        // added up, so a repeated request would break the count of 3 too.
        _player.Journey.OnRequestShowTutorial.Subscribe(pages => help += pages.Count);
        _player.OnDay(30).Journey.StartEvent();

        Assert.Equal(JourneyState.Running, State);
        Assert.Equal(3, help);
        // The ten days run from the player's own start on day 30, not from the opening on day 5.
        Assert.Equal(JourneyPlayer.Arrival.AddDays(40), _player.Journey.JourneyInfo.Get()!.EndDate);
        Assert.Equal((1, 5), (Level.LevelNumber, Level.CurrentTarget.GetJourneyCrystalsCount()));
    }

    [Fact]
    public void A_level_is_played_again_until_its_target_is_reached()
    {
        Start();

        // A finished game at 99 falls short of 100, so level 1 begins again at 0. The unfinished
        // game after it keeps its 40.
        _player.Play(99);
        Assert.Equal((1, 0, false), (Level.LevelNumber, Level.LevelProgress, Level.GameOver));
        _player.Play(40, toTheEnd: false);
        Assert.Equal((1, 40), (Level.LevelNumber, Level.LevelProgress));
        _player.Play(100);
        Assert.Equal((2, 0, 100), (Level.LevelNumber, Level.LevelProgress, Level.StartTarget.TargetScore));
    }

    [Fact]
    public void Passing_the_last_level_earns_the_trophy_once()
    {
        Start();
        _player.ReachLevel(15);
        Assert.True(Level.IsLastLevel);
        _player.Play(100);

        Assert.Equal(JourneyState.Completed, State);
        Assert.Equal("Journey/medal", Assert.Single(_player.Results).ImagePath);
        Assert.Contains("15", _player.Results[0].Description);
        Assert.True(_player.Journey.TakeReward());
        // The second call finds the reward already taken, so the back end still holds one trophy.
        Assert.False(_player.Journey.TakeReward());
        Assert.Single(_player.BackEnd.Trophies);

        _player.Journey.LoadRewards();
        Assert.Equal("journey-reward in de", _player.Journey.JourneyReward.Get()!.Title);
        Assert.NotNull(_player.Journey.JourneyInfo.Get());
        // Completion alone leaves the journey's info readable; once its end on day 15 has passed
        // the info is gone, while the state stays Completed.
        Assert.Null(_player.OnDay(16).Journey.JourneyInfo.Get());
        Assert.Equal(JourneyState.Completed, State);
    }

    [Fact]
    public void The_menu_may_ask_for_the_journey_on_every_visit()
    {
        Start();
        _player.ReachLevel(15).Play(100);
        // JourneyPlayer has already initialized the model once, so these are repeats. If they
        // subscribed again, one classic save would bring several results.
        _player.Journey.Initialize();
        _player.Journey.Initialize();
        _player.Results.Clear();

        _player.PlayClassic();
        Assert.Single(_player.Results);
        _player.Journey.Dispose();
        _player.PlayClassic();
        Assert.Single(_player.Results);
    }

    /// <summary>
    /// Level 7 under way means 6 passed and no trophy. A lost game on level 15 means 14 passed, and
    /// here the trophy is earned all the same.
    /// </summary>
    [Theory]
    [InlineData(7, 40, false, "6", false)]
    [InlineData(15, 40, true, "14", true)]
    public void A_journey_that_closes_tells_how_far_the_player_came(int level, int progress, bool isOver, string passed, bool trophy)
    {
        Start();
        _player.ReachLevel(level).Play(progress, isOver);
        // The level as it was last stored counts, not the next try.
        _player.OnDay(15);

        Assert.Equal(JourneyState.Completed, State);
        Assert.Contains(passed, Assert.Single(_player.Results).Description);
        Assert.Equal(trophy, _player.Journey.TakeReward());
        Assert.Equal(trophy ? 1 : 0, _player.BackEnd.Trophies.Count);
    }

    [Fact]
    public void A_journey_without_a_single_game_closes_silently()
    {
        Start();
        _player.OnDay(15);

        Assert.Equal(JourneyState.Completed, State);
        Assert.True(_player.Journeys.GetJourneyEvent()!.Completed);
        Assert.Empty(_player.Results);
        Assert.Empty(_player.BackEnd.Trophies);
    }

    [Fact]
    public void A_later_sign_in_moves_the_start()
    {
        // The stored journey already has its start, so it must go before the sign-in time can
        // count. Signing in on day 10 moves the announcement to day 13 and the opening to day 15.
        _player.BackEnd.Saves.Clear();
        _player.Prefs.PlayerSignInTime = new DateTimeOffset(JourneyPlayer.Arrival.AddDays(10)).ToUnixTimeSeconds();

        Assert.Equal(JourneyState.None, _player.OnDay(12).Journey.JourneyState.Get());
        Assert.Equal(JourneyState.Available, _player.OnDay(15).Journey.JourneyState.Get());
    }

    private void Start() => _player.OnDay(5).Journey.StartEvent();
}

/*
 * Plays the headless game through its home page and checks what the player can read, tap and come
 * back to. Tests that span several visits pass one temporary folder to one game after another and
 * move the shared clock between or during them. Remote settings are written into that folder
 * before the game that shall read them starts. Simulated time passes through the host's Run, Step
 * and Until, while answers of the cloud also need real time, for which Wait sleeps between frames.
 */
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Extentions;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Zandle.Data.HolidayEvents;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Domain;

namespace Kestrova.Zandle.Tests.Presentation.Home;

/// <summary>
/// xUnit creates an instance for each test case, so every case has its own folder and clock, and
/// nothing stored by one reaches another.
/// </summary>
public sealed class HomePageTests : IDisposable
{
    /// <summary>
    /// Handed to a game, it keeps the player's data after that game is disposed of, so a second
    /// game over it is a later visit.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-home-").FullName;
    /// <summary>
    /// Starts one minute before midnight on 1 March, so a step to 00:00 changes the day. Tests move
    /// it while a game runs or between two visits.
    /// </summary>
    private readonly PlayerClock _clock = new("2026-03-01 23:59");

    public void Dispose()
    {
        // The games are using locals of the tests and so are disposed of before xUnit calls this.
        // The folder must go last, after whatever still writes to it.
        _clock.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>
    /// The three buttons are compared as one tuple: without a saved game there is Start alone, and
    /// with one there are Continue and New instead.
    /// </summary>
    [Fact]
    public void A_game_is_begun_left_and_gone_on_with()
    {
        using var home = new HomeOnScreen();
        Assert.Equal((true, false, false), (home.Shows(StringId.StartGameButton), home.Shows(StringId.ContinueGameButton), home.Shows(StringId.NewGameButton)));

        home.Tap(StringId.StartGameButton);
        // No save among the arguments means that the game screen begins afresh and does not
        // resume.
        Assert.Null(home.UntilPlaying().GameSave);
        home.Game.Host.Run(3);
        home.Game.Scene<GameScene>().Presenter.OnBtnCloseClick();
        home.Game.UntilHome();
        Assert.Equal((false, true, true), (home.Shows(StringId.StartGameButton), home.Shows(StringId.ContinueGameButton), home.Shows(StringId.NewGameButton)));

        // Read before the tap, so that the comparison is with what was stored on leaving and not
        // with anything the resumed game writes later.
        var left = home.Games.GetGameSave()!;
        home.Tap(StringId.ContinueGameButton);
        Assert.True(left.IsSameMomentAs(home.UntilPlaying().GameSave!));
        Assert.Empty(home.Game.Faults);
    }

    /// <summary>
    /// Runs with and without an interstitial before the new game, as the old save has to outlive
    /// both the question and the ad.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_game_takes_the_place_of_the_old_one_only_when_the_player_means_it(bool hasAd)
    {
        Configure("interstitial_game_start", hasAd);
        // The score of 42 marks the old game, so a glance at the stored score tells whether it is
        // still there.
        using var home = new HomeOnScreen(folder: _folder).Keep(TestGame.Save(Boards.Cells("1 2 3 4 5 6 7 8 9"), score: 42));

        // Cancelling comes first and must leave the save untouched. The extra second gives a wrong
        // deletion time to show.
        home.Tap(StringId.NewGameButton).Game.UntilOpen(MessageBoxDialogScene.Endpoint);
        home.Tap(StringId.CancelButton).Game.UntilOpen(MainMenuScene.Endpoint).Host.Run(1);
        Assert.Equal(42, home.Games.GetGameSave()!.GameScore);

        home.Tap(StringId.NewGameButton).Game.UntilOpen(MessageBoxDialogScene.Endpoint);
        home.Tap(StringId.StartNewGameButton);
        if (hasAd)
        {
            // The old save is still expected after four seconds of the ad. Escape then closes the
            // ad, and only after that may the new game open.
            home.Game.Host.Until(() => home.Game.Ads.Screen is not null).Run(4);
            Assert.Equal(42, home.Games.GetGameSave()!.GameScore);
            home.Game.Host.Press(Key.Escape);
        }

        Assert.Null(home.UntilPlaying().GameSave);
        // A missing save also ends this wait, since null differs from 42. The old game may thus be
        // either removed or overwritten.
        home.Game.Host.Until(() => home.Games.GetGameSave()?.GameScore != 42);
        Assert.Empty(home.Game.Faults);
    }

    /// <summary>
    /// The ad placement for the start of the app stays active all through the test, so its absence
    /// after the return shows that coming back does not count as a start.
    /// </summary>
    [Fact]
    public void Whoever_goes_back_home_is_not_received_as_at_the_start()
    {
        Configure("interstitial_app_start", isActive: true);
        using var game = new RunningGame(folder: _folder);
        // The ad at the start has to be seen and closed first. Without it the later check for no
        // ad would prove nothing.
        game.UntilOpen(InterstitialAdScene.Endpoint).Host.Run(4).Press(Key.Escape);

        game.Play();
        ZandleNavigator.Instance.GoBack();
        game.UntilHome().Host.Run(1);

        Assert.Null(game.Ads.Screen);
        Assert.False(MainMenuScene.OpenSceneArgs.Read(game.Scene<MainMenuScene>().Args)!.AppStart);
    }

    [Fact]
    public void The_first_tournament_arrives_without_moving_the_daily_challenge()
    {
        // The delayed cloud keeps the tournament card away for the first moments, which leaves
        // time to measure where the daily card stands without it.
        using var game = new RunningGame(prepare: static game => game.Cloud.Delay = TimeSpan.FromMilliseconds(300));
        game.UntilHome().Host.Run(0.1f);
        var cards = game.Scene<HomeFragmentScene>().Object;
        var (daily, tournament) = (cards.GetInChildren<DailyChallengeCard>().Single(), cards.GetInChildren<TournamentCard>().Single());
        Assert.False(tournament.Object.IsActiveInHierarchy);
        var place = daily.Transform.WorldRect.Center.X;

        // The short run after the card appears lets the layout settle. Measured at once, the daily
        // card could still be at its old place and hide a shift.
        game.Host.Until(() => tournament.Object.IsActiveInHierarchy).Run(0.1f);

        // The third argument is a tolerance: from 100 the card may drift to 100.4 but not to
        // 100.6.
        Assert.Equal(place, daily.Transform.WorldRect.Center.X, 0.5f);
    }

    /// <summary>
    /// Two changes to the strip of cards fall one frame apart, so the second arrives while the
    /// first may still be being laid out. The content must end up centred in its strip all the
    /// same.
    /// </summary>
    [Fact]
    public void A_card_that_comes_a_frame_after_another_change_finds_its_place()
    {
        using var home = new HomeOnScreen();
        var scene = home.Game.Scene<HomeFragmentScene>();
        scene.SetTournamentCardVisible(true);
        scene.SetJourneyEventCardVisible(false);
        home.Game.Host.Run(0.2f);

        scene.SetDailyChallengeResult(new(2026, 3, 1), completed: false);
        // Exactly one frame lies between the changes. A longer run would let the first one finish,
        // and the case under test would not arise.
        home.Game.Host.Step();
        scene.SetJourneyEventCardVisible(true);
        home.Game.Host.Run(0.2f);

        var strip = scene.Object.GetInChildren<CardsScrollView>().Single();
        Assert.Equal(strip.Transform.WorldRect.Center.X, strip.Scroll.Content.WorldRect.Center.X, 0.5f);
    }

    /// <summary>
    /// The date must change on the open page by itself, and the card must then open the challenge
    /// of the new day and not the one it was built with.
    /// </summary>
    [Fact]
    public void Midnight_brings_the_next_challenge()
    {
        using var home = new HomeOnScreen();
        Assert.True(home.Shows("1 March"));

        _clock.Set("2026-03-02 00:00");
        home.Game.Host.Run(2);

        Assert.True(home.Shows("2 March"));
        home.TapCard(StringId.DailyChallengeTitle);
        Assert.Equal(new DateTime(2026, 3, 2), home.UntilPlaying().DailyChallengeGameArgs.Day);
    }

    /// <summary>
    /// Follows the journey from its announcement to its start, and the tournament from its end to
    /// the next one, on a page that stays open while the clock jumps.
    /// </summary>
    [Fact]
    public void What_is_announced_begins_and_ends_while_the_player_looks()
    {
        // A first visit on 1 March shows no journey. It also fills the folder, so the game below
        // is a return.
        using (var first = new HomeOnScreen(folder: _folder))
            Assert.False(first.Shows(StringId.JourneyTitle));

        _clock.Set("2026-03-05 12:00");
        using var home = new HomeOnScreen(folder: _folder);
        // The countdown reads 35 hours at noon on 5 March. The next setting of the clock is 48
        // hours on, so the journey has begun by then.
        Assert.True(home.Shows(StringId.SoonTitle) && home.Shows(StringId.StartInTitle) && home.Shows("01d 11h"));
        home.TapCard(StringId.JourneyTitle).Game.UntilOpen(IllustrationsDialogScene.Endpoint);
        home.Tap(StringId.ContinueButton).Game.UntilOpen(MainMenuScene.Endpoint);

        _clock.Set("2026-03-07 12:00");
        home.Game.Host.Run(2);
        Assert.False(home.Shows(StringId.SoonTitle));

        Assert.True(home.Shows("Monthly Tournament"));
        _clock.Set("2026-04-01 00:01");
        home.Game.Host.Run(2);
        Assert.True(home.Shows(StringId.EndedTitle));
        // The notice of the end goes away by itself, but late, hence the generous limit of 600
        // seconds. A tournament must be on offer again after it.
        home.Game.Host.Until(() => !home.Shows(StringId.EndedTitle), maxSeconds: 600);
        Assert.True(home.Shows("Monthly Tournament"));
    }

    /// <summary>
    /// Texts translated in place must equal those of the same screen after it was left and opened
    /// again, once for home and once for the tournament.
    /// </summary>
    [Fact]
    public void Home_and_the_tournament_speak_the_language_that_the_player_has_just_chosen()
    {
        new HomeOnScreen(folder: _folder).Dispose();
        _clock.Set("2026-03-07 12:00");
        using var home = new HomeOnScreen(folder: _folder);
        home.Game.Prefs.TournamentTutorialCompleted = true;
        home.Game.Host.Until(() => home.Shows("Monthly Tournament"));

        // What is opened anew cannot be in the former language.
        LocalizationSystem.Instance.SetLanguage(SystemLanguage.German);
        // Taken from the page that was open during the switch. After the trip to the tournament
        // and back the same reading is repeated and compared.
        var german = Texts<HomeFragmentScene>();
        OpenTournament();
        GoHome();
        Assert.Equal(Texts<HomeFragmentScene>(), german);

        OpenTournament();
        LocalizationSystem.Instance.SetLanguage(SystemLanguage.Russian);
        var russian = Texts<TournamentScene>();
        GoHome();
        OpenTournament();
        Assert.Equal(Texts<TournamentScene>(), russian);

        void GoHome()
        {
            home.Game.Host.Press(Key.Escape);
            home.Game.UntilHome();
        }

        void OpenTournament()
        {
            ZandleNavigator.Instance.OpenTournament();
            // Waits for a text of the content too, since the screen can be open before its content
            // is there.
            home.Game.UntilOpen(TournamentScene.Endpoint).Host.Until(() => home.Shows(StringId.TournametBeFirst));
        }

        string Texts<T>() where T : SceneController
        {
            // Late answers of the cloud could change labels between two readings, so it waits
            // until no call is running and then lets the page settle.
            home.Game.Host.Run(3).Until(static () => !CloudCalls.AreRunning).Run(0.5f);
            // Joins the visible labels in the order of the scene tree, so a missing, added or
            // reordered text fails the comparison as well as an untranslated one.
            return string.Join('|', home.Game.Scene<T>().Object.GetInChildren<TextLabel>()
                .Where(static label => label.Object.IsActiveInHierarchy).Select(static label => label.Text));
        }
    }

    /// <summary>
    /// Four visits to one folder: a result is stored, the announcement breaks, it is shown, and it
    /// is not shown again.
    /// </summary>
    [Fact]
    public void A_prize_is_announced_until_it_was_on_the_screen()
    {
        using (var home = new HomeOnScreen(folder: _folder))
        {
            // The statistics belong to March, and the clock moves to April below, which makes the
            // month one that has ended.
            var saved = home.Game.Application.GetRepositoriesFactory().CreateTournamentsRepository()
                .SaveTournamentGameStatistics("monthly_classic", new(500, 500, 1, 1, 0, 0, 0, 0, 60, true));
            home.Game.Host.Until(() => saved.IsCompleted).Run(1);
        }

        _clock.Set("2026-04-01 10:00");
        using (var game = new RunningGame(folder: _folder, prepare: HomeOnScreen.ExpectNoBonus))
        {
            // The dialog throws while it is being made, so the prize has not been on the screen
            // and must not count as announced. The fault is awaited to be sure that the attempt
            // took place.
            SceneLoader.Register(IllustrationsDialogScene.Endpoint, static _ => throw new InvalidOperationException("A broken dialog."));
            game.UntilHome().Host.Until(() => game.Faults.Count > 0);
        }

        using (var game = new RunningGame(folder: _folder, prepare: HomeOnScreen.ExpectNoBonus))
            game.UntilOpen(IllustrationsDialogScene.Endpoint).Host.Run(1);

        using var last = new HomeOnScreen(folder: _folder);
        // Gives a repeated announcement real time to arrive before the check that home is still on
        // top.
        Wait(last, 3);
        Assert.Equal(MainMenuScene.Endpoint, last.Game.Top);
    }

    /// <summary>
    /// Goes from home to a game and back, and looks after each step for the decoration on the
    /// screen that is now open.
    /// </summary>
    [Fact]
    public void The_decoration_of_a_season_goes_with_the_player_from_screen_to_screen()
    {
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(_folder, "cloud")).FullName, "remote_config.json"), "{}");
        _clock.Set("2026-12-24 18:00");
        using var game = new RunningGame(
            folder: _folder, prepare: static _ => new HolidayEventsRepository().SetLastClaimRewardsTime(HolidayEventId.Christmas, WallClock.Now.ToUnixTimestamp()));
        game.UntilHome();

        AssertWorn(HomeFragmentScene.Endpoint);
        ZandleNavigator.Instance.OpenGame(GameViewModel.NewGame, null);
        AssertWorn(GameScene.Endpoint);
        ZandleNavigator.Instance.OpenMainMenu(new(MainMenuPage.Home));
        AssertWorn(HomeFragmentScene.Endpoint);

        void AssertWorn(string scene)
        {
            game.Host.Run(1);
            // Single demands exactly one piece of decoration, and its description must start with
            // the endpoint of the current scene. One left behind on the former screen fails, and
            // so does a second copy.
            var decoration = HolidayEventContentHolder.Instance.GetAssets(HolidayEventIdViewModel.Christmas).Single();
            Assert.StartsWith(scene, decoration.ToString(), StringComparison.Ordinal);
        }
    }

    /// <summary>
    /// Counts the frames that would be drawn while nobody touches the page. An animation that never
    /// rests would show up as hundreds.
    /// </summary>
    [Fact]
    public void An_idle_page_draws_no_more_than_its_timers()
    {
        using var home = new HomeOnScreen();
        Wait(home, 2);
        // Draws once after the page has settled, so that changes from its opening are not counted
        // below.
        home.Game.Host.Run(2).Pixels();

        var frames = 0;
        for (var frame = 0; frame < 300; frame++)
        {
            home.Game.Host.Step();
            if (!HeadlessHost.WouldDraw)
                continue;
            frames++;
            home.Game.Host.Pixels();
        }

        // The 300 steps are five seconds at 60 a second, which leaves room for one redraw each
        // second.
        Assert.InRange(frames, 0, 5);
    }

    /// <summary>The cloud works by the real clock.</summary>
    private static void Wait(HomeOnScreen home, int seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            // Three seconds are 180 frames and thus at least 0.9 real seconds, enough for the
            // cloud's threads to answer between the steps.
            Thread.Sleep(5);
            home.Game.Host.Step();
        }
    }

    /// <summary>
    /// Writes the settings for a single placement and has to run before the game over this folder
    /// starts. The flag is spelled out in lower case because a C# bool would print as True, which
    /// is not JSON.
    /// </summary>
    private void Configure(string placement, bool isActive) => File.WriteAllText(
        Path.Combine(Directory.CreateDirectory(Path.Combine(_folder, "cloud")).FullName, "remote_config.json"),
        $$"""{ "seasonal_content_settings": "", "ad_placements_settings_json": {"AdPlacementsProperties":[{"Placement":"{{placement}}","IsActive":{{(isActive ? "true" : "false")}},"IsBlockUntilSpecifiedSessionEnabled":true,"BlockUntilSpecifiedSession":1,"IsFullscreenIntervalEnabled":true,"FullscreenInterval":0}]} }""");
}

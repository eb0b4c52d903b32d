/*
 * Plays the journey map on the running game: climbing its fifteen levels, hasty taps, a journey
 * that ends while the map is open, and the map before any journey. The long test uses HomeOnScreen
 * with a folder that outlives each run, so progress survives a restart; the others prepare a
 * journey through OpenMap. Win and PlayLastPair shorten a level by saving a nearly finished board
 * just before it is opened. Draw turns the map into a string, which shows at each step where the
 * player stands.
 */
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Domain;
using Kestrova.Zandle.Tests.Presentation;
using Kestrova.Zandle.Tests.Presentation.Home;
using Kestrova.Zandle.Tests.Presentation.Results;

namespace Kestrova.Zandle.Tests.Journey;

public sealed class JourneyMapTests : IDisposable
{
    /// <summary>
    /// The map is expected to show this many levels, and after the last one the way on differs from
    /// the others.
    /// </summary>
    private const int LastLevel = 15;

    /// <summary>
    /// The test framework makes a new instance for each test case, so folder and clock are not
    /// shared between tests.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("zandle-journey-").FullName;
    private readonly PlayerClock _clock = new("2026-03-01 12:00");

    public void Dispose()
    {
        // The clock comes first, so it is given back even if deleting the folder throws.
        _clock.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void All_levels_are_climbed_one_after_the_other_with_falls_and_a_restart_on_the_way()
    {
        // A first visit on 1 March, closed again after the clock has moved to the 7th. The next
        // start finds the same folder six days later.
        using (new HomeOnScreen(_folder))
            _clock.Set("2026-03-07 12:00");

        using (var home = new HomeOnScreen(_folder))
        {
            home.TapCard(StringId.JourneyTitle);
            CloseTutorial(home.Game);
            // Both texts are right: the count drops to 9d 23h as soon as a moment of the ten days
            // has passed.
            Assert.True(home.Shows("Ends in 10d 00h") || home.Shows("Ends in 09d 23h"));
            for (var level = 1; level <= 7; level++)
                Win(home, level, fallsFirst: level is 1 or 2);
            // Level 8 is opened and left unfinished, so the restart must still show it as the
            // present one.
            Begin(home, 8);
            LeaveGame(home.Game);
        }

        // Ten days from 7 March at noon end on the 17th, so this is within the last day of the
        // journey.
        _clock.Set("2026-03-16 12:00");
        using var again = new HomeOnScreen(_folder);
        RateLater(again).Game.UntilOpen(MainMenuScene.Endpoint);
        again.TapCard(StringId.JourneyTitle).Game.UntilOpen(JourneyScene.Endpoint);
        for (var level = 8; level <= LastLevel; level++)
            Win(again, level, fallsFirst: level is 8 or LastLevel);

        // The last win doesn't lead back to the map: the rating question comes first, then a
        // dialog, then the awards. The map is opened again by the navigator.
        RateLater(again).Game.UntilOpen(IllustrationsDialogScene.Endpoint);
        again.Tap(StringId.OkButton).Game.UntilOpen(AwardsFragmentScene.Endpoint);
        ZandleNavigator.Instance.OpenJourney();
        again.Game.UntilOpen(JourneyScene.Endpoint);
        Assert.True(again.Shows(StringId.JourneyWonTitle));
        Assert.All(Levels(again.Game), static level => Assert.True(level.IsCompleted));
        // With all levels completed there is nothing left to play, so no play button is active.
        Assert.Null(PlayButton(again.Game));
        Assert.Empty(again.Game.Faults);
    }

    [Fact]
    public void Hasty_taps_open_one_thing_and_the_back_key_leads_home()
    {
        using var game = OpenMap(Started(Endings.JourneyLevel(7) with { LevelProgress = 40 }));
        var map = game.Scene<JourneyScene>();
        // Six stars, the player on level 7, and eight locks make fifteen.
        Assert.Equal("111111.00000000", Draw(game));
        // Index 6 is level 7, and a LevelProgress of 40 shows as 0.4.
        Assert.Equal(0.4f, Levels(game)[6].Progress);

        var info = map.Object.GetInChildren<RoundButton>().Last();
        // Two taps before the dialog opens must give one dialog. After closing it once, the map
        // has to be on top again.
        game.Host.Tap(info).Tap(info);
        CloseTutorial(game);
        Assert.Equal(JourneyScene.Endpoint, game.Top);

        var play = PlayButton(game)!;
        // Three taps that could each start the level. One game may open, so that leaving it leads
        // to the map and Escape from there leads home.
        game.Host.Tap(play).Tap(play).Tap(Levels(game)[6]);
        game.UntilOpen(GameScene.Endpoint).Host.Run(1);
        LeaveGame(game);
        game.Host.Press(Key.Escape);
        game.UntilHome();
        Assert.Empty(game.Faults);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(40)]
    public void A_journey_that_ends_before_the_players_eyes_can_no_longer_be_played(int progress)
    {
        using var game = OpenMap(Started(Endings.JourneyLevel(3) with { LevelProgress = progress }));

        // One hour past the end that Started sets, while the map is already open. Running on lets
        // the map notice it by itself.
        _clock.Set("2026-03-08 12:00");
        game.Host.Run(2);

        Assert.Contains(game.Scene<JourneyScene>().Object.GetInChildren<TextLabel>(), static label => label.Text == StringId.EndedTitle.ToText());
        Assert.Null(PlayButton(game));
        // Index 2 is level 3, the present one. Tapping the level itself must not start a game
        // either.
        game.Host.Tap(Levels(game)[2]).Run(1);
        Assert.Equal(JourneyScene.Endpoint, game.Top);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Before_the_journey_the_map_shows_a_way_that_nobody_can_go_yet()
    {
        using var game = OpenMap(null);

        // All levels are locked and there is no dot, since without a journey the player stands
        // nowhere.
        Assert.Equal("000000000000000", Draw(game));
        Assert.Null(PlayButton(game));
        Assert.Empty(game.Faults);
    }

    /// <summary>Who has played that much is asked when he comes home.</summary>
    private static HomeOnScreen RateLater(HomeOnScreen home)
    {
        home.Game.UntilOpen(RateAppDialogScene.Endpoint);
        return home.Tap(StringId.LaterButton);
    }

    /// <summary>Plays the present level from the map to its end, perhaps failing first.</summary>
    private static void Win(HomeOnScreen home, int level, bool fallsFirst)
    {
        if (fallsFirst)
        {
            // A failed try must leave the level the present one, which the second PlayLastPair
            // checks on the map.
            PlayLastPair(home, level, isEnough: false);
            home.Tap(StringId.MainMenuButton).Game.UntilOpen(JourneyScene.Endpoint);
        }

        PlayLastPair(home, level, isEnough: true);
        home.Tap(StringId.ContinueButton);
        // After the last level other scenes follow, and the caller deals with them.
        if (level < LastLevel)
            home.Game.UntilOpen(JourneyScene.Endpoint);
    }

    /// <summary>The board has but one pair left, and nothing to add. With it the target is reached, or missed by far.</summary>
    private static void PlayLastPair(HomeOnScreen home, int level, bool isEnough)
    {
        var game = home.Game;
        // Level 3 gives two stars, a dot and twelve locks, so levels must be won in order.
        Assert.Equal(new string('1', level - 1) + "." + new string('0', LastLevel - level), Draw(game));
        var journeys = Journeys(game);
        var save = Endings.JourneyLevel(level);
        var left = save.CurrentTarget;
        List<GameBoardJourneyCrystal> crystals = [];
        if (left.IsCrystalsGame)
        {
            // To win, all counts go to zero and the first is then raised to one, so a single
            // crystal is still missing. To fail, the counts stay as they are.
            left.TargetCrystals.ForEach(crystal => crystal.Count = isEnough ? 0 : crystal.Count);
            left.TargetCrystals[0].Count += isEnough ? 1 : 0;
            crystals.Add(new(left.TargetCrystals[0].Id, 0));
        }

        // The 4 and 6 go together, while the 5 and 2 that remain have no partner, so the game ends
        // after one move. A winning board starts one point below the target, and Math.Max keeps a
        // target of zero from giving -1, a score that is refused as damaged.
        var board = TestGame.Save(Boards.Cells("4 6 . 5 . . 2 . ."), addNumbers: 0, score: isEnough ? Math.Max(0, left.TargetScore - 1) : 0);
        // Must be saved before Begin, because the game scene opens on the stored level.
        journeys.SaveGame(save with { GameSave = board, GameSaveJourneyCrystals = crystals, LevelProgress = 1 });

        Begin(home, level);
        // Picks the first two cells of the top row, and ToList fixes the choice before the first
        // tap can change the scene.
        foreach (var cell in game.Scene<GameScene>().Object.GetInChildren<GameBoardCellView>().Where(static cell => cell is { Row: 0, Column: < 2 }).ToList())
            game.Host.Tap(cell);
        game.UntilOpen(JourneyGameResultScene.Endpoint).Host.Run(0.3f);
        Assert.True(home.Shows($"Level {level} {(isEnough ? "completed" : "not completed")}"));
    }

    private static void Begin(HomeOnScreen home, int level)
    {
        // The label proves that the right level is offered before the button is tapped.
        Assert.True(home.Shows($"Play level {level}"));
        home.Game.Host.Tap(PlayButton(home.Game)!);
        home.Game.UntilOpen(GameScene.Endpoint).Host.Run(3);
    }

    private static void LeaveGame(RunningGame game)
    {
        // Calls the presenter directly, so leaving doesn't depend on finding the close button on
        // screen.
        game.Scene<GameScene>().Presenter.OnBtnCloseClick();
        game.UntilOpen(JourneyScene.Endpoint);
    }

    private static void CloseTutorial(RunningGame game)
    {
        game.UntilOpen(IllustrationsDialogScene.Endpoint);
        // Single makes the test fail if the dialog ever shows another round button beside the
        // closing one.
        game.Host.Tap(game.Scene<IllustrationsDialogScene>().Object.GetInChildren<RoundButton>().Single());
        game.UntilOpen(JourneyScene.Endpoint).Host.Run(1);
    }

    /// <summary>
    /// The span covers the test clock's 1 March and ends on 8 March at 11:00.
    /// </summary>
    private static JourneyInfo Started(JourneyGameSave level) =>
        new(new(2026, 2, 20), new(2026, 3, 8, 11, 0, 0), started: true, completed: false, level);

    private static RunningGame OpenMap(JourneyInfo? journey)
    {
        var game = new RunningGame(prepare: HomeOnScreen.ExpectNoBonus);
        // Home and sign-in come first, then the journey is saved, and then the map opens, so the
        // map finds it. With null nothing is saved.
        game.UntilHome().UntilSignedIn();
        if (journey is not null)
            Journeys(game).SaveJourneyEvent(journey);
        ZandleNavigator.Instance.OpenJourney();
        game.UntilOpen(JourneyScene.Endpoint).Host.Run(0.5f);
        return game;
    }

    private static IJourneyRepository Journeys(RunningGame game) => game.Application.GetRepositoriesFactory().CreateJourneyRepository();

    /// <summary>
    /// Ordered from the lowest level up, so level n is at index n - 1.
    /// </summary>
    private static List<JourneyLevelView> Levels(RunningGame game) => [.. game.Scene<JourneyScene>().Object.GetInChildren<JourneyLevelView>()];

    /// <summary>
    /// Gives null when no button is active, as before or after the journey, and throws if two are.
    /// </summary>
    private static PositiveButton? PlayButton(RunningGame game) =>
        game.Scene<JourneyScene>().Object.GetInChildren<PositiveButton>().SingleOrDefault(static button => button.Object.IsActiveInHierarchy);

    /// <summary>The levels from below: 1 for a star, 0 for a lock, and a dot where the player stands.</summary>
    private static string Draw(RunningGame game) =>
        string.Concat(Levels(game).Select(static level => level.IsCompleted ? '1' : level.IsLocked ? '0' : '.'));
}

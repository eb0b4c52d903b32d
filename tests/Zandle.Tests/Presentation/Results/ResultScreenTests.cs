/*
 * Checks the screens that follow a classic game, a daily challenge and a journey level: their
 * texts, star, celebration and the way on. A test opens one through ResultOnScreen with a made-up
 * outcome, mostly lets it settle, then compares the texts in order or taps a button by its
 * caption. Where the next scene matters, its arguments are read back through SceneArgs to tell a
 * fresh game from a stored one. An empty list of faults at the end shows that nothing broke on the
 * way.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Tests.Presentation.Results;

public sealed class ResultScreenTests
{
    [Fact]
    public void A_lost_game_shows_its_score_beside_the_best_one_then_offers_hints_and_leads_to_the_next_game()
    {
        using var result = ResultOnScreen.OfClassic(1284, 12480, rows: 14);
        // Three seconds pass without a tap and the result must still be on top; the hints dialog
        // comes later and by itself.
        result.Game.Host.Run(3);
        Assert.Equal("GameResult", result.Game.Top); // time to read
        var game = result.Game.UntilOpen("FreeHintsDialog");
        result.Settle();

        Assert.Equal(["Game over", "1,284", "Best score", "12,480", "New game", "Main menu"], result.Texts);
        // The game is given 14 rows, yet 81 cells are active, which is nine rows of nine.
        Assert.Equal(81, result.Screen.GetInChildren<GameBoardCellView>().Count(static cell => cell.Object.IsActiveInHierarchy));
        Assert.False(result.IsCelebrating);

        game.Scene<FreeHintsDialogScene>().Close();
        game.UntilOpen("GameResult");
        result.Tap("New game");
        game.UntilOpen("Game");
        // Without a save the game scene starts anew instead of going on with the lost game.
        Assert.Null(SceneArgs<GameViewModel>.Read(game.Scene<GameScene>().Args)!.GameSave);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_new_best_score_is_celebrated()
    {
        using var result = ResultOnScreen.OfClassic(15000, 12480).Settle();

        Assert.True(result.IsCelebrating);
        Assert.Equal(["New best score!", "15,000", "New game", "Main menu"], result.Texts);
    }

    [Fact]
    public void An_impatient_player_gets_the_next_game()
    {
        using var result = ResultOnScreen.OfClassic(10, 12480);

        // Tapping starts before the screen has settled, so early taps may do nothing. The loop
        // ends once another scene is on top, and ten taps are the limit.
        for (var taps = 0; taps < 10 && result.Game.Top == "GameResult"; taps++)
            result.Tap("New game");
        result.Game.UntilOpen("Game");
        Assert.Empty(result.Game.Faults);
    }

    [Theory]
    [InlineData(300, 450, "Completed 66%", 0.66f)]
    [InlineData(460, 450, "Completed 100%", 1)]
    [InlineData(5, 0, "Completed 100%", 1)]
    public void A_daily_challenge_fills_its_star(int score, int target, string progress, float star)
    {
        // 300 of 450 is 66.67 percent, but text and star both stand at 66: a star at 0.6667 would
        // miss 0.66 by more than the tolerance of 0.001. 460 of 450 stops at 100, and a target of
        // 0 counts as reached.
        using var result = ResultOnScreen.OfDaily(score, target).Settle();

        var isCompleted = score >= target;
        string[] buttons = isCompleted ? ["Continue"] : ["Try again", "Main menu"];
        Assert.Equal(["Daily challenges", "24 December", progress, .. buttons], result.Texts);
        Assert.Equal(star, result.Star.FillAmount, 0.001f);
        Assert.Equal((isCompleted, isCompleted), (result.Screen.Find("Light")!.IsActive, result.IsCelebrating));
    }

    [Fact]
    public void A_daily_challenge_can_be_tried_again()
    {
        using var result = ResultOnScreen.OfDaily(300, 450).Settle();
        result.Tap("Try again");
        result.Game.UntilOpen("Game");

        var next = SceneArgs<GameViewModel>.Read(result.Game.Scene<GameScene>().Args)!;
        // Trying again keeps the day and the target of the challenge, while the score starts over.
        Assert.Equal((new DateTime(2026, 12, 24), 450), (next.DailyChallengeGameArgs.Day, next.DailyChallengeGameArgs.TargetScore));
        Assert.Null(next.GameSave);
    }

    [Theory]
    [InlineData(4, 57, "Level 4 not completed", "Completed\n57%", "Try again", "Main menu")]
    [InlineData(4, 99, "Level 4 not completed", "Completed\n99%", "Try again", "Main menu")]
    [InlineData(5, 100, "Level 5 completed", "Congratulations!", "180", "Continue")]
    [InlineData(1, 100, "Level 1 completed", "Congratulations!", "5", "Continue")]
    [InlineData(15, 100, "Level 15 completed", "Great job!", "You have earned the journey medal.", "Continue")]
    public void A_journey_level_tells_how_it_went(int level, int progress, params string[] texts)
    {
        using var result = ResultOnScreen.OfJourney(level, progress).Settle();

        Assert.Equal(texts, result.Texts);
        Assert.Equal(level == 15, result.Screen.Find("Reward")!.IsActive);
        Assert.Equal(progress == 100, result.IsCelebrating);
        // The star follows the percentage itself, so 57 fills it to 0.57.
        Assert.Equal(progress * 0.01f, result.Star.FillAmount, 0.001f);
        Assert.Empty(result.Game.Faults);
    }

    [Fact]
    public void A_journey_level_can_be_tried_again_from_a_fresh_board()
    {
        using var result = ResultOnScreen.OfJourney(4, 57, isStored: true).Settle();
        result.Tap("Try again");
        result.Game.UntilOpen("Game");

        var level = SceneArgs<GameViewModel>.Read(result.Game.Scene<GameScene>().Args)!.JourneyEventGameSave!;
        // Although the level was stored at 57 percent, the new try has the same number 4, no
        // progress and the full target of 15 crystals.
        Assert.Equal((4, 0, 15), (level.LevelNumber, level.LevelProgress, level.CurrentTarget.GetJourneyCrystalsCount()));
        Assert.Empty(result.Game.Faults);
    }

    [Theory]
    [InlineData(4, 57, "Try again")]
    [InlineData(4, 57, "Main menu")]
    [InlineData(4, 100, "Continue")]
    [InlineData(15, 100, "Continue")]
    public void Every_way_out_of_a_journey_level_leads_somewhere(int level, int progress, string button)
    {
        using var result = ResultOnScreen.OfJourney(level, progress).Settle();
        result.Tap(button);

        // No scene on top at all counts as still being on the way, so the wait ends only at a real
        // scene other than the result. The extra second lets faults of the new scene come up.
        result.Game.Host.Until(() => result.Game.Top is not null and not "JourneyGameResult", maxSeconds: 5);
        result.Game.Host.Run(1);
        Assert.Empty(result.Game.Faults);
    }
}

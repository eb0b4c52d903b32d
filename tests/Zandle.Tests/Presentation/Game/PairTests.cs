/*
 * Plays the number board as a player would, with taps on cells, and checks what the screen then
 * shows. A test lays out a board through GameOnScreen, taps two cells and lets time pass with
 * Settle, Until, Run or single Steps. What is checked in the middle of an animation depends on how
 * much time has been let pass, so the order of taps and waits matters.
 */
using System.Numerics;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets;
using Kestrova.Zandle.Tests.Domain;

namespace Kestrova.Zandle.Tests.Presentation.Game;

public class PairTests
{
    [Fact]
    public void A_pair_across_the_line_end_clears_both_digits()
    {
        // The 4 that ends the first row and the 6 that begins the second are neighbours in reading
        // order, and 4 + 6 = 10.
        using var game = GameOnScreen.With("""
            1 2 3 4 5 6 7 8 4
            6 2 3 1 5 1 7 8 9
            """);

        game.Tap(row: 0, column: 8).Tap(row: 1, column: 0).Settle();

        Assert.True(game.IsDead(0, 8) && game.IsDead(1, 0));
        Assert.True(game.Shows("4"));
    }

    [Fact]
    public void The_score_changes_when_its_points_arrive_however_fast_one_plays()
    {
        // Holds two pairs side by side, 4 6 and 1 1, worth one point each here: 1,200 becomes
        // 1,201 and then 1,202.
        using var game = GameOnScreen.With("4 6 1 1 2 3 5 7 9", score: 1200);
        var points = game.Find<ScoreProjectileManager>();

        game.Tap(0, 0).Tap(0, 1);
        game.Host.Until(() => game.IsDead(0, 1));
        // The digits are dead already, but the score must wait until the point lands.
        Assert.True(points.IsFlying && game.Shows("1,200"));
        game.Tap(0, 2).Tap(0, 3);
        game.Host.Until(() => !game.Shows("1,200"));
        // The second pair was tapped during the first flight, so the first point must count alone
        // while the second is still on its way.
        Assert.True(points.IsFlying && game.Shows("1,201"));
        game.Host.Until(() => !points.IsFlying);

        Assert.True(game.Shows("1,202"));
    }

    [Fact]
    public void No_points_fly_where_no_score_is_shown()
    {
        JourneyGameTarget target = new(JourneyGameType.Crystals, 0, [new(1, 2)], [], []);
        var save = TestGame.Save(Boards.Cells("4 6 1 2 3"));
        using var game = GameOnScreen.Play(new(save, DailyChallengeGameProperties.None, new(2, 0, false, false, target, target.Clone(), save, null)));
        game.Tap(0, 0).Tap(0, 1);
        // Looks before each of 30 frames, since a flight could begin and end between two distant
        // checks.
        for (var frame = 0; frame < 30; frame++)
        {
            Assert.False(game.Find<ScoreProjectileManager>().IsFlying);
            game.Host.Step();
        }

        // Proves that the pair was really cleared, otherwise the absence of points would mean
        // nothing.
        Assert.True(game.IsDead(0, 0));
    }

    [Fact]
    public void A_digit_answers_in_the_frame_of_the_touch()
    {
        using var game = GameOnScreen.With("1 2 3 4 5 6 7 8 4");

        game.Host.Press(game.Cell(0, 3).Transform.WorldRect.Center);

        Assert.True(game.IsSelected(0, 3));
    }

    [Fact]
    public void What_stands_in_the_way_shakes_and_the_two_are_let_go()
    {
        // 6 and 4 would make ten, but the 1 and the 2 stand between them.
        using var game = GameOnScreen.With("6 1 2 4 5 6 7 8 9");
        var rest = game.Cell(0, 1).Center;

        game.Tap(0, 0).Tap(0, 3);
        game.Host.Run(0.1f);
        Assert.NotEqual(rest, game.Cell(0, 1).Center);
        game.Settle();

        Assert.Equal(rest, game.Cell(0, 1).Center);
        Assert.False(game.IsSelected(0, 0) || game.IsSelected(0, 3) || game.IsDead(0, 0));
    }

    [Fact]
    public void A_fast_player_never_waits_for_a_row_to_close_up()
    {
        using var game = GameOnScreen.With("""
            1 2 3 4 5 6 7 8 9
            . . . . 4 6 . . .
            2 8 9 4 5 3 3 7 9
            1 1 3 4 5 9 9 8 9
            """);

        // Keeps the cells themselves, because their row indexes shift once the row above them
        // closes up.
        var (two, eight, one) = (game.Cell(2, 0), game.Cell(2, 1), game.Cell(3, 0));
        // Clears the last two digits of the second row, which starts its removal while the next
        // taps already come.
        game.Tap(1, 4).Tap(1, 5);
        foreach (var cell in new[] { two, eight, one })
        {
            game.Tap(cell);
            Assert.Equal(GameBoardCellView.ViewState.Selected, cell.State);
        }

        for (var frame = 0; frame < 90; frame++)
        {
            game.Host.Step();
            Assert.Equal(GameBoardCellView.ViewState.Selected, one.State);
        }

        // The emptied row is gone, 2 and 8 are dead as a pair, and the last row is whole.
        Assert.Equal("123456789 ..9453379 113459989", game.Draw());
    }

    [Fact]
    public void Wild_tapping_leaves_the_screen_and_the_game_in_step()
    {
        using var game = GameOnScreen.Play(GameViewModel.NewGame);
        // The fixed seed repeats the same taps on each run, so a failure can be played again.
        var random = new Random(7);
        for (var tap = 0; tap < 300; tap++)
        {
            if (random.Next(40) == 0)
                game.Tap(random.Next(2) == 0 ? Hint.AddNumbers : Hint.Undo);
            else if (random.Next(40) == 0)
                game.Host.Press(Key.Escape);
            else
                game.Host.Tap(new Vector2(random.Next(-500, 500), random.Next(100, 650)));
            game.Host.Run(0.08f);
            if (game.Running.Ads.Screen is not null)
                game.WatchAd();
        }

        game.Settle(6);
        game.Host.SetFocus(false);
        var saved = game.Running.Application.GetRepositoriesFactory().CreateZandleGameRepository().GetGameSave()!;

        // Both sides become one string without row breaks: "..9 113" on the screen compares as
        // "..9113".
        Assert.Equal(
            string.Concat(saved.GameBoardNumbers.Select(static number => number.IsDead ? "." : $"{number.Number}")),
            game.Draw().Replace(" ", "", StringComparison.Ordinal));
        Assert.Empty(game.Running.Faults);
    }
}

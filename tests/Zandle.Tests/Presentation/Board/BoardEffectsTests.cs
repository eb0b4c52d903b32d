/*
 * Tests the animations and small views around the board on a BoardStage. Most tests start a
 * routine, run the host for a stretch of simulated time and compare cells, texts or whole pictures
 * at that moment. Play runs a routine to its end, while Start hands it back so that a test can
 * look halfway. That a routine is done does not mean its picture is gone, and several tests check
 * just this difference.
 */
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets;
using static Kestrova.Zandle.Presentation.UI.Views.GameBoardCellView;

namespace Kestrova.Zandle.Tests.Presentation.Board;

public sealed class BoardEffectsTests
{
    [Fact]
    public void Swapped_cells_show_each_others_digits_and_leave_no_copies()
    {
        using var stage = new BoardStage().Deal(BoardStage.Numbers("123456789 234567891"));
        // Cell 13 is the fourth of the second row and shows 5; cell 2 shows 2.
        var swap = stage.Swap.SwapCells(stage.Cell(2), stage.Cell(13));
        stage.Host.Run(0.2f);
        // Midway the real cell is hidden and copies move in its place. It has to be back at the
        // end, and the copies may remain only if inactive.
        Assert.False(stage.Cell(2).Object.IsActive);
        stage.Host.Until(() => swap.IsDone, 2);

        Assert.Equal(("5", "2"), (stage.Cell(2).Number, stage.Cell(13).Number));
        Assert.All([2, 13], id => Assert.Equal((true, ViewState.Default), (stage.Cell(id).Object.IsActive, stage.Cell(id).State)));
        Assert.DoesNotContain(stage.Swap.Object.GetInChildren<GameBoardCellView>(), static copy => copy.Object.IsActive);
    }

    [Fact]
    public void The_bonus_counts_the_button_down_and_the_score_up()
    {
        using var stage = new BoardStage().Deal(BoardStage.Numbers("12"));
        // The second round shows that counter projectiles are used again: three numbers a round
        // leave three of them after both rounds, not six.
        for (var round = 0; round < 2; round++)
        {
            // Three numbers at 100 each on top of 1200 give 1500.
            var bonus = stage.Start(stage.Bonus.PlayBonusScoreAnimation(new(3, 100, 1200)));
            // Read before a frame has run: the first number has already left the button, so 3
            // shows as 2, while the score has yet to move.
            Assert.Equal(("1,200", "2"), (stage.Score.Text!.Text, stage.AddNumbers.CounterText.Text));
            stage.Host.Until(() => bonus.IsDone, 3);
            Assert.Equal(("1,500", "0"), (stage.Score.Text!.Text, stage.AddNumbers.CounterText.Text));
            Assert.Equal("+300", stage.Bonus.Object.GetInChildren<ScoreProjectileView>().Last().Score.Text);
            // Gives the "+300" time to finish. Unlike the counter projectiles it must be gone from
            // the tree, not just inactive.
            stage.Host.Run(1.5f);
        }

        Assert.Equal(3, stage.Bonus.Object.GetInChildren<GameHintCounterProjectile>().Count());
        Assert.Empty(stage.Bonus.Object.GetInChildren<ScoreProjectileView>());
    }

    [Fact]
    public void Points_hold_the_next_move_up_for_no_more_than_a_blink()
    {
        using var stage = new BoardStage().Deal(BoardStage.Numbers("12"));
        var launch = stage.Points.Launch(1500, stage.Cell(1).Center);
        // The routine is over after 0.15 seconds although its "+1500" is still in the tree, so a
        // caller that waits for the routine is not held up by the flight.
        stage.Host.Run(0.15f);
        Assert.True(launch.IsDone);
        Assert.Equal("+1500", stage.Points.Object.GetInChildren<ScoreProjectileView>().Single().Score.Text);
    }

    [Fact]
    public void Collected_crystals_leave_their_cells_for_the_counters()
    {
        // The list reaches beyond the three cells dealt and beyond the one crystal in the target,
        // so the animation also has to end for crystals without a cell or a counter.
        List<GameBoardJourneyCrystalViewModel> crystals = [new(1, 1, "Journey/Crystals/1"), new(9, 2, "Journey/Crystals/1"), new(4, 99, "Journey/Crystals/4")];
        using var stage = new BoardStage();
        // Set before the numbers, so the cells must pick up their crystals when they are dealt.
        stage.Board.SetBoardJourneyCrystals(crystals);
        stage.Deal(BoardStage.Numbers("123"));
        Assert.True(stage.Cell(1).JourneyCrystalTransform.Object.IsActive);
        Assert.False(stage.Cell(3).JourneyCrystalTransform.Object.IsActive);

        stage.Targets.SetTarget(new(0, [new(1, "", 2)], false, true));
        stage.Play(stage.Crystals.PlayCollectCrystalsAnimation(crystals));

        Assert.False(stage.Cell(1).JourneyCrystalTransform.Object.IsActive);
        Assert.DoesNotContain(stage.Crystals.Object.GetInChildren<Image>(), static picture => picture.Object.IsActive);
    }

    [Fact]
    public void Crystal_counters_keep_the_order_of_the_first_target()
    {
        using var stage = new BoardStage();
        stage.Targets.SetTarget(new(0, [new(1, "", 2), new(4, "", 5), new(7, "", 9)], false, true));
        // Crystal 4 stands before 1, with 5 to collect against 2; 7 has no counter to show.
        Assert.Equal([4, 1], Shown());
        // Crystal 4 is down to 0 but keeps its first place and stays visible. Sorting again by
        // what is left would give 1 before 4.
        stage.Targets.SetTarget(new(0, [new(1, "", 2), new(4, "", 0)], false, true));
        Assert.Equal([4, 1], Shown());
        // A target without crystals hides the whole view.
        stage.Targets.SetTarget(new(300, null, true, false));
        Assert.False(stage.Targets.Object.IsActive);

        // Goes through the visible children in their order on screen and gives each its place in
        // Crystals, counted from 1, which matches the crystal's id.
        IEnumerable<int> Shown() => stage.Targets.Object.Children.Where(static child => child.IsActive)
            .Select(child => stage.Targets.Crystals.TakeWhile(crystal => crystal.Object != child).Count() + 1);
    }

    [Fact]
    public void The_game_time_stands_still_with_the_game()
    {
        using var stage = new BoardStage();
        var timer = new GameTimer(stage.Board);
        var time = 0.0;
        timer.Tick += (_, total) => time = total;
        timer.SetStartGameTime(100);
        timer.SetActive(true);
        stage.Host.Run(2);
        Assert.Equal(102, time, 0.1);

        // Two ways to stop are tried one after the other: first frozen game time with the timer
        // on, then normal time with the timer off. TimeScale is static, so it must be back at 1
        // for the second part and for later tests.
        Clock.TimeScale = 0;
        stage.Host.Run(1);
        Clock.TimeScale = 1;
        timer.SetActive(false);
        stage.Host.Run(1);
        Assert.Equal(102, time, 0.1);
    }

    [Fact]
    public void Tooltips_and_pointers_come_and_go()
    {
        using var stage = new BoardStage();
        var empty = stage.Host.Picture();
        stage.Play(stage.Tooltip.SetVisible(true));
        stage.Play(stage.Pointer.Show());
        Assert.NotEqual(empty, stage.Host.Picture());
        stage.Play(stage.Tooltip.SetVisible(false));
        stage.Play(stage.Pointer.Hide());
        // Lets further frames pass after the routines, so the comparison sees the screen without
        // either view.
        stage.Host.Run(0.1f);
        Assert.Equal(empty, stage.Host.Picture());

        stage.Play(stage.Pointer.Show());
        // Destroyed while it is still showing, which it must survive without being hidden first.
        stage.Pointer.Destroy();
        stage.Host.Until(() => stage.Pointer.IsDestroyed, 1);
    }

    [Fact]
    public void The_panel_of_an_armed_hint_reports_that_hint_wherever_it_is_touched()
    {
        using var stage = new BoardStage();
        List<GameHintIdViewModel> closed = [];
        stage.ActiveHint.SetData(new(GameHintIdViewModel.Eraser, "Tap a number to erase it"));
        stage.Play(stage.ActiveHint.SetVisible(true));
        stage.ActiveHint.OnCloseClickListener = closed.Add;
        stage.Host.Tap(stage.ActiveHint);
        Assert.Equal([GameHintIdViewModel.Eraser], closed);
        // Of the three pictures in the panel, just the one for the armed hint may be active.
        Assert.Equal([true, false, false], new[] { "Eraser", "Swap", "Bomb" }.Select(name => stage.ActiveHint.Object.Find(name)!.IsActive));
    }

    [Fact]
    public void A_banner_steps_aside_before_it_is_gone()
    {
        using var stage = new BoardStage();
        var empty = stage.Host.Picture();
        var best = stage.Start(stage.BestScore.PlayBestScoreAnimation());
        // The routine ends within half a second with the banner still on screen; the banner then
        // leaves by itself within the next 2 seconds.
        stage.Host.Until(() => best.IsDone, 0.5f);
        Assert.NotEqual(empty, stage.Host.Picture());
        stage.Host.Run(2);
        Assert.Equal(empty, stage.Host.Picture());
    }

    /// <summary>
    /// Progress counts from 1 and names the running step: 6 of 6 gives five completed and one
    /// active. With 7, past the last step, the points are all default.
    /// </summary>
    [Theory]
    [InlineData(1, "active default default default default default")]
    [InlineData(6, "completed completed completed completed completed active")]
    [InlineData(7, "default default default default default default")]
    public void Steps_show_what_is_done_running_and_to_come(int progress, string expected)
    {
        using var stage = new BoardStage();
        var bar = StepperBarView.Build(stage.Board.Object);
        // Shrinking from 8 to 6 must take the surplus points out of the tree, since the check
        // below reads children whether active or not and expects six words.
        bar.SetStepsCount(8);
        bar.SetStepsCount(6);
        bar.SetProgress(progress);
        // Single also checks that a point shows one state at a time: none or two active would
        // throw. "Bar" is left out because it is no state.
        Assert.Equal(expected, string.Join(' ', bar.Object.Children.Select(static point =>
            point.Children.Single(static state => state.IsActive && state.Name != "Bar").Name.ToLowerInvariant())));
    }
}

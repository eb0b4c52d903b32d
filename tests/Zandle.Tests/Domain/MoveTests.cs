/*
 * Plays single moves on small hand-drawn boards and checks the events they raise. A board is
 * written as digits with a dot for a cleared cell, and a tap names row and column, both from 0.
 * TestGame.With gives a game that takes taps at once, while one from TestGame.Restore needs
 * StartGame first. The tests then read the last event of a kind, or all of them in order.
 */
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Tests.Domain;

public class MoveTests
{
    private const string Filler = "1 2 3 4 5 4 3 2 1";

    [Fact]
    public void A_pair_across_the_line_end_clears_both_digits()
    {
        using var game = TestGame.With("""
            1 2 3 4 5 6 7 8 4
            6 2 3 1 5 1 7 8 9
            """);

        // The 4 ends the first row and the 6 begins the second, so they follow one another in
        // reading order and add up to 10. They do not count as neighbours and earn 4 points, where
        // neighbours earn 1.
        game.Tap(0, 8).Tap(1, 0);

        Assert.Equal("12345678. .23151789", game.Draw());
        var move = game.Last<PlayerCompletedMoveEvent>();
        Assert.Equal((4, 0, false), (move.PointsEarned, move.RowsRemoved, move.StageCompleted));
        Assert.Equal((4, 6), (move.CombinationPair.First!.Number, move.CombinationPair.Second!.Number));
    }

    [Fact]
    public void A_mismatched_pick_starts_a_new_selection_and_a_second_tap_takes_it_back()
    {
        using var game = TestGame.With(Filler);

        // 3 and 5 are neither equal nor add up to 10, so the 5 takes the place of the 3 as the
        // first pick.
        game.Tap(0, 2).Tap(0, 4);
        Assert.Equal(5, game.Last<PlayerToggleNumberEvent>().SelectedNumbers.First!.Number);
        Assert.False(game.Last<PlayerToggleNumberEvent>().SelectedNumbers.IsFull);

        game.Tap(0, 4);
        Assert.True(game.Last<PlayerToggleNumberEvent>().SelectedNumbers.IsEmpty);
        Assert.False(game.Has<PlayerPickedWrongNumbersEvent>());
    }

    [Fact]
    public void A_blocked_pair_names_the_digit_in_the_way_and_ends_the_run_of_pairs()
    {
        using var game = TestGame.With("""
            3 4 7 1 1 2 2 5 9
            9 8 1 5 9 3 6 7 1
            """);

        // The two ones start a run. Then 3 and 7 add up to 10 but have the 4 between them, which
        // makes this a wrong pick and not a new selection.
        game.Tap(0, 3).Tap(0, 4).Tap(0, 0).Tap(0, 2);

        var wrong = game.Last<PlayerPickedWrongNumbersEvent>();
        Assert.Equal([4], wrong.ObstructingNumbers.Select(number => number.Number));
        Assert.True(wrong.SelectedNumbers.IsEmpty);

        game.Tap(0, 5).Tap(0, 6);
        // The pair of twos after the wrong pick is counted from 0 again.
        Assert.Equal(0, game.Last<PlayerCompletedMoveEvent>().SuccessfulPairsSequenceLength);
    }

    [Fact]
    public void Neighbours_that_empty_their_row_earn_a_point_and_the_row()
    {
        using var game = TestGame.With($"""
            . . . 5 5 . . . .
            {Filler}
            """);

        game.Tap(0, 3).Tap(0, 4);

        Assert.Equal("123454321", game.Draw());
        // The neighbours earn 1 point and the emptied row 10, which makes 11.
        Assert.Equal((11, 1), (game.Last<PlayerCompletedMoveEvent>().PointsEarned, game.Last<PlayerCompletedMoveEvent>().RowsRemoved));
    }

    [Fact]
    public void An_emptied_board_pays_for_the_unused_help_and_opens_the_next_stage()
    {
        using var game = TestGame.With(". 5 . . 5 . . . .", addNumbers: 3);

        game.Tap(0, 1).Tap(0, 4);

        var move = game.Last<PlayerCompletedMoveEvent>();
        // The score is 300 above the points earned, since the 3 unused helps bring 100 each: 164 +
        // 300 = 464.
        Assert.Equal((164, 464, true), (move.PointsEarned, move.Snapshot.Score, move.StageCompleted));
        var next = game.Last<GameStageUpEvent>().Snapshot;
        Assert.Equal((2, 35, 5), (next.Stage, next.BoardNumbers.Count, next.AddNumbersHintAccountant.Balance));
        Assert.Equal(2, game.Player.Prefs.MaxCompletedStage);

        // The new stage has no move of its own yet, and undo must not reach back into the finished
        // one.
        game.Model.UseUndoHint();
        Assert.True(game.Has<GameHasNothingToUndoEvent>());
        Assert.Equal(5, game.Snapshot.UndoHintAccountant.Balance);
    }

    [Fact]
    public void Only_the_first_move_past_the_best_score_beats_it()
    {
        var player = new TestPlayer();
        player.Prefs.BestScore = 2;
        using var game = TestGame.With("5 5 4 4 3 3 1 1 9", player);

        game.Tap(0, 0).Tap(0, 1).Tap(0, 2).Tap(0, 3).Tap(0, 4).Tap(0, 5).Tap(0, 6).Tap(0, 7);

        // The pairs are worth 1 point each, so the score runs 1, 2, 3, 4. Reaching the best score
        // of 2 does not beat it; the third move does, and the fourth must not report it again.
        Assert.Equal([false, false, true, false], game.Events.OfType<PlayerCompletedMoveEvent>().Select(move => move.BeatBestScore));
        Assert.Equal(2, game.Snapshot.BestScore);
    }

    [Fact]
    public void A_move_does_not_promise_pairs_that_it_has_just_used_up()
    {
        using var game = TestGame.With("5 5 1 2 3 4 . . .");
        // Makes the game look up a pair beforehand, and the fives are the only one. If that answer
        // were kept after the move, the game would still promise a pair, though 1 2 3 4 holds
        // none.
        game.Model.UseLightbulbHint();

        game.Tap(0, 0).Tap(0, 1);

        Assert.False(game.Last<PlayerCompletedMoveEvent>().AvailableMovesExists);
        Assert.True(game.Has<GameHasNoMorePairsEvent>());
    }

    [Fact]
    public void The_player_is_told_five_times_in_life_that_no_pair_is_left()
    {
        var player = new TestPlayer();
        var notices = 0;
        // The player is shared by the seven games and carries the number of notices from one to
        // the next, so the last two games stay silent.
        for (var round = 0; round < 7; round++)
        {
            using var game = TestGame.Restore(TestGame.Save(Boards.Cells("1 2 3 4")), player);
            game.Model.StartGame();
            notices += game.Events.OfType<GameHasNoMorePairsEvent>().Count();
        }

        Assert.Equal(5, notices);
    }

    [Fact]
    public void Nothing_moves_before_the_start_and_dead_or_unknown_cells_are_ignored()
    {
        using var game = TestGame.Restore(TestGame.Save(Boards.Cells("5 5 . 1 2")));
        game.Tap(0, 0);
        Assert.False(game.Has<PlayerToggleNumberEvent>());

        game.Model.StartGame();
        // Starting may raise events of its own, so the list is emptied before the taps that must
        // raise none: a cleared cell, an unknown id and a second start.
        game.Events.Clear();
        game.Tap(0, 2);
        game.Model.ToggleBoardCell(77);
        game.Model.StartGame();
        Assert.Empty(game.Events);
    }
}

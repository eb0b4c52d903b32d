/*
 * Checks how the board tells a scroll from a tap, and that an idle game stops drawing. The tests
 * drag between the screen positions of two cells, let the board settle, and then compare
 * selection, dead cells or the drawn digits. Twenty equal rows make a board long enough to scroll.
 */
using Kestrova.Zandle.Tests.Presentation.Game;

namespace Kestrova.Zandle.Tests.Presentation.Board;

public sealed class ScrollInGameTests
{
    [Fact]
    public void A_player_scrolls_a_long_board_from_any_digit_without_picking_it()
    {
        using var game = GameOnScreen.With(string.Join('\n', Enumerable.Repeat("1 2 3 4 1 2 3 4 1", 20)));
        game.Tap(row: 1, column: 3).Settle(0.2f);
        var top = game.Cell(0, 0).Center.Y;
        // Both centers are read before the drag, since the cells move along with the board.
        var (from, to) = (game.Cell(9, 1).Transform.WorldRect.Center, game.Cell(4, 1).Transform.WorldRect.Center);

        game.Host.Drag(from, to);
        game.Settle();

        Assert.True(game.Cell(0, 0).Center.Y > top + 400);
        // The pick made before the drag survives it, while the cell where the drag began stays
        // unpicked.
        Assert.True(game.IsSelected(1, 3));
        Assert.False(game.IsSelected(9, 1));
        Assert.Empty(game.Running.Faults);
    }

    [Fact]
    public void A_game_that_nobody_plays_draws_nothing()
    {
        using var game = GameOnScreen.With("1 2 3 4 5 6 7 8 4");
        game.Settle().Host.Picture();
        game.Settle();
        Assert.False(Engine.HeadlessHost.WouldDraw);
    }

    [Theory]
    [InlineData(null)] // a matching digit is picked already
    [InlineData(Hint.Bomb)]
    [InlineData(Hint.Eraser)]
    [InlineData(Hint.Swap)]
    public void A_scroll_plays_nothing_and_a_tap_plays_when_the_finger_is_lifted(Hint? tool)
    {
        using var game = GameOnScreen.With(string.Join('\n', Enumerable.Repeat("1 2 3 4 1 2 3 4 1", 20)), prepare: static game =>
            (game.Prefs.GamesUntilSwapHintAvailable, game.Prefs.SwapHintTutorialCompleted) = (0, true));
        if (tool is { } hint)
            game.Tap(hint).Settle();
        // Picks the 2 at row 8, so a stray tap on the 2 below it would clear the pair.
        if (tool is null or Hint.Swap)
            game.Tap(row: 8, column: 1).Settle(0.2f);
        var board = game.Draw();
        var (from, to) = (game.Cell(9, 1).Transform.WorldRect.Center, game.Cell(5, 1).Transform.WorldRect.Center);

        game.Host.Drag(from, to);
        game.Settle();
        // The drawing shows digits and dead cells but not selection, so equality means that
        // nothing was played.
        Assert.Equal(board, game.Draw());
        game.Host.Drag(to, from);
        game.Settle();

        // Swapping two equal digits would leave the drawing as it was, so the swap goes to the 3
        // in column 2.
        if (tool == Hint.Swap)
            game.Tap(row: 9, column: 2);
        else
            game.Tap(row: 9, column: 1);
        Assert.NotEqual(board, game.Settle().Draw());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    public void A_finger_that_slides_a_little_still_taps_however_long_the_board_is(int rows)
    {
        using var game = GameOnScreen.With(string.Join('\n', Enumerable.Repeat("1 2 3 4 5 6 4 4 9", rows)));
        game.Tap(0, 6);
        var place = game.Cell(0, 7).Transform.WorldRect.Center;

        // The slide of 20 each way starts on the second 4 and must still complete the pair.
        game.Host.Drag(place, place + new System.Numerics.Vector2(20, 20), frames: 3);
        game.Settle();

        Assert.True(game.IsDead(0, 6) && game.IsDead(0, 7));
    }
}

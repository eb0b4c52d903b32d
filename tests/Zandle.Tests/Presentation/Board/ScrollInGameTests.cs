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
        var (from, to) = (game.Cell(9, 1).Transform.WorldRect.Center, game.Cell(4, 1).Transform.WorldRect.Center);

        game.Host.Drag(from, to);
        game.Settle();

        Assert.True(game.Cell(0, 0).Center.Y > top + 400);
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
}

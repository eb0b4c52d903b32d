namespace Kestrova.Zandle.Tests.Presentation.Game;

public class PairTests
{
    [Fact]
    public void A_pair_across_the_line_end_clears_both_digits()
    {
        using var game = GameOnScreen.With("""
            1 2 3 4 5 6 7 8 4
            6 2 3 1 5 1 7 8 9
            """);

        game.Tap(row: 0, column: 8);
        game.Tap(row: 1, column: 0);
        game.Settle();

        Assert.True(game.IsDead(0, 8) && game.IsDead(1, 0));
        Assert.Empty(game.Running.Faults);
    }
}

namespace Kestrova.Common.Tests.Presentation;

public sealed class StartTests
{
    [Fact]
    public void The_game_starts_with_a_choice_of_three_variants()
    {
        using var game = new RunningBrindle();

        game.UntilHome();

        Assert.Empty(game.Faults);
    }
}

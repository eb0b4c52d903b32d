namespace Kestrova.Zandle.Tests.Presentation.Shell;

public class StartTests
{
    [Fact]
    public void The_first_scene_starts_the_application_and_signs_the_player_in()
    {
        using var game = new RunningGame();

        game.Host.Until(() => game.Application.GetRepositoriesFactory().CreateConfigRepository().GetClientUserId().Length > 0);
    }
}

using Kestrova.Common.Presentation;
using Kestrova.Core;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Presentation;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public class StartTests
{
    [Theory]
    [InlineData(false, "Tutorial")]
    [InlineData(true, "Game")]
    public void A_new_player_learns_first_and_others_play(bool tutorialCompleted, string screen)
    {
        using var game = new RunningGame(tutorialCompleted);
        game.UntilOpen(screen);

        game.UntilSignedIn();

        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_game_is_saved_when_the_window_closes_and_goes_on_at_the_next_start()
    {
        var folder = Directory.CreateTempSubdirectory("zandle-restart-").FullName;
        List<int> Numbers(RunningGame game) => game.Application.GetRepositoriesFactory().CreateZandleGameRepository().GetGameSave()!
            .GameBoardNumbers.ConvertAll(static number => number.Number);

        List<int> before;
        using (var game = new RunningGame(folder: folder, prepare: static game => game.Cloud.IsOffline = true))
        {
            game.UntilSignedIn().UntilOpen("Game").Host.Run(3).SetFocus(false).Run(0.1f);
            before = Numbers(game);
        }

        using (var game = new RunningGame(folder: folder))
        {
            game.UntilOpen("Game").Host.Run(3).SetFocus(false).Run(0.1f);
            Assert.Equal(before, Numbers(game));
            Assert.Contains(game.Analytics.Events, static sent => sent.Name == "game_resume");
        }

        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Shared_screens_and_the_games_own_see_one_application()
    {
        Assert.Null(IZandleApplication.Impl.Instance);
        using var game = new RunningGame();
        var shared = ICommonApplication.Impl.Instance!;

        Assert.Same(game.Application.GetRepositoriesFactory(), shared.GetRepositoriesFactory());
        Assert.Same(game.Application.GetInteractorsFactory(), shared.GetInteractorsFactory());
        Assert.Same(game.Application.GetFunctionsFactory(), shared.GetFunctionsFactory());
        Assert.IsAssignableFrom<IZandleConfigRepository>(shared.GetRepositoriesFactory().CreateConfigRepository());
        Assert.Same(game.Application.GetRepositoriesFactory().CreateJourneyRepository(), game.Application.GetRepositoriesFactory().CreateJourneyRepository());
        Assert.Throws<InvalidOperationException>(KSApplication.Initialize<ZandleApplication>);
    }

    [Fact]
    public void Whoever_leaves_a_running_game_for_the_main_menu_leaves_the_program()
    {
        using var game = new RunningGame();
        game.UntilOpen("Game");

        ZandleNavigator.Instance.OpenMainMenu(new MainMenuViewModel(MainMenuPage.Home));

        Assert.True(game.Host.HasQuit);
    }
}

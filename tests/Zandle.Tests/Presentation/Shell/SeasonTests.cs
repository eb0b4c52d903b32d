/*
 * Starts games in a given season and judges them by two signs: the colour of the pixel at (1, 1),
 * taken as the ground, and whether the scene on top holds the decorations. The usual ground is the
 * one seen before the season has taken effect, and later scenes are compared with it or with the
 * season's.
 */
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Presentation.Results;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

/// <summary>The game from its start to a result, as it looks during a season.</summary>
public sealed class SeasonTests
{
    [Theory]
    [InlineData("halloween")]
    [InlineData("thanksgiving_day")]
    [InlineData("new_year")]
    public void All_screens_stand_on_the_seasons_ground_and_come_to_rest(string season)
    {
        using var game = new RunningGame(season: season);
        var usual = Ground(game);
        game.UntilHome();
        var ground = Ground(game);
        Assert.NotEqual(usual, ground);
        game.Play().Host.Run(20);
        Assert.Equal(ground, Ground(game));

        // Nothing is touched from here on, so by the end of the run the decorations too have to be
        // still, or the window would go on being drawn.
        game.Host.Picture();
        game.Host.Run(60);
        Assert.False(HeadlessHost.WouldDraw, "Nobody does anything, and yet something moves.");

        ZandleNavigator.Instance.OpenGameResult(Endings.Classic(120, 450), InterstitialAdViewModel.None);
        game.UntilOpen(GameResultScene.Endpoint);
        Assert.Equal(ground, Ground(game));
        ZandleNavigator.Instance.OpenGame(GameViewModel.NewGame, InterstitialAdViewModel.None);
        game.UntilOpen(GameScene.Endpoint);
        Assert.Equal((ground, true), (Ground(game), IsDecorated(game)));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Snow_falls_again_when_the_player_is_back()
    {
        using var game = new RunningGame(season: "new_year");
        game.Play().Host.Run(40).Picture();

        // A mere move of the pointer counts as the player being back; no tap is needed.
        game.Host.Move(default).Run(0.5f);

        Assert.True(HeadlessHost.WouldDraw);
    }

    [Fact]
    public void A_season_that_the_cloud_tells_of_late_reaches_the_open_game()
    {
        // The delay keeps the season back, so that the game is open and undecorated before it
        // arrives.
        using var game = new RunningGame(season: "new_year", prepare: static game => game.Cloud.Delay = TimeSpan.FromSeconds(2));
        game.Host.Until(() => game.Top == MainMenuScene.Endpoint);
        game.Play();
        var usual = Ground(game);
        Assert.False(IsDecorated(game));

        game.Host.Until(() => IsDecorated(game));

        Assert.NotEqual(usual, Ground(game));
    }

    private static Color Ground(RunningGame game) => game.Host.PixelAt(1, 1);

    /// <summary>
    /// Also false while there is no scene on top or it has no controller yet.
    /// </summary>
    private static bool IsDecorated(RunningGame game) => SceneManager.Instance.GetTopNode()?.Controller?.Object.Find(HolidayDecorations.Name) is not null;
}

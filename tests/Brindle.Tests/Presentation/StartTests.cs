using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Tests.Presentation;

public sealed class StartTests
{
    [Theory]
    [InlineData(0, GameId.AllFives, 250)]
    [InlineData(1, GameId.Draw, 200)]
    [InlineData(2, GameId.Block, 150)]
    public void A_tap_on_a_variant_opens_its_table(int button, GameId variant, int winScore)
    {
        using var game = new RunningBrindle();
        game.UntilHome();

        game.Host.Tap(Variants(game)[button]);
        game.UntilOpen(GameScene.Endpoint);

        var state = StateOf(game);
        Assert.Equal((variant, winScore), (state.Game, state.MaxScore));
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Of_two_quick_taps_the_first_counts()
    {
        using var game = new RunningBrindle();
        game.UntilHome();

        game.Host.Tap(Variants(game)[2]).Tap(Variants(game)[0]);
        game.UntilOpen(GameScene.Endpoint);

        Assert.Equal(GameId.Block, StateOf(game).Game);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Nothing_speaks_of_the_puzzle()
    {
        using var game = new RunningBrindle();
        game.UntilHome();

        Assert.Equal("Brindle", StringId.GameTitle.ToText());
        Assert.All(game.Ads.Texts(), static text => Assert.DoesNotContain("Zandle", text.Title + text.Text));
        Assert.Equal("kestrova.brindle", ApplicationConfig.Runtime!.AndroidBundleId);
    }

    private static List<StartGameButton> Variants(RunningBrindle game) => [.. game.Scene<HomeFragmentScene>().Object.GetInChildren<StartGameButton>()];

    private static GameState StateOf(RunningBrindle game)
    {
        GameState? state = null;
        new GameRepository().GetGameState().Subscribe(value => state = value).Dispose();
        return state!;
    }
}

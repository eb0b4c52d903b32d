/*
 * Plays whole games through the running interface of a TableGame until the result scene is on top,
 * then reads the labels there. The second test goes on from the result to the main menu and walks
 * back through its pages to see when another game is offered.
 */
using System.Text.RegularExpressions;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation.Table;

public class WholeGameTests
{
    [Theory]
    [InlineData(BrindleGameId.AllFives)]
    [InlineData(BrindleGameId.Draw)]
    [InlineData(BrindleGameId.Block)]
    public void A_game_can_be_played_to_its_end(BrindleGameId variant)
    {
        using var game = new TableGame(variant);

        game.Until(() => game.Game.Top == GameResultScene.Endpoint);

        Assert.Empty(game.Game.Faults);
        var result = game.Game.Scene<GameResultScene>().Object.GetInChildren<TextLabel>().Select(static label => label.Text);
        // Matches a line such as "Ann won 60 to 35". The winner's name may not begin with 0 and
        // his points must be above zero, while the loser may have none.
        Assert.Contains(result, static text => Regex.IsMatch(text, @"^(?!0)\S+ won [1-9]\d* to \d+$"));
    }

    [Fact]
    public void After_a_game_the_cup_offers_another_like_it_until_the_player_goes_home()
    {
        using var table = new TableGame(BrindleGameId.Block);
        var game = table.Game;
        table.Until(() => game.Top == GameResultScene.Endpoint);

        game.UntilOpen(GameResultScene.Endpoint).Host.Run(2).Tap(game.Scene<GameResultScene>().Object.GetInChildren<PositiveButton>().First());
        UntilPage(MainMenuPage.Tourney);
        Assert.True(Offer().Object.IsActiveInHierarchy);

        // League is opened on top of Tourney, so the first Escape leads back to Tourney and the
        // second to Home, where the offer must be gone.
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.League, withStartNewGameOption: false);
        UntilPage(MainMenuPage.League);
        game.Host.Press(Key.Escape);
        UntilPage(MainMenuPage.Tourney);
        game.Host.Press(Key.Escape);
        UntilPage(MainMenuPage.Home);
        Assert.False(Offer().Object.IsActiveInHierarchy);
        Assert.Empty(game.Faults);

        // Looks the button up at each call, so that it belongs to the menu as it is now.
        StartGameButton Offer() => game.Scene<MainMenuScene>().Object.GetInChildren<StartGameButton>().Last();

        // The result scene must have gone before UntilHome is asked. The extra second lets the
        // page settle before the next key or check.
        void UntilPage(MainMenuPage page) =>
            game.Host.Until(() => game.Top != GameResultScene.Endpoint && game.UntilHome().Scene<MainMenuScene>().ActivePage == page).Run(1);
    }
}

/*
 * Checks how the bottom menu, the Escape key and the hints page work together on the main menu.
 * Each test starts a fresh game at home, moves by tapping labels and waits for the active page or
 * the topmost scene. Coming back from the hints page opens an offer of free hints, which the tests
 * have to close before home is on top again.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

namespace Kestrova.Zandle.Tests.Presentation.Home;

public class MainMenuTests
{
    /// <summary>
    /// Escape has three meanings in turn: back to home from another page, closing a dialog, and
    /// quitting from home.
    /// </summary>
    [Fact]
    public void Escape_leads_home_from_another_page_and_from_there_out_of_the_game()
    {
        using var home = new HomeOnScreen();
        home.Tap(StringId.HintsTitle).Until(MainMenuPage.Shop);

        home.Game.Host.Press(Key.Escape);
        home.Until(MainMenuPage.Home);
        Assert.False(home.Game.Host.HasQuit);

        home.Game.UntilOpen(FreeHintsDialogScene.Endpoint).Host.Press(Key.Escape);
        home.Game.UntilOpen(MainMenuScene.Endpoint).Host.Press(Key.Escape);
        Assert.False(home.Game.Host.HasQuit, "Who was closing the dialog with that key is still at it.");
        // After a pause of 0.6 seconds the same key quits, whereas right after the dialog it did
        // not.
        home.Game.Host.Run(0.6f).Press(Key.Escape);
        Assert.True(home.Game.Host.HasQuit);
    }

    /// <summary>
    /// The number is how many frames pass between the tap and Escape, so the key meets the change
    /// of page at different points.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Escape_on_the_way_to_another_page_does_not_end_the_game(int frames)
    {
        using var home = new HomeOnScreen();

        home.Tap(StringId.HintsTitle);
        for (var frame = 0; frame < frames; frame++)
            home.Game.Host.Step();
        home.Game.Host.Press(Key.Escape).Run(1);

        Assert.Equal((false, MainMenuPage.Home), (home.Game.Host.HasQuit, home.Page));
    }

    /// <summary>
    /// The further second gives a second offer time to open, which would then be on top in place of
    /// the menu.
    /// </summary>
    [Fact]
    public void Whoever_returns_from_the_hints_is_offered_some_once()
    {
        using var home = new HomeOnScreen();
        home.Tap(StringId.HintsTitle).Until(MainMenuPage.Shop).Tap(StringId.MenuHome);

        home.Game.UntilOpen(FreeHintsDialogScene.Endpoint).Host.Press(Key.Escape);
        home.Game.UntilOpen(MainMenuScene.Endpoint).Host.Run(1);

        Assert.Equal(MainMenuScene.Endpoint, home.Game.Top);
    }

    /// <summary>
    /// After two seconds the ad is closed too early, which earns nothing and opens a message box.
    /// After seven it pays three lightbulbs and leads straight back to the menu.
    /// </summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(7, 3)]
    public void Lightbulbs_are_earned_by_watching_to_the_end(float seconds, int earned)
    {
        using var home = new HomeOnScreen();
        var before = Lightbulbs(home);
        home.Tap(StringId.HintsTitle).Until(MainMenuPage.Shop).Tap(StringId.WatchButton);

        home.Game.Host.Until(() => home.Game.Ads.Screen is not null).Run(seconds).Tap(home.Game.Ads.Screen!.CloseButton);
        home.Game.UntilOpen(earned > 0 ? MainMenuScene.Endpoint : "MessageBoxDialog").Host.Run(1);

        // Compares the difference, so the test does not depend on what a new player starts with.
        Assert.Equal(earned, Lightbulbs(home) - before);
        Assert.Equal(earned == 0, home.Shows(StringId.WatchFullAdsTitle));
    }

    private static long Lightbulbs(HomeOnScreen home)
    {
        var wallets = home.Game.Application.GetRepositoriesFactory().CreateWalletsRepository().GetWallets(LoadingMode.Local);
        // Keeps the game running until the task is done, as blocking on the result would stop the
        // frames that it may need.
        home.Game.Host.Until(() => wallets.IsCompleted);
        return wallets.Result.Single(static wallet => wallet.CurrencyId == ZandleCurrencyId.Lightbulbs).Balance;
    }
}

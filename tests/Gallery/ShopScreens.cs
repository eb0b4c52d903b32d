/*
 * Shows the shop as a page and as a dialog, the purchase confirmation, and the dialog for too few
 * chips. Each starts from the home page with a set chip balance. Page and dialog are both an
 * IMiniGamesView, so ShowOffers fills either one once OpenPage or OpenDialog has detached its
 * presenter. Buy sets nothing afterwards, because the item handed over on opening holds all that
 * the confirmation needs.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Gallery;

/// <summary>Where the player comes by chips, and spends them.</summary>
internal static class ShopScreens
{
    /// <summary>
    /// The last argument is the style to preview, and the page says which kind of item it belongs
    /// to.
    /// </summary>
    public static void BuyTiles(RunningBrindle game) => Buy(game, InventoryPage.Brindle, "ClassicBlack");

    public static void BuyTheme(RunningBrindle game) => Buy(game, InventoryPage.Application, "DefaultPurple");

    public static void Page(RunningBrindle game)
    {
        OpenPage(game);
        ShowOffers(game.Scene<ShopFragmentScene>());
    }

    /// <summary>
    /// The state is set through the interface that page and dialog share, after the presenter is
    /// gone, so Empty stays.
    /// </summary>
    public static void PageNotLoaded(RunningBrindle game)
    {
        OpenPage(game);
        ((IMiniGamesView)game.Scene<ShopFragmentScene>()).SetContentState(ContentState.Empty);
    }

    public static void Dialog(RunningBrindle game)
    {
        OpenDialog(game);
        ShowOffers(game.Scene<ShopDialogScene>());
    }

    /// <summary>
    /// The presenter has had its second and is detached by then, so Loading is set again by hand
    /// and lasts for the picture.
    /// </summary>
    public static void DialogLoading(RunningBrindle game)
    {
        OpenDialog(game);
        ((IMiniGamesView)game.Scene<ShopDialogScene>()).SetContentState(ContentState.Loading);
    }

    public static void DialogNotLoaded(RunningBrindle game)
    {
        OpenDialog(game);
        ((IMiniGamesView)game.Scene<ShopDialogScene>()).SetContentState(ContentState.Empty);
    }

    public static void NotEnoughBalance(RunningBrindle game)
    {
        BrindleScreens.OpenHome(game, chips: 40);
        // The dialog is asked for directly, without a purchase that fails first; the 40 chips are
        // merely the balance behind it.
        BrindleNavigator.Instance.OpenNotEnoughBalanceDialog(game.Scene<MainMenuScene>());
        game.UntilOpen(NotEnoughBalanceDialogScene.Endpoint).Host.Run(1);
        // Detached only after the dialog has run for a second, so that the option set next is the
        // last word.
        game.Scene<NotEnoughBalanceDialogScene>().Presenter.DetachView();
        game.Scene<NotEnoughBalanceDialogScene>().ShowWatchAdOption(Game(MiniGameId.AdGame, 500, default));
    }

    private static void OpenPage(RunningBrindle game)
    {
        BrindleScreens.OpenHome(game, chips: 12_450);
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Shop, withStartNewGameOption: false);
        // Waits for the switch of page and then one more second, so that the presenter has said
        // its part before it is detached.
        game.Host.Until(() => game.Scene<MainMenuScene>().ActivePage == MainMenuPage.Shop).Run(1);
        game.Scene<ShopFragmentScene>().Presenter.DetachView(); // no server is there, so the screens are told what to show
    }

    private static void OpenDialog(RunningBrindle game)
    {
        // With 40 chips instead of the page's 12,450, the dialog opens for a player who is short
        // of them.
        BrindleScreens.OpenHome(game, chips: 40);
        BrindleNavigator.Instance.OpenShopDialog(new() { Title = StringId.ChipsShortTitle.ToText() });
        game.UntilOpen(ShopDialogScene.Endpoint).Host.Run(1);
        game.Scene<ShopDialogScene>().Presenter.DetachView();
    }

    private static void ShowOffers(IMiniGamesView view)
    {
        // The free chips come 3 hours, 58 minutes and 30 seconds from now and so are still to be
        // waited for. The other two get the default date, which is long past, so they are
        // available at once.
        view.SetFreeChipsState(Game(MiniGameId.FreeChips, 150, WallClock.UtcNow + new TimeSpan(3, 58, 30)));
        view.SetAdGameState(Game(MiniGameId.AdGame, 500, default));
        view.SetJackpotGameState(Game(MiniGameId.Jackpot, 1000, default));
        // Set last, when all three offers are in place, so that the view doesn't turn Available
        // without them.
        view.SetContentState(ContentState.Available);
    }

    /// <summary>
    /// Each game has a single prize, in chips.
    /// </summary>
    private static MiniGameViewModel Game(MiniGameId id, int amount, DateTime availableAt) => new()
    {
        Id = id,
        AvailableAt = availableAt,
        Prizes = [new() { Currency = CurrencyId.Chips, IconPath = "Sprites/Chip", Amount = amount }],
    };

    private static void Buy(RunningBrindle game, InventoryPage page, string style)
    {
        // 12,450 chips cover the price of 1200, so this is a purchase the player can afford.
        BrindleScreens.OpenHome(game, chips: 12_450);
        BrindleNavigator.Instance.OpenPuchaseConfirmationDialog(
            game.Scene<MainMenuScene>(),
            page,
            new("shop-item", "catalog-item") { Preview = style, Price = 1200, CurrencyIcon = "Sprites/Chip" });
        game.UntilOpen(PurchaseConfirmationDialogScene.Endpoint);
    }
}

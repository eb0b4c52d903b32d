using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Tests.Presentation;

namespace Kestrova.Gallery;

/// <summary>Where the player comes by chips, and spends them.</summary>
internal static class ShopScreens
{
    public static void BuyTiles(RunningBrindle game) => Buy(game, InventoryPage.Brindle, "BlackLacquer");

    public static void BuyTheme(RunningBrindle game) => Buy(game, InventoryPage.Application, "DefaultGreen");

    private static void Buy(RunningBrindle game, InventoryPage page, string style)
    {
        BrindleNavigator.Instance.OpenPuchaseConfirmationDialog(
            game.Scene<MainMenuScene>(),
            page,
            new("shop-item", "catalog-item") { Preview = style, Price = 1200, CurrencyIcon = "Sprites/Chip" });
        game.UntilOpen(PurchaseConfirmationDialogScene.Endpoint);
    }
}

/*
 * Brings the running game to its inventory page and leaves it in one of several states. Open walks
 * from the home scene through the main menu to the wanted page and waits for it; Show builds on
 * that, hands the page made-up shop items and scrolls. NotLoaded stops after Open, so its page has
 * been given no items. Wear changes the application's style only after Show has filled the page.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Core.Environment;
using Kestrova.Core.Scenes;

namespace Kestrova.Gallery;

/// <summary>The styles to wear and to buy. No server is there, so the pages are told what is on sale.</summary>
internal static class StyleScreens
{
    public static void Tiles(RunningBrindle game) => Show(game, InventoryPage.Brindle, scroll: 0);

    public static void TilesBelow(RunningBrindle game) => Show(game, InventoryPage.Brindle, scroll: 1);

    public static void Application(RunningBrindle game) => Show(game, InventoryPage.Application, scroll: 0);

    public static void ApplicationBelow(RunningBrindle game) => Show(game, InventoryPage.Application, scroll: 1);

    public static void NotLoaded(RunningBrindle game) => Open(game, InventoryPage.Brindle);

    /// <summary>The whole page in one of the application's styles.</summary>
    public static void Wear(RunningBrindle game, string style)
    {
        Show(game, InventoryPage.Brindle, scroll: 0);
        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.Application, style, notify: true);
    }

    private static void Show(RunningBrindle game, InventoryPage page, float scroll)
    {
        var scene = Open(game, page);
        var styles = page == InventoryPage.Brindle ? StyleId.DiceView.Values : StyleId.Application.Values;
        // Sorting by equality with this style puts it at index 0, where it costs nothing and is
        // owned and selected. The sort is stable, so the other styles keep their order.
        var worn = page == InventoryPage.Brindle ? StyleId.DiceView.ClassicWhite : StyleId.Application.DefaultGreen;
        // Every state follows from the position: 0 to 2 are owned, 4 is loading and costs 1000,
        // and elite ones begin at 15, so a list of 15 styles or fewer shows none.
        scene.SetInventory([.. styles.OrderByDescending(style => style == worn).Select((style, at) => new InventoryShopItemViewModel(style, style)
        {
            Preview = style,
            Price = at * 250,
            CurrencyIcon = CurrencyImagePathMapper.Default.Map(CurrencyId.Chips, many: false),
            IsOwned = at < 3,
            IsSelected = at == 0,
            IsElite = at > 14,
            IsLoading = at == 4,
        })]);
        scene.SetContentState(ContentState.Available);
        game.Host.Run(0.5f);
        var list = scene.Object.GetInChildren<ScrollRectEx>().First();
        // Moves the content by the part that does not fit the list: content 1500 high in a list of
        // 600 moves by 900 at scroll 1 and stays put at 0. The run above comes first so that the
        // heights are read with the new items in place.
        list.Content.AnchoredPosition += new System.Numerics.Vector2(0, scroll * (list.Content.Height - list.Transform.Height));
    }

    private static InventoryPageFragmentScene Open(RunningBrindle game, InventoryPage page)
    {
        BrindleScreens.OpenHome(game, chips: 12_450);
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Inventory, withStartNewGameOption: false);
        game.Host.Run(2);
        game.Scene<InventoryFragmentScene>().NavigateTo(page);
        var endpoint = InventoryPageNavigationMapper.ToEndpoint(page);
        // A node with the right endpoint is not enough; its controller must exist too before the
        // page's scene is fetched below.
        game.Host.Until(() => SceneManager.Instance.GetHierarchyTree().Any(node => node.Endpoint == endpoint && node.Controller is not null)).Run(1);
        var scene = game.Scene<InventoryPageFragmentScene>();
        game.Host.Until(() => scene.Object.GetInChildren<StubView>().Any(static stub => stub.Object.IsActiveInHierarchy)).Run(1.5f);
        return scene;
    }
}

/*
 * Checks buying and wearing styles on three levels. The first test plays through the inventory
 * page with a real server and follows the chips from purchase to purchase. The second joins the
 * page's presenter to SlowShop, whose purchases stay open until the test answers them, and to
 * StylesView, which keeps what it is shown. The third builds a single preview in a scene of its
 * own and compares it with the style worn by the whole application.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Core.Environment;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

public sealed class StylesTests
{
    private static long Chips => new BalanceRepository().GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips);

    /// <summary>With the 1000 chips of a new player, against a real server.</summary>
    [Fact]
    public void Styles_are_bought_once_and_worn_at_once()
    {
        using var server = new ServerProcess();
        using var game = new RunningBrindle();
        // The starting chips must have arrived from the server, since the sums below count down
        // from 1000.
        game.UntilHome().Host.Until(static () => Chips == 1000);
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Inventory, withStartNewGameOption: false);

        Tap(StyleId.DiceView.ClassicBlack);
        // The tap only asks. Leaving the question with Escape must neither buy the style nor put
        // it on.
        game.UntilOpen(PurchaseConfirmationDialogScene.Endpoint).Host.Press(Key.Escape).Run(1);
        Assert.False(Card(StyleId.DiceView.ClassicBlack)!.IsSelected);

        // The style costs 300, so 1000 becomes 700.
        Buy(StyleId.DiceView.ClassicBlack, chipsLeft: 700);
        var blackFace = EnvironmentSystem.Instance.GetSprite(EnvironmentPropertyId.DiceForegroundSprite);
        // Compares references: the sprite in use must be the very object that the resources hand
        // out for this path.
        Assert.Same(Resources.Load<Sprite>("Environment/Sprites/Tiles/ClassicBlackFace"), blackFace);

        // The first tab leads to the application styles; the cards looked up from here on belong
        // to that page.
        game.Host.Tap(game.Scene<InventoryFragmentScene>().Object.GetInChildren<TabButtonView>().First()).Run(1);
        Buy(StyleId.Application.DefaultBlue, chipsLeft: 400);
        // Neither tap asks for a purchase: both styles can be worn already, so the balance stays
        // at 400. The tile face bought before must also outlast the change of application style.
        Tap(StyleId.Application.DefaultGreen);
        Tap(StyleId.Application.DefaultBlue);
        Assert.Same(blackFace, EnvironmentSystem.Instance.GetSprite(EnvironmentPropertyId.DiceForegroundSprite));
        Assert.Equal(400, Chips);

        // This style costs more than the 400 chips left, so confirming leads to the shop and takes
        // nothing.
        Tap(StyleId.Application.NightSky);
        Confirm();
        game.UntilOpen(ShopDialogScene.Endpoint);
        Assert.Equal(400, Chips);
        Assert.Empty(game.Faults);

        void Buy(string style, long chipsLeft)
        {
            Tap(style);
            Confirm();
            // Waits for both effects, as the card's selection and the balance need not change in
            // the same frame. The purchase also has to put the style on by itself.
            game.Host.Until(() => Card(style) is { IsSelected: true } && Chips == chipsLeft).Run(0.5f);
        }

        void Confirm()
        {
            game.UntilOpen(PurchaseConfirmationDialogScene.Endpoint);
            game.Host.Tap(game.Scene<PurchaseConfirmationDialogScene>().Object.GetInChildren<PositiveButton>().First());
        }

        void Tap(string style)
        {
            // After a change of page the cards appear only later, so the card is waited for before
            // its view is fetched.
            game.Host.Until(() => Card(style) is not null);
            var view = Views().First(view => view.GetViewTag<InventoryShopItemViewModel>()!.Preview == style);
            var list = game.Scene<InventoryPageFragmentScene>().Object.GetInChildren<ScrollRectEx>().First();
            // Scrolls by setting the position directly, so that the card lies in view: one at
            // -1000 gives 1000 - 400 = 600. The short run afterwards lets the list settle before
            // the tap.
            list.Content.AnchoredPosition = new(list.Content.AnchoredPosition.X, -view.Transform.AnchoredPosition.Y - 400);
            game.Host.Run(0.1f).Tap(view).Run(0.1f);
        }

        // Yields null while no visible card carries this style, which lets callers poll for it.
        InventoryShopItemViewModel? Card(string style) =>
            Views().Select(static view => view.GetViewTag<InventoryShopItemViewModel>()!).FirstOrDefault(item => item.Preview == style);

        // Looks for the page in the scene tree first and yields nothing while it is absent, so
        // polling can begin before the page has opened.
        IEnumerable<StylePreviewView> Views() => SceneManager.Instance.GetHierarchyTree().Any(static node => node.Controller is InventoryPageFragmentScene)
            ? game.Scene<InventoryPageFragmentScene>().Object.GetInChildren<StylePreviewView>().Where(static view => view.Object.IsActiveInHierarchy)
            : [];
    }

    [Fact]
    public void A_purchase_that_the_player_no_longer_waits_for_is_not_put_on()
    {
        using var host = new HeadlessHost();
        var shop = new SlowShop();
        var view = new StylesView();
        var presenter = new InventoryPagePresenter(shop);
        presenter.AttachView(view);
        presenter.Initialize(InventoryPage.Brindle);
        host.Until(() => view.State == ContentState.Available);

        // The purchase of item 1 stays open because its answer is not set yet. Meanwhile the
        // player puts on item 0, which he owns.
        presenter.OnConfirmPurchaseInventoryItem(view.Items[1]);
        presenter.OnInventoryItemClick(view.Items[0]);
        shop.Answer.SetResult(PurchaseOperationResult.Success);
        // Gives the presenter time to take in the late success. A "wear 1" after it would undo the
        // player's newer choice.
        host.Run(0.2f);
        Assert.Equal(["buy 1", "wear 0"], shop.Calls);

        // A completion source can be completed only once, so the second purchase needs a new one,
        // set before the presenter asks for its task.
        shop.Answer = new();
        presenter.OnConfirmPurchaseInventoryItem(view.Items[1]);
        shop.Answer.SetResult(PurchaseOperationResult.ErrorServer);
        // A refused purchase must be reported, and nothing was clicked in between this time.
        host.Until(() => view.Messages == 1);
        presenter.Destroy();
    }

    [Fact]
    public void A_sample_shows_its_own_style_whatever_is_worn()
    {
        using var host = new HeadlessHost();
        DiceStylePreviewView? sample = null;
        // The preview is built when the scene opens, so the variable is filled only after
        // host.Open.
        SceneLoader.Register("Sample", scene => sample = DiceStylePreviewView.Build(new SceneObject("Canvas", scene)));
        host.Open("Sample");

        sample!.SetStylePreview(StyleId.DiceView.Wood);
        // Changes the style of the whole application and notifies its observers. The sample must
        // keep the wood it was given before.
        EnvironmentSystem.Instance.ApplyStyle(StyleGroupId.DiceView, StyleId.DiceView.Metal, notify: true);

        var wood = Resources.Load<Sprite>("Environment/Sprites/Tiles/WoodFace");
        // Each tile of the sample needs at least one image with the wood face; its other images
        // may show something else.
        Assert.All(sample.Object.GetInChildren<DiceView>(), dice => Assert.Contains(dice.Object.GetInChildren<Image>(), image => image.Sprite == wood));
    }

    /// <summary>One style that is owned, and one whose purchase is answered when the test says so.</summary>
    private sealed class SlowShop : IPlayerInventoryShopModel
    {
        private readonly BehaviorProperty<List<PlayerInventoryShopItem>> _items = new([Item(0, isOwned: true), Item(1, isOwned: false)]);

        public List<string> Calls { get; } = [];

        /// <summary>
        /// Replaceable, because each purchase takes the task of the source that is set at that
        /// moment.
        /// </summary>
        public TaskCompletionSource<PurchaseOperationResult> Answer { get; set; } = new();

        public IProperty<List<PlayerInventoryShopItem>> InventoryItems() => _items;

        public Task<OperationResult> Initialize(LoadingMode loadingMode, PlayerInventoryShopItemGroup itemGroup) => Task.FromResult(OperationResult.Success);

        /// <summary>
        /// Notes the call at once but returns a task that stays open until the test sets Answer.
        /// </summary>
        public Task<PurchaseOperationResult> PurchaseInventoryItem(string shopItemId, string catalogItemId)
        {
            Calls.Add($"buy {catalogItemId}");
            return Answer.Task;
        }

        public EquipInventoryResult EquipInventoryItem(string shopItemId, string catalogItemId)
        {
            Calls.Add($"wear {catalogItemId}");
            return EquipInventoryResult.Success;
        }

        /// <summary>
        /// The number serves as shop id, catalog id and index into the tile styles, so it must be
        /// valid there. It also appears in the noted calls, as in "buy 1".
        /// </summary>
        private static PlayerInventoryShopItem Item(int id, bool isOwned) => new(
            $"{id}", $"{id}", new($"{id}", "", "", StyleId.DiceView.Values[id], default, CatalogItemClass.BrindleStyle, "", 0, null), null, isOwned, isEquipped: false);
    }

    private sealed class StylesView : IInventoryPageContract.IInventoryPageView
    {
        public ContentState State { get; private set; }

        public List<InventoryShopItemViewModel> Items { get; private set; } = [];

        public int Messages { get; private set; }

        /// <summary>
        /// The items of SlowShop are free, so neither a question about the price nor a lack of
        /// chips may come up; either fails the test.
        /// </summary>
        public void OpenPurchaseConfirmationDialog(InventoryPage page, InventoryShopItemViewModel item) => Assert.Fail("Nothing has a price.");

        public void OpenNotEnoughBalanceDialog(ShopDialogViewModel shopDialog) => Assert.Fail("Nothing has a price.");

        /// <summary>
        /// Only counted: the test needs to know that one message came, not what it says.
        /// </summary>
        public void OpenPurchaseErrorDialog(MessageBoxDialogViewModel messageBox) => Messages++;

        public void SetInventory(List<InventoryShopItemViewModel> items) => Items = items;

        public void SetContentState(ContentState state) => State = state;
    }
}

/*
 * Checks the ways into and out of the shop, the answer of the purchase dialog, and the order in
 * which the options for a player short of chips appear. The first three tests run a whole game
 * without a server process; Own puts balances straight into the local database for one of them.
 * The last one needs no scene: it joins the presenter to SomeMiniGames, which answers differently
 * for local and remote loading, and to OptionsView, which writes down the calls it receives.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Database.Entries;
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
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;
using CloudCurrency = Kestrova.Core.Cloud.Data.Constants.CurrencyId;

namespace Kestrova.Common.Tests.Presentation;

public sealed class ShopTests
{
    [Fact]
    public void The_balance_and_its_plus_lead_to_the_shop_where_tickets_show_too()
    {
        using var game = new RunningBrindle().UntilHome();
        Own(chips: 1_234_567, tickets: 6);
        var menu = game.Scene<MainMenuScene>();
        var balances = menu.Object.GetInChildren<BalanceView>().ToList();
        // Gives the views time to take up the new balance before their texts are read.
        game.Host.Run(2);
        // The first view shows chips and the second tickets. On the home page only the chips are
        // visible.
        Assert.Equal((true, false), (balances[0].Object.IsActiveInHierarchy, balances[1].Object.IsActiveInHierarchy));
        Assert.Equal("1,234,567", balances[0].Object.GetInChildren<TextLabel>().First().Text);

        game.Host.Tap(balances[0].Object.GetInChildren<RoundButton>().Single());
        game.Host.Until(() => menu.ActivePage == MainMenuPage.Shop).Run(1);

        Assert.Equal("6", balances[1].Object.GetInChildren<TextLabel>().First().Text);
        // Both plus buttons, which lead to the shop, must be hidden while the shop page is open.
        Assert.All(balances, static balance => Assert.False(balance.Object.GetInChildren<RoundButton>().Single().Object.IsActiveInHierarchy));

        // Escape first leads from the shop page to the home page, where the tickets disappear
        // again.
        game.Host.Press(Key.Escape).Until(() => menu.ActivePage == MainMenuPage.Home).Run(1);
        Assert.False(balances[1].Object.IsActiveInHierarchy);
    }

    [Fact]
    public void The_way_back_from_the_jackpot_leads_to_the_shop()
    {
        using var game = new RunningBrindle().UntilHome();
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Shop, withStartNewGameOption: false);
        // The shop page must be active before the jackpot covers it, since it is the page to come
        // back to.
        game.Host.Until(() => game.Scene<MainMenuScene>().ActivePage == MainMenuPage.Shop).Run(1);
        BrindleNavigator.Instance.OpenJackpot();
        game.UntilOpen(JackpotScene.Endpoint);

        game.Host.Press(Key.Escape);
        // Waits for the main menu scene, whichever page it shows; the page itself is checked
        // below.
        game.UntilHome();

        Assert.Equal(MainMenuPage.Shop, game.Scene<MainMenuScene>().ActivePage);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_the_buy_button_says_yes(bool buys)
    {
        using var game = new RunningBrindle().UntilHome();
        // The price of 800 is only shown here: the test ends with the dialog's answer and buys
        // nothing.
        InventoryShopItemViewModel style = new("offer", "style") { Preview = "ClassicBlack", Price = 800 };
        BrindleNavigator.Instance.OpenPuchaseConfirmationDialog(game.Scene<MainMenuScene>(), InventoryPage.Brindle, style);
        game.UntilOpen(PurchaseConfirmationDialogScene.Endpoint);
        var dialog = game.Scene<PurchaseConfirmationDialogScene>();

        if (buys)
            game.Host.Tap(dialog.Object.GetInChildren<PositiveButton>().First());
        else
            game.Host.Press(Key.Escape);
        game.UntilHome();

        // The result is read after the dialog has closed. It must name the offered item in both
        // cases and say yes only after the buy button.
        Assert.Equal((style, buys), (dialog.Result.InventoryShopItem, dialog.Result.IsPurchaseConfirmed));
    }

    [Fact]
    public void The_cards_are_offered_only_as_long_as_the_server_has_them()
    {
        var model = new SomeMiniGames();
        var view = new OptionsView();
        var presenter = new NotEnoughBalancePresenter(model);
        presenter.AttachView(view);

        presenter.LoadData();

        // The remembered card brings "cards" and "options"; the server's empty list then brings
        // "no cards" and the options once more. The model returns completed tasks, so the test can
        // compare right after LoadData.
        Assert.Equal(["loader", "cards", "options", "no cards", "options"], view.Calls);
    }

    /// <summary>
    /// Writes past the server into the local tables. The player and the currencies go in before the
    /// balances that refer to them by id, and the change is announced once both amounts are stored.
    /// </summary>
    private static void Own(int chips, int tickets)
    {
        CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);
        CommonDatabase.Currency.InsertCurrencies([CloudCurrency.Chips, CloudCurrency.Tickets]);
        CommonDatabase.Balance.InsertPlayerBalance(new PlayerBalanceEntry(ClientData.PlayerId, CloudCurrency.Chips, chips));
        CommonDatabase.Balance.InsertPlayerBalance(new PlayerBalanceEntry(ClientData.PlayerId, CloudCurrency.Tickets, tickets));
        CommonDatabase.Balance.NotifyDataSetChanged();
    }

    /// <summary>This device remembers the cards; the server has none any more.</summary>
    private sealed class SomeMiniGames : IMiniGamesModel
    {
        private readonly BehaviorProperty<List<MiniGame>> _games = new([]);

        public IProperty<OperationState> LoadingState() => new BehaviorProperty<OperationState>(OperationState.None);

        public IProperty<List<MiniGame>> MiniGames() => _games;

        public bool IsMiniGameLoaded(MiniGameId miniGame) => true;

        /// <summary>
        /// Local loading yields one ad game with a prize of 5 chips, other modes an empty list.
        /// Setting the property tells its observers before the completed task is returned.
        /// </summary>
        public Task LoadMiniGames(LoadingMode loadingMode)
        {
            _games.Set(loadingMode == LoadingMode.Local ? [new(MiniGameId.AdGame, default, [], [new("a", CurrencyId.Chips, 5)])] : []);
            return Task.CompletedTask;
        }

        /// <summary>
        /// The presenter has no reason to play while it loads the options; if it did, the exception
        /// would show it.
        /// </summary>
        public Task<MiniGamePlayResult> Play(MiniGameId miniGame, CurrencyId paymentCurrency, string? prizeId) => throw new NotSupportedException();
    }

    /// <summary>
    /// Notes a word for each call in the order received. Calls the test does not expect, such as
    /// "shop" or "close", are noted as well and would spoil the comparison.
    /// </summary>
    private sealed class OptionsView : INotEnoughBalanceContract.INotEnoughBalanceView
    {
        public List<string> Calls { get; } = [];

        public void ShowWatchAdOption(MiniGameViewModel adMiniGame) => Calls.Add("cards");

        public void HideWatchAdOption() => Calls.Add("no cards");

        public void ShowEarnChipsOptions() => Calls.Add("options");

        public void ShowLoader() => Calls.Add("loader");

        public void OpenAdMiniGame() => Calls.Add("play");

        public void OpenShop() => Calls.Add("shop");

        public void Close() => Calls.Add("close");
    }
}

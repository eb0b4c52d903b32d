/*
 * Drives the main menu of a running game through its navigation bar and the Escape key. Each test
 * calls Open first, which starts the game, waits for home and stores it in _game; Menu and the
 * helpers for tapping and waiting read that field. The tests then look at the active page, the lit
 * button, the warning shown before closing, or the scene on top. No server is started here, which
 * the question about playing offline depends on.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

public sealed class MainMenuTests
{
    /// <summary>
    /// Set by Open, so nothing that uses it may run earlier. The test's own variable holds the same
    /// object and disposes of it.
    /// </summary>
    private RunningBrindle _game = null!;

    private MainMenuScene Menu => _game.Scene<MainMenuScene>();

    [Fact]
    public void Back_leads_through_the_pages_to_home_and_only_a_second_one_there_closes_the_game()
    {
        using var game = Open();
        TapPage(1);
        UntilPage(MainMenuPage.Lobby);
        _game.Host.Press(Key.Escape);
        UntilPage(MainMenuPage.Home);

        // The first press warns. Four seconds later that warning has lapsed, so the next press
        // warns again and does not close the game.
        _game.Host.Press(Key.Escape).Run(4).Press(Key.Escape).Run(1);
        Assert.False(_game.Host.HasQuit);

        // Comes one second after the previous press, while its warning still counts, and therefore
        // closes the game.
        _game.Host.Press(Key.Escape);
        Assert.True(_game.Host.HasQuit);
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void Another_page_takes_the_warning_away_and_home_gives_it_anew()
    {
        using var game = Open();
        _game.Host.Press(Key.Escape).Run(0.5f);
        Assert.Single(Menu.Object.GetInChildren<ConsoleMessageView>());

        TapPage(1);
        UntilPage(MainMenuPage.Lobby);
        Assert.Empty(Menu.Object.GetInChildren<ConsoleMessageView>());

        // This press leads back from the lobby, so the next one is the first at home. It must warn
        // again and not be taken as the second press after the earlier warning.
        _game.Host.Press(Key.Escape);
        UntilPage(MainMenuPage.Home);
        _game.Host.Press(Key.Escape).Run(0.5f);
        Assert.Single(Menu.Object.GetInChildren<ConsoleMessageView>());
        Assert.False(_game.Host.HasQuit);
    }

    /// <summary>
    /// The expected page comes first, then the buttons to tap: 0 is home, 1 the lobby, 3 the
    /// inventory. The taps 1, 4, 3 must therefore end at the inventory.
    /// </summary>
    [Theory]
    [InlineData(MainMenuPage.Lobby, 1, 0, 1)]
    [InlineData(MainMenuPage.Home, 1, 0)]
    [InlineData(MainMenuPage.Inventory, 1, 4, 3)]
    [InlineData(MainMenuPage.Home, 1, 0, 1, 0)]
    public void Of_hasty_taps_on_the_bar_the_last_one_decides_and_is_lit(MainMenuPage last, params int[] taps)
    {
        using var game = Open();
        // The taps follow each other without waiting for a page to open, so a later one arrives
        // while an earlier change may still be under way.
        Array.ForEach(taps, TapPage);
        _game.Host.Run(3);

        Assert.Equal(last, Menu.ActivePage);
        // Compares the lit state of all five buttons in bar order, so two lit buttons or none
        // would fail. The fifth is not the last tap in any case here and stays dark.
        Assert.Equal([last == MainMenuPage.Home, last == MainMenuPage.Lobby, last == MainMenuPage.Shop, last == MainMenuPage.Inventory, false], Buttons().Select(static button => button.IsSelected));
        Assert.Empty(_game.Faults);
    }

    [Fact]
    public void A_page_fades_in()
    {
        using var game = Open();
        TapPage(1);
        _game.Host.Until(static () => SceneManager.Instance.GetHierarchyTree().Any(static node => node.Controller is LobbyFragmentScene));
        // Looks shortly after the page has appeared, when it must be neither invisible nor fully
        // shown. Half a second later the fade has to be over.
        _game.Host.Run(0.05f);
        var page = _game.Scene<LobbyFragmentScene>().Object.GetInChildren<CanvasGroup>().First();
        Assert.InRange(page.Alpha, 0.01f, 0.99f);

        _game.Host.Run(0.5f);
        Assert.Equal(1, page.Alpha);
    }

    [Fact]
    public void A_page_that_does_not_exist_leads_home()
    {
        using var game = Open();
        TapPage(1);
        UntilPage(MainMenuPage.Lobby);
        Menu.Post(static () => BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.None, withStartNewGameOption: true));

        UntilPage(MainMenuPage.Home);
        Assert.NotEmpty(Buttons());
    }

    [Fact]
    public void Another_game_like_the_last_is_offered_until_the_player_goes_home()
    {
        using var game = Open();
        TapPage(1);
        UntilPage(MainMenuPage.Lobby);
        // Set before the menu is initialised, so that there is a last game to offer again.
        new SessionDataModel().LastPlayedGame().Set(BrindleGameId.Draw);
        Menu.Post(() => Menu.Presenter.Initialize(withStartNewGameOption: true));
        _game.Host.Run(0.5f);
        // While the offer is shown, the bar has no active button; its five buttons return with
        // home.
        Assert.Empty(Buttons());

        _game.Host.Tap(Menu.Object.GetInChildren<RoundButton>().Last());

        UntilPage(MainMenuPage.Home);
        Assert.Equal(5, Buttons().Count);
    }

    [Fact]
    public void Two_quick_taps_offline_ask_one_question()
    {
        using var game = Open();
        var games = _game.Scene<HomeFragmentScene>().Object.GetInChildren<StartGameButton>().ToList();
        // The taps hit two different games, so it is not enough for one button to ignore a second
        // tap.
        _game.Host.Tap(games[0]).Tap(games[1]);
        _game.UntilOpen(MessageBoxDialogScene.Endpoint);

        _game.Host.Tap(_game.Scene<MessageBoxDialogScene>().BtnNegative).Run(2);

        // A second question waiting behind the first would now be on top instead of the menu.
        Assert.Equal(MainMenuScene.Endpoint, _game.Top);
        Assert.Empty(_game.Faults);
    }

    private RunningBrindle Open() => _game = new RunningBrindle().UntilHome();

    /// <summary>
    /// Hidden buttons are left out. An empty list thus means that the bar is not shown, and TapPage
    /// would throw on it.
    /// </summary>
    private List<NavigationBarButtonView> Buttons() =>
        [.. Menu.Object.GetInChildren<NavigationBarButtonView>().Where(static button => button.Object.IsActiveInHierarchy)];

    private void TapPage(int index) => _game.Host.Tap(Buttons()[index]);

    /// <summary>
    /// The page counts as active before it has settled, so half a second more is run before the
    /// test goes on.
    /// </summary>
    private void UntilPage(MainMenuPage page) => _game.Host.Until(() => Menu.ActivePage == page).Run(0.5f);
}

/*
 * Lays out the frame of the main menu: the top bar with avatar, shortcuts and balances, the tab
 * bar, the card that offers another game, and the line for closing hints. The pages themselves are
 * separate scenes, which call PageArea to get the space between the bars. PageArea marks that
 * space with a component, and FitPage later finds the mark to resize it when the tab bar and the
 * card change places. Build must run before the view methods, as they use the fields filled here.
 */
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class MainMenuScene
{
    private const float BarTop = 48;
    private const float BarHeight = 96;
    private const float EditSize = 40;
    /// <summary>
    /// The 200 beside the button are 28 above the title, 96 for the title, 28 between title and
    /// button, and 48 below the button.
    /// </summary>
    private const float CardHeight = 200 + StartGameButton.Height;

    /// <summary>
    /// Holds the pages that have a tab. SetActivePage walks through it to mark the selected one, so
    /// a page without a tab, such as the profile, leaves all of them unselected.
    /// </summary>
    private readonly Dictionary<MainMenuPage, NavigationBarButtonView> _pageButtons = [];
    private SceneObject _ground = null!;
    private ImageView _avatar = null!;
    private AbstractButton _btnEditProfile = null!;
    private AbstractButton _btnLeaderboard = null!;
    private AbstractButton _btnFreeChips = null!;
    private BalanceView _chipsBalance = null!;
    private BalanceView _ticketsBalance = null!;
    private AbstractButton _btnSettings = null!;
    private SceneObject _navigationBar = null!;
    private SceneObject _startNewGameCard = null!;
    private StartGameButton _btnStartNewGame = null!;
    private AbstractButton _btnCloseStartNewGameCard = null!;
    private GameConsoleMessenger _closeGameHints = null!;

    public static void Register() => SceneRegistry.Register<MainMenuScene>(static scene => scene.Build());

    /// <summary>Makes the part of a page that the menu's bars leave free.</summary>
    public static SceneObject PageArea(SceneObject page)
    {
        var area = new SceneObject("PageArea", page);
        area.Transform.Fill(0, BarTop + BarHeight, 0, Kit.TabBarHeight);
        // The mark by which FitPage finds this area again. An area without it would keep its first
        // size when the card appears.
        area.Add<MenuPageArea>();
        return area;
    }

    /// <summary>Leaves a page the room above what stands on the lower edge now, so that the end of a list can be reached.</summary>
    private void FitPage()
    {
        // Without a page there is nothing to resize. The lower margin depends on whether the card
        // is active, so callers must switch the card first and fit afterwards.
        foreach (var area in _page?.GetInChildren<MenuPageArea>() ?? [])
            area.Transform.Fill(0, BarTop + BarHeight, 0, _startNewGameCard.IsActive ? CardHeight : Kit.TabBarHeight);
    }

    /// <remarks>The pages are drawn below the bars and bring their own ground; only the first of them is waited for on this one.</remarks>
    private void Build()
    {
        // Kept in a field because it is hidden as soon as the first page arrives.
        _ground = Kit.Background(Object);
        BuildTopBar();
        BuildNavigationBar();
        BuildStartNewGameCard();
        var hints = new SceneObject("CloseGameHints", Object);
        // The hint line floats 36 above the tab bar.
        hints.Transform.Bottom(80, Kit.TabBarHeight + 36);
        _closeGameHints = hints.Add<GameConsoleMessenger>();
    }

    /// <summary>Who plays, and what he owns.</summary>
    private void BuildTopBar()
    {
        var bar = new SceneObject("TopBar", Kit.Column(Object));
        bar.Transform.Top(BarHeight, BarTop);
        _avatar = Kit.Avatar(bar, BarHeight);
        _avatar.Transform.Place(new(0, 0.5f), BarHeight, BarHeight);
        _btnEditProfile = BuildEditButton(_avatar.Object);
        _btnLeaderboard = Kit.RoundButton(bar, Icons.Leaderboard, BarHeight);
        // One bar height and 28 further from the left edge, which puts it beside the avatar with a
        // gap of 28. The gift button mirrors this from the right with a negative offset.
        _btnLeaderboard.Transform.Place(new(0, 0.5f), BarHeight, BarHeight, BarHeight + 28);
        _btnSettings = Kit.RoundButton(bar, Icons.Settings, BarHeight);
        _btnSettings.Transform.Place(new(1, 0.5f), BarHeight, BarHeight);
        _btnFreeChips = BuildGiftButton(bar);
        _btnFreeChips.Transform.Place(new(1, 0.5f), BarHeight, BarHeight, -(BarHeight + 28));
        var balances = new SceneObject("Balances", bar);
        balances.Transform.Center(Kit.ContentWidth, BarHeight);
        // Keeps the balances together around the middle with 20 between them, at their own height
        // and not stretched to that of the bar.
        balances.Add<RowLayout>(static row => (row.Spacing, row.Alignment, row.StretchAcross) = (20, new(0.5f), false));
        _chipsBalance = BuildBalance(balances, Icons.Chip);
        _ticketsBalance = BuildBalance(balances, "Sprites/Ticket");
        // Tickets can't be bought from here, so their add button stays off, while that of the
        // chips is switched with the page.
        _ticketsBalance.SetBtnAddVisible(false);
    }

    /// <remarks>It shows once the server has told it.</remarks>
    private static BalanceView BuildBalance(SceneObject parent, string icon)
    {
        var balance = BalanceView.Build(parent, icon);
        // SetPlayerChipsBalance also reads this hidden state as the sign that no balance has been
        // shown yet.
        balance.Object.SetActive(false);
        return balance;
    }

    /// <summary>Its bow is golden in every theme.</summary>
    private static RoundButton BuildGiftButton(SceneObject bar)
    {
        var gift = Kit.RoundButton(bar, Icons.Gift, BarHeight);
        // The colour has to be set first, because the next line takes the icon away from the
        // button. From then on the button can't reach the image through this property to tint it
        // anew.
        gift.Icon!.Color = Palette.RewardInk;
        gift.Icon = null;
        return gift;
    }

    private static AbstractButton BuildEditButton(SceneObject avatar)
    {
        var badge = Kit.Surface(avatar, Palette.Primary, name: "EditProfile");
        (badge.BorderWidth, badge.BorderColor, badge.CatchesPointer) = (4, Palette.Card, true);
        // Sits on the lower right corner of the avatar and sticks out by 4 on both sides.
        badge.Transform.Place(new(1, 0), EditSize, EditSize, 4, -4);
        Kit.Icon(badge.Object, Icons.Pencil, EditSize * 0.56f, Palette.OnColor).Transform.Center(EditSize * 0.56f, EditSize * 0.56f);
        return Kit.Tappable<RoundButton>(badge.Object, badge.Object, static button => button.ManualEnvironmentHandling = true);
    }

    private void BuildNavigationBar()
    {
        var pages = Kit.TabBar(Object);
        // The tabs are built into the inner row, but the whole bar around it has to vanish when
        // the card takes its place, so the parent is kept.
        _navigationBar = pages.Parent!;
        _pageButtons[MainMenuPage.Home] = NavigationBarButtonView.Build(pages, Icons.Home, StringId.MenuHome);
        _pageButtons[MainMenuPage.Lobby] = NavigationBarButtonView.Build(pages, Icons.People, StringId.MenuLobby);
        _pageButtons[MainMenuPage.Shop] = NavigationBarButtonView.Build(pages, Icons.Bag, StringId.MenuShop);
        _pageButtons[MainMenuPage.Inventory] = NavigationBarButtonView.Build(pages, Icons.Tile, StringId.MenuStyles);
        _pageButtons[MainMenuPage.Tourney] = NavigationBarButtonView.Build(pages, Icons.Trophy, StringId.MenuCup);
    }

    private void BuildStartNewGameCard()
    {
        // The surface hangs on the scene and not on a column, so that it spans the full width,
        // while its contents go into a column of their own. It catches the pointer so that taps
        // between its buttons don't reach the page beneath.
        var card = Kit.Surface(Object, Palette.Card, 0, "StartNewGameCard");
        (card.Shadow, card.CatchesPointer) = (new(Palette.Shadow, -4, 24), true);
        card.Transform.Bottom(CardHeight);
        _startNewGameCard = card.Object;
        // Starts hidden, as it shares the lower edge with the tab bar. ShowStartNewGameCard and
        // ShowNavigationBar swap the two.
        _startNewGameCard.SetActive(false);

        var column = Kit.Column(_startNewGameCard);
        var title = Kit.Text(column, StringId.OneMoreGameTitle, Kit.FontSize.Button, FontFace.Bold);
        // The margins of 110 keep the title clear of the close button, which is 96 wide.
        title.Transform.Top(96, 28, 110, 110);
        _btnCloseStartNewGameCard = Kit.RoundButton(column, Icons.Close, BarHeight);
        _btnCloseStartNewGameCard.Transform.Place(new(1, 1), BarHeight, BarHeight, 0, -28);
        _btnStartNewGame = StartGameButton.Build(column);
        _btnStartNewGame.Transform.Bottom(StartGameButton.Height, 48);
    }

    /// <summary>Marks the part of a page that the menu's bars leave free.</summary>
    private sealed class MenuPageArea : Component;
}

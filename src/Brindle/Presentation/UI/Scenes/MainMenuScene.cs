/*
 * Runs the main menu as a parent scene whose pages are child scenes. Arguments name a page, the
 * presenter is asked for it, NavigateTo requests the scene, and OnChildHierarchyChanged notices
 * its arrival and reports it back. The chosen page and the active page are therefore tracked
 * apart, since one may still be loading. Beside this the scene shows balances, swaps the tab bar
 * with the new-game card, and holds back uninvited dialogs, which are dropped once an invitation
 * to a lobby has come in.
 */
using System.Runtime.CompilerServices;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core;
using Kestrova.Core.Scenes;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The player's home between games: what he owns above, the pages to choose from below, and between them one page at a time, each a scene of its own.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class MainMenuScene : BrindleScene<IMainMenuContract.IMainMenuPresenter, MainMenuPresenter>, IMainMenuContract.IMainMenuView
{
    public const string Endpoint = "MainMenu";

    private const float LookAroundSeconds = 0.5f;
    /// <summary>
    /// Pause between attempts to open a lobby that can't be opened yet.
    /// </summary>
    private const double SecondsToNextTry = 0.3;

    /// <summary>What the player last saw here, so that what came or went at the table is counted before his eyes.</summary>
    private static readonly PerGame<StrongBox<long?>> s_seenChips = new(static () => new());

    /// <summary>The page that shows, or is on its way. Choosing it again is no step to go back from.</summary>
    private MainMenuPage _chosenPage;

    /// <summary>
    /// Root object of the page now shown, for FitPage. It is null until a page has arrived with its
    /// controller.
    /// </summary>
    private SceneObject? _page;
    /// <summary>
    /// Set with the first ticket balance, so that the tickets never show before a value is known.
    /// </summary>
    private bool _knowsTickets;
    /// <summary>
    /// Once set it stays set for the life of this menu and cancels each offer that is still
    /// waiting.
    /// </summary>
    private bool _isInvited;

    /// <summary>None until the first page has arrived.</summary>
    public MainMenuPage ActivePage { get; private set; }

    public void SetPlayerAvatar(string avatar) => _avatar.SetImage(avatar);

    public void SetPlayerChipsBalance(long balance)
    {
        var seen = s_seenChips.Value;
        // A hidden balance means the first value for this menu. If 500 was last seen and 700 comes
        // in, the display starts at 500 and counts up to 700; with nothing seen before, it starts
        // at 700 at once. The check must come before the balance is made active.
        if (!_chipsBalance.Object.IsActive)
            _chipsBalance.SetBalance(seen.Value ?? balance);
        _chipsBalance.Object.SetActive(true);
        _chipsBalance.CountTo(balance);
        // Stored outside the scene, so the next menu starts counting from this value.
        seen.Value = balance;
    }

    public void SetPlayerTicketsBalance(long balance)
    {
        _ticketsBalance.SetBalance(balance);
        _knowsTickets = true;
        ShowTickets();
    }

    public void ShowNavigationBar()
    {
        _navigationBar.SetActive(true);
        _startNewGameCard.SetActive(false);
        // Comes after the card has been hidden, because FitPage reads its state to choose the
        // lower margin.
        FitPage();
    }

    public void ShowStartNewGameCard(BrindleGameViewModel brindleGame)
    {
        _navigationBar.SetActive(false);
        // The card covers more of the lower edge than the tabs did, so the page is fitted again at
        // the end.
        _startNewGameCard.SetActive(true);
        GameButtonViewBinder.Default.Bind(_btnStartNewGame, brindleGame);
        FitPage();
    }

    /// <summary>A link may come while the menu itself, or something in it, just opens, and nothing can replace it.</summary>
    public async void OpenLobby(string inviteRoomId)
    {
        // Set before the first wait, so that an offer whose delay ends in the meantime finds it
        // and opens nothing.
        _isInvited = true;
        await CloseDialogs();
        // A null result means that the scene was not opened, and the attempt is repeated after 0.3
        // seconds. The loop ends on success or when the menu is destroyed.
        while (!IsDestroyed && await Navigator.OpenLobby(inviteRoomId) is null)
            await Clock.Delay(SecondsToNextTry);
    }

    public void OpenPage(MainMenuPage mainMenuPage)
    {
        // Compares with the chosen page and not the active one, so a second tap while the page is
        // still loading adds no step either.
        if (mainMenuPage == _chosenPage)
            return;

        Navigator.OpenMainMenu(mainMenuPage, withStartNewGameOption: false);
        _closeGameHints.Object.SetActive(false); // from another page the way back leads home first
    }

    public void NavigateTo(MainMenuPage mainMenuPage)
    {
        // Recorded before the request, so that OpenPage knows the page from this moment on.
        _chosenPage = mainMenuPage;
        // This scene is set as the parent, which makes the page a child and lets
        // OnChildHierarchyChanged report its arrival.
        Manager.RequestScene(OpenSceneParams.CreateParams(MainMenuPageEndpointMapper.ToEndpoint(mainMenuPage)).SetParent(this).Create());
    }

    public void SetActivePage(MainMenuPage mainMenuPage)
    {
        // Has to be set before ShowTickets at the end, which reads it.
        ActivePage = mainMenuPage;
        foreach (var (page, button) in _pageButtons)
            button.IsSelected = page == mainMenuPage;
        // A shortcut is hidden on the page it belongs to: the edit badge on the profile, the gift
        // and the add button in the shop.
        _btnEditProfile.Object.SetActive(mainMenuPage != MainMenuPage.Profile);
        _btnFreeChips.Object.SetActive(mainMenuPage != MainMenuPage.Shop);
        _chipsBalance.SetBtnAddVisible(mainMenuPage != MainMenuPage.Shop);
        ShowTickets();
    }

    public void OpenWhoAreYouDialog() => Offer(() => Navigator.OpenWhoAreYouDialog());

    public void OpenRateApp() => Offer(() => Navigator.OpenRateApp());

    public void OpenInboxDialog() => Offer(() => Navigator.OpenInboxDialog());

    public void OpenMiniGamesDialog() => Navigator.OpenMiniGamesDialog(this);

    public void OpenSettings(SettingsDialogViewModel openSettingsDialog) => Navigator.OpenSettingsDialog(this, openSettingsDialog);

    public void CloseGame() => Navigator.CloseGame();

    public void ShowCloseGameHint(string message, float duration)
    {
        _closeGameHints.Object.SetActive(true);
        _closeGameHints.ShowMessage(message, duration);
    }

    public void OpenOfflineGameConfirmationDialog(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void OpenNotEnoughBalanceDialog(ShopDialogViewModel shopDialog) => Navigator.OpenShopDialog(shopDialog);

    public void OpenGameScoreMultiplier(BrindleGameViewModel brindleGame) => Navigator.OpenGameScoreMultiplierScene(brindleGame);

    public void OpenGameMatchmaking(BrindleGameViewModel brindleGame) => Navigator.OpenMatchmaking(brindleGame);

    public override void GoBack() => Navigator.GoBackOrDefault();

    protected override void BindView()
    {
        _pageButtons[MainMenuPage.Home].OnClickListener = _ => Presenter.OnBtnHomeClick();
        _pageButtons[MainMenuPage.Lobby].OnClickListener = _ => Presenter.OnBtnLobbyClick();
        _pageButtons[MainMenuPage.Shop].OnClickListener = _ => Presenter.OnBtnShopClick();
        _pageButtons[MainMenuPage.Inventory].OnClickListener = _ => Presenter.OnBtnInventoryClick();
        _pageButtons[MainMenuPage.Tourney].OnClickListener = _ => Presenter.OnBtnTourneyClick();
        _avatar.OnClickListener = _ => Presenter.OnBtnProfileClick();
        _btnEditProfile.OnClickListener = _ => Presenter.OnBtnProfileClick();
        _btnLeaderboard.OnClickListener = _ => Presenter.OnBtnLeaderboardClick();
        _chipsBalance.OnClickListener = _ => Presenter.OnBtnShopClick();
        _btnFreeChips.OnClickListener = _ => Presenter.OnBtnFreeChipsClick();
        _btnSettings.OnClickListener = _ => Presenter.OnBtnSettingsClick();
        _btnStartNewGame.OnClickListener = _ => Presenter.OnBtnStartNewGameClick();
        // Closing the card counts as a tap on the home tab; the presenter decides what follows.
        _btnCloseStartNewGameCard.OnClickListener = _ => Presenter.OnBtnHomeClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Navigator.ClearHistory();
        Presenter.AttachView(this);
        // The view is attached by now, so the presenter can call it while it initializes. Without
        // the option in the arguments, no new game is offered.
        Presenter.Initialize(Args.Get(OpenSceneArgs.StartNewGameOption, false));
        Presenter.TrackMainMenuOpen();
        // Called by hand so that the first arguments choose a page in the same way as those that
        // reach an open menu later.
        OnReceiveSceneArgs();
    }

    /// <summary>A page that doesn't exist leads home.</summary>
    protected override void OnReceiveSceneArgs()
    {
        // Home is used when no page is named, and also when the named page has no registered
        // scene.
        var page = Args.Get(OpenSceneArgs.PageKey, MainMenuPage.Home);
        Presenter.OnRequestNavigateTo(SceneLoader.IsRegistered(MainMenuPageEndpointMapper.ToEndpoint(page)) ? page : MainMenuPage.Home);
    }

    protected override void OnResumeScene()
    {
        base.OnResumeScene();
        Presenter.RefreshInbox();
    }

    protected override void OnChildHierarchyChanged(IReadOnlyList<SceneNode> children)
    {
        base.OnChildHierarchyChanged(children);
        // Dialogs are children too and must not pass for a page. If there is no other child, the
        // last page stays noted and nothing is reported.
        if (children.FirstOrDefault(static child => !child.IsDialog) is not { } page)
            return;

        // The page brings its own background, so this one is no longer needed.
        _ground.SetActive(false);
        // The page must be stored before FitPage, so that a page arriving while the card is open
        // gets the larger margin. With no controller yet there is nothing to fit.
        _page = page.Controller?.Object;
        FitPage();
        Presenter.OnOpenPage(MainMenuPageEndpointMapper.ToMainMenuPage(page.Endpoint));
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // Both the offline question and other message boxes of this menu come back here; the
        // presenter receives just the result.
        if (dialog is MessageBoxDialogScene messageBox)
            Presenter.OnMessageBoxDialogResult(messageBox.Result);
    }

    /// <summary>
    /// The presenter gets the length of the history, from which it can tell a step back from
    /// leaving the game.
    /// </summary>
    protected override void OnBackButtonPressed() => Presenter.OnBtnBackClick(Navigator.GetHistoryLength());

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>Tickets matter only where the jackpot is offered.</summary>
    private void ShowTickets() => _ticketsBalance.Object.SetActive(_knowsTickets && ActivePage == MainMenuPage.Shop);

    /// <summary>Opens a dialog that nobody asked for, once the player has seen where he is and read any other dialog.</summary>
    private async void Offer(Action open)
    {
        await Clock.Delay(LookAroundSeconds);
        await Manager.WaitForDialogs();
        // Checked after both waits, as much can change in them: the menu may be gone, an
        // invitation may have come, or another scene may have become the root. In each case the
        // offer is dropped and not put off.
        if (!IsDestroyed && !_isInvited && Manager.GetRootNode() == Node)
            open();
    }

    /// <summary>Most dialogs would outlive the menu. A full-screen one is a game of its own, which the player ends first.</summary>
    private async Task CloseDialogs()
    {
        // The dialogs are looked up anew in each round, so one that opens meanwhile is caught as
        // well. A full-screen dialog isn't asked to close but still counts, which keeps the loop
        // waiting until the player has ended it.
        while (!IsDestroyed && Manager.FindNodesInHierarchy(static node => node.IsDialog) is { Count: > 0 } dialogs)
        {
            foreach (var dialog in dialogs.Where(static dialog => !dialog.IsFullscreenDialog))
            {
                // A dialog without a controller can't be closed yet; a later round tries again.
                if (dialog.Controller is { } controller)
                    Manager.RequestClose(controller);
            }

            // Gives the requested closings a chance to happen before the next look.
            await Task.Yield();
        }
    }

    /// <summary>Which page to show, and whether to offer the last game once more.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        public const string PageKey = "page";
        public const string StartNewGameOption = "start-new-game";

        public OpenSceneArgs(MainMenuPage page, bool withStartNewGameOption)
        {
            // OnReceiveSceneArgs reads this value and OnCreateScene the next, each under the same
            // key, so keys and value types must change on both sides together.
            Set(PageKey, page);
            Set(StartNewGameOption, withStartNewGameOption);
        }
    }
}

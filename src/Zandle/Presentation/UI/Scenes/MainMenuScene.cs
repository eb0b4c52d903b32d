using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core;
using Kestrova.Core.Audio;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Presenters.Generic;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The player's home between games: a bar of tabs, and above it one page at a time, each a scene of its own.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class MainMenuScene
    : ZandleScene<IMainMenuContract.IMainMenuPresenter, MainMenuPresenter>, IMainMenuContract.IMainMenuView
{
    public const string Endpoint = "MainMenu";

    private const float LookAroundSeconds = 0.5f;

    private double _cameHomeAt;

    /// <summary>None until the first page has arrived.</summary>
    public MainMenuPage ActivePage { get; private set; }

    /// <summary>Whether the first page follows the start's last screen, which shows the game's name too.</summary>
    public bool IsAfterStart => _followsLauncher && ActivePage == MainMenuPage.None;

    /// <summary>Whether the player has left home for another page, or is on the way there.</summary>
    private bool IsAway => ActivePage != MainMenuPage.None && (ActivePage != MainMenuPage.Home || Manager.FindNodeInHierarchy(
        static node => node is { Endpoint: HomeFragmentScene.Endpoint, ActiveTransaction: not TransactionVariant.Out }) is null);

    public void SetActivePage(MainMenuPage page)
    {
        ActivePage = page;
        _btnDailyChallenge.IsSelected = page == MainMenuPage.DailyChallenges;
        _btnHome.IsSelected = page == MainMenuPage.Home;
        _btnShop.IsSelected = page == MainMenuPage.Shop;
    }

    public void SetMusicPlaylist(string playlistName) => AudioSystem.Instance.GetAudioPlayer()?.PlayPlaylist(playlistName);

    public async void NavigateTo(string endpoint, Bundle? args)
    {
        var page = await Manager.RequestScene(OpenSceneParams.CreateParams(endpoint).SetParent(this).SetSceneArgs(args).Create());
        if (page is null || IsDestroyed)
            return;

        _ground.SetActive(false);
        Presenter.OnMainMenuPageOpen(endpoint);
    }

    public void OpenMainMenuPage(MainMenuViewModel mainMenu) => Navigator.OpenMainMenu(mainMenu);

    public Task<bool> OpenRateApp() => Offer(Navigator.OpenRateApp);

    public Task<bool> OpenFreeHintsDialog() => Offer(Navigator.OpenFreeHintsDialog);

    public Task<bool> OpenHolidayEventDialog() => Offer(Navigator.OpenHolidayEventDialog);

    public void OpenAwards(AwardsPage page) => Navigator.OpenAwards(page);

    public Task<bool> OpenIllustrationsDialog(IllustrationsDialogViewModel illustrations) =>
        Offer(menu => Navigator.OpenIllustrationsDialog(menu, illustrations));

    public Task<bool> OpenDailyBonusDialog() => Offer(Navigator.OpenDailyBonusDialog);

    protected override void BindView()
    {
        _btnHome.OnClickListener = _ => Presenter.OnBtnHomeClick();
        _btnShop.OnClickListener = _ => Presenter.OnBtnShopClick();
        _btnDailyChallenge.OnClickListener = _ => Presenter.OnBtnDailyChallengeClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        _cameHomeAt = Clock.RealTime;
        Navigator.ClearHistory();
        Presenter.AttachView(this);
        Presenter.OnCreateView();
        Presenter.OnRequestNavigateTo(OpenSceneArgs.Read(Args));
    }

    protected override void OnReceiveSceneArgs() => Presenter.OnRequestNavigateTo(OpenSceneArgs.Read(Args));

    /// <summary>Whoever presses the key again and again to get rid of an ad or a dialog does not mean to leave the game.</summary>
    protected override void OnBackButtonPressed()
    {
        if (IsAway)
            Presenter.OnBtnHomeClick();
        else if (Clock.RealTime - _cameHomeAt >= LookAroundSeconds)
            Navigator.CloseGame();
    }

    protected override void OnUpdate()
    {
        if (IsAway || Manager.FindNodeInHierarchy(static node => node.IsDialog) is not null)
            _cameHomeAt = Clock.RealTime;
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        switch (dialog.SceneName)
        {
            case IllustrationsDialogScene.Endpoint:
                Presenter.OnIllustrationsDialogResult(((IllustrationsDialogScene)dialog).Result);
                break;
            case ZandleRateAppScene.Endpoint:
                Presenter.OnRateAppClosed();
                break;
            case FreeHintsDialogScene.Endpoint:
                Presenter.OnFreeHintsDialogClosed();
                break;
            case HolidayEventDialogScene.Endpoint:
                Presenter.OnHolidayEventDialogClosed();
                break;
            case DailyBonusDialogScene.Endpoint:
                Presenter.OnDailyBonusDialogClosed();
                break;
        }
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    /// <summary>Opens a dialog that nobody asked for, once the player has seen home and read any other dialog, and only there.</summary>
    private async Task<bool> Offer(Func<SceneController, Task<SceneController?>> open)
    {
        await Clock.Delay(LookAroundSeconds);
        await Manager.WaitForDialogs();
        return !IsDestroyed && ActivePage == MainMenuPage.Home && await open(this) is not null;
    }

    /// <summary>The page to show, and how it was come to.</summary>
    public sealed class OpenSceneArgs(MainMenuViewModel? mainMenu) : SceneArgs<MainMenuViewModel>(mainMenu);
}

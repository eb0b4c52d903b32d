/*
 * Drives the main menu: passes page changes to the view, shows avatar and balance, and opens the
 * dialogs and tables that the menu model reports. AttachView connects the models to the view, and
 * Initialize then sets whether another game may be offered and starts the menu model. The card for
 * that game takes the place of the navigation bar until the player goes Home. Starting a game goes
 * through _startGameModel, whose result _startGameBehaviour handles; the answer to its question
 * returns through OnMessageBoxDialogResult.
 */
using Kestrova.Common.Data.Players;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IMainMenuContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Switches the main menu's pages, shows who plays and what he owns, and offers another game like the last one.</summary>
public sealed class MainMenuPresenter : IMainMenuPresenter
{
    private const int AskPlayOfflineRequestCode = 1;

    private readonly MainMenuModel _mainMenuModel = new();
    private readonly StartGameModel _startGameModel = new();
    private readonly SessionDataModel _sessionDataModel = new();
    private readonly BrindleGamesModel _brindleGamesModel = new();
    private readonly DataSource<MainMenuPage> _activePage = new();
    private readonly BehaviorProperty<bool> _startGameOptionEnabled = new(false);
    private readonly CompositeDisposable _disposables = new();
    private readonly StartGameBehaviour _startGameBehaviour = new(AskPlayOfflineRequestCode);
    /// <summary>
    /// Read while the presenter is being constructed, so ICommonApplication.Impl.Instance must be
    /// set before that.
    /// </summary>
    private readonly ILogMainMenuOpenFunction _logMainMenuOpenFunction =
        ICommonApplication.Impl.Instance!.GetFunctionsFactory().CreateLogMainMenuOpenFunction();

    private IMainMenuView? _view;
    /// <summary>
    /// A running timer means that one step back was already taken. It starts out completed, so the
    /// first step only asks.
    /// </summary>
    private Task _closeGameTimer = Task.CompletedTask;

    /// <summary>None when nothing was played since the start.</summary>
    private BrindleGame? LastPlayedGame => _brindleGamesModel.GetBrindleGame(_sessionDataModel.LastPlayedGame().Get());

    public void AttachView(IMainMenuView view)
    {
        _view = view;
        // Attached before the subscription to OnStartGameResult below, as those results are handed
        // to it.
        _startGameBehaviour.AttachView(view);
        _disposables.Clear();
        // Shows the locally known avatar straight away; a profile that is not None replaces it
        // later.
        ShowAvatar(LocalPlayer.Current.Avatar);
        _disposables.Add(_mainMenuModel.OnReceiveDynamicLink().Subscribe(OnReceiveDynamicLink));
        _disposables.Add(_activePage.Subscribe(view.SetActivePage));
        _disposables.Add(_startGameOptionEnabled.Subscribe(OnStartGameOptionChanged));
        _disposables.Add(_mainMenuModel.OnReceiveInboxMessage().Subscribe(view.OpenInboxDialog));
        _disposables.Add(_mainMenuModel.OnReceiveAuthRequest().Subscribe(view.OpenWhoAreYouDialog));
        _disposables.Add(_mainMenuModel.OnReceiveRateAppRequest().Subscribe(view.OpenRateApp));
        _disposables.Add(_mainMenuModel.Profile().Filter(static profile => !profile.IsNone)
            .Subscribe(profile => ShowAvatar(profile.AvatarUrl)));
        // An update without any currency is skipped, which leaves the amounts on screen as they
        // are.
        _disposables.Add(_mainMenuModel.Balance().Filter(static balance => balance.Currencies.Count > 0)
            .Subscribe(ShowBalance));
        _disposables.Add(_startGameModel.OnStartGameResult().Subscribe(_startGameBehaviour.HandleStartGameResult));
    }

    public void DetachView()
    {
        _mainMenuModel.Dispose();
        _startGameModel.Dispose();
        _disposables.Clear();
        _startGameBehaviour.DetachView();
        _view = null;
    }

    public void TrackMainMenuOpen() => _logMainMenuOpenFunction.Execute();

    public void Initialize(bool withStartNewGameOption)
    {
        _startGameOptionEnabled.Set(withStartNewGameOption);
        _mainMenuModel.Initialize();
    }

    public void RefreshInbox() => _mainMenuModel.RefreshInbox();

    public void OnRequestNavigateTo(MainMenuPage mainMenuPage)
    {
        _view?.NavigateTo(mainMenuPage);
        if (mainMenuPage == MainMenuPage.Home)
            DropStartGameOption();
    }

    public void OnOpenPage(MainMenuPage mainMenuPage)
    {
        _activePage.Accept(mainMenuPage);
        // Opening a page forgets a step back taken before it, so leaving from Home has to be asked
        // for afresh.
        _closeGameTimer = Task.CompletedTask;
    }

    public void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult)
    {
        // A yes splits in two: with a last played game matchmaking opens for it, without one only
        // a warning is logged.
        switch (_startGameBehaviour.TakeAnswer(dialogResult))
        {
            case false:
                Log.Info("user refuses to start play a new game");
                break;
            case true when LastPlayedGame is { } game:
                // Goes straight to matchmaking, without asking _startGameModel a second time.
                _view?.OpenGameMatchmaking(BrindleGameViewModelMapper.Default.Map(game));
                break;
            case true:
                Log.Warning("cant start offline game - last game is empty");
                break;
        }
    }

    public void OnBtnProfileClick() => _view?.OpenPage(MainMenuPage.Profile);

    public void OnBtnTourneyClick() => _view?.OpenPage(MainMenuPage.Tourney);

    public void OnBtnHomeClick()
    {
        _view?.OpenPage(MainMenuPage.Home);
        DropStartGameOption();
    }

    public void OnBtnLeaderboardClick() => _view?.OpenPage(MainMenuPage.Leaderboard);

    public void OnBtnLobbyClick() => _view?.OpenPage(MainMenuPage.Lobby);

    public void OnBtnInventoryClick() => _view?.OpenPage(MainMenuPage.Inventory);

    public void OnBtnShopClick() => _view?.OpenPage(MainMenuPage.Shop);

    public void OnBtnFreeChipsClick() => _view?.OpenMiniGamesDialog();

    public void OnBtnSettingsClick() => _view?.OpenSettings(new(isCloseGameAvailable: true));

    public void OnBtnBackClick(int historyCount)
    {
        // Closing is considered only on Home with no history left. Before any page was opened the
        // active page reads as None, so the step goes to GoBack.
        if (historyCount == 0 && _activePage.GetValueOrDefault(MainMenuPage.None) == MainMenuPage.Home)
            RequestClose();
        else
            _view?.GoBack();
    }

    public void OnBtnStartNewGameClick()
    {
        if (LastPlayedGame is { } game)
            _startGameModel.StartGame(game.Id);
        else
            Log.Warning("cant start new game - last game is empty");
    }

    private void OnStartGameOptionChanged(bool enabled)
    {
        // The option alone is not enough: when nothing was played since the start, the navigation
        // bar is shown instead of the card.
        if (enabled && LastPlayedGame is { } game)
            _view?.ShowStartNewGameCard(BrindleGameViewModelMapper.Default.Map(game));
        else
            _view?.ShowNavigationBar();
    }

    private void DropStartGameOption()
    {
        // The check spares the property a needless write each time the player comes Home without a
        // card.
        if (_startGameOptionEnabled.Get())
            _startGameOptionEnabled.Set(false);
    }

    private void ShowAvatar(string avatar) => _view?.SetPlayerAvatar(AvatarImagePathMapper.Default.Map(avatar));

    private void ShowBalance(PlayerBalance balance)
    {
        _view?.SetPlayerChipsBalance(balance.GetCurrencyAmount(CurrencyId.Chips));
        _view?.SetPlayerTicketsBalance(balance.GetCurrencyAmount(CurrencyId.Tickets));
    }

    /// <summary>The first step back only asks; one more within its time closes the game.</summary>
    private void RequestClose()
    {
        // If the duration were 2 seconds, a second step after 1.5 seconds would close the game,
        // while one after 3 seconds would find the timer completed and only ask again.
        if (!_closeGameTimer.IsCompleted)
        {
            _view?.CloseGame();
            return;
        }

        var duration = _mainMenuModel.GetCloseGameTimerDuration().TotalSeconds;
        _closeGameTimer = Clock.Delay(duration);
        // The hint gets the same duration as the timer, so it can stay up for as long as a second
        // step counts.
        _view?.ShowCloseGameHint(StringId.CloseGameHint.ToText(), (float)duration);
    }

    private void OnReceiveDynamicLink(DynamicLinkPayload link)
    {
        // Only lobby invitations that name a room open a table; other links are ignored.
        if (link is { LinkType: DynamicLinkType.LobbyInvite, LobbyRoomId: { Length: > 0 } room })
            _view?.OpenLobby(room);
    }
}

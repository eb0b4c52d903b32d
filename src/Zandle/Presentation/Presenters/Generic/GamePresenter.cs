/*
 * Connects the game screen with the game model and keeps the count of time spent in games. The
 * view calls AttachView, which subscribes to the models, then OnCreateView, which initialises the
 * game model, and then OnViewReady, which starts the game; DetachView saves the time and disposes
 * the model. Taps that act on the board pass through PlayOnShownStage, which drops them while a
 * stage change is still to be played. A hint that needs an ad goes from OnRequestAdForHint to the
 * view's ad dialog and comes back through OnAdDialogResult to the model.
 */
using System.Globalization;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Core;
using Kestrova.Core.Actions;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;
using Kestrova.Zandle.Domain.Interactors.Analytics;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>
/// Stands between the game model and the game screen: taps go to the model at once, and what the model tells
/// is played out on the screen one event after another.
/// </summary>
public sealed partial class GamePresenter : IGamePresenter
{
    private const int NotifyFailedRewardedAd = 1;
    private const float NumberSecondsInMinute = 60;
    /// <summary>
    /// In seconds, like the game time it is added to: 18000 / 60 moves the clock on by 300 minutes.
    /// </summary>
    private const float GameTimeDelta = 18000;
    private const int GameScoreDelta = 10000;

    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository;
    private readonly IGameModel _gameModel;
    private readonly IAdsModel _adsModel;
    private readonly IZandleSettingsModel _settingsModel;
    private readonly IHolidayEventsModel _holidayEventsModel;
    private readonly IGameAnalytics _gameAnalytics;
    private readonly IHolidayEventIdViewModelMapper _holidayEventIdViewModelMapper;
    private readonly AnalyticsFunction _analyticsFunction;
    private readonly CompositeDisposable _disposables = new();

    /// <summary>
    /// Once set it stays set; LeaveAfterPlayer acts on it when no overlay dialog is open.
    /// </summary>
    private bool _hasPlayerLeft;
    private int _overlayDialogsCount;
    /// <summary>
    /// Seconds played in this game, as last told by the view. The total over all games is this plus
    /// _startGameTime.
    /// </summary>
    private double _gameTime;
    /// <summary>
    /// The stored total in seconds, read once in OnCreateView.
    /// </summary>
    private float _startGameTime;
    /// <summary>
    /// The last whole minute of the total that was looked at, so that many time updates within one
    /// minute lead to one check.
    /// </summary>
    private int _lastCheckedTime;
    /// <summary>
    /// The minutes of total time that are logged; others pass without an event.
    /// </summary>
    private List<int> _gameTimeEventIntervals = [];
    /// <summary>
    /// Remembers what kind of game was opened, which decides where the close button leads.
    /// </summary>
    private GameViewModel _gameScene = GameViewModel.NewGame;
    private IGameView? _view;

    public GamePresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        var interactors = application.GetInteractorsFactory();
        var mappers = application.GetPresentationMappersFactory();
        _playerPrefsRepository = application.GetRepositoriesFactory().CreatePlayerPrefsRepository();
        _gameModel = interactors.CreateGameModel();
        _adsModel = interactors.CreateAdsModel();
        _settingsModel = interactors.CreateSettingsModel();
        _holidayEventsModel = interactors.CreateHolidayEventsModel();
        _gameAnalytics = application.GetAnalyticsFactory().CreateGameAnalytics();
        _analyticsFunction = application.GetFunctionsFactory().CreateAnalyticsFunction();
        _holidayEventIdViewModelMapper = mappers.CreateHolidayEventIdViewModelMapper();
        _gameBoardNumberViewModelMapper = mappers.CreateGameBoardNumberViewModelMapper();
        _journeyGameTargetViewModelMapper = mappers.CreateJourneyGameTargetViewModelMapper();
        _gameBoardJourneyCrystalViewModelMapper = mappers.CreateGameBoardJourneyCrystalViewModelMapper();
        // Queued routines run on the application's handler, so it must exist before a presenter is
        // made.
        _gameCoordinator = new ActionThread(KSApplication.Handler!);
    }

    /// <summary>The opener's number of each hint's ad dialog.</summary>
    private enum AdRequestCode
    {
        /// <summary>
        /// The codes go out as plain numbers and come back in the dialog's result, so they must
        /// differ from one another. Starting at 1 leaves 0 without a hint.
        /// </summary>
        WatchAdForLightbulb = 1,
        WatchAdForBomb = 2,
        WatchAdForSwap = 3,
        WatchAdForEraser = 4,
        WatchAdForUndo = 5,
    }

    public void AttachView(IGameView view)
    {
        // Set before subscribing, because the handlers work through _view and a subscription may
        // deliver its current value at once.
        _view = view;
        // Analytics listens to the model directly, so its events do not wait for the animation
        // queue.
        _disposables.Add(_gameModel.OnGameEvent.Subscribe(_gameAnalytics.HandleGameEvent));
        _disposables.Add(_gameModel.OnGameEvent.Subscribe(OnGameEvent));
        _disposables.Add(_gameModel.OnRequestAdForHint.Subscribe(OnRequestAdForHint));
        _disposables.Add(_gameModel.BannerVisibility.Subscribe(OnBannerVisibilityChanged));
        _disposables.Add(_gameModel.IsUserHasActivePurchases.Subscribe(OnUserActivePurchasesChanged));
        _disposables.Add(_settingsModel.IsSandboxModeEnabled().Subscribe(view.SetSandboxControlsVisible));
        _disposables.Add(_gameModel.OnRequestIntersitialAd.Subscribe(OnRequestInterstitialAd));
        _disposables.Add(_gameModel.OnPlayerLeft.Subscribe(OnPlayerLeft));
        // A plain event rather than a subscription in _disposables, so DetachView has to remove
        // the handler by itself.
        _holidayEventsModel.ActiveEventChanged += OnActiveHolidayEventChanged;
    }

    public void DetachView()
    {
        SaveGameTime();
        // The timer and the banner belong to the view, so both must be dealt with before _view is
        // let go.
        _view?.StopGameTimer();
        _view?.DestroyBanner();
        _view = null;
        _disposables.Clear();
        _holidayEventsModel.ActiveEventChanged -= OnActiveHolidayEventChanged;
        // Steps still queued have no screen to play on any more.
        _gameCoordinator.Clear();
        _gameModel.Dispose();
    }

    public void OnCreateView(GameViewModel gameScene)
    {
        _gameScene = gameScene;
        _gameModel.Initialize(
            GameProperties.Default, gameScene.DailyChallengeGameArgs, gameScene.JourneyEventGameSave, gameScene.GameSave);

        _startGameTime = _playerPrefsRepository.InGameTime;
        _gameTimeEventIntervals = _playerPrefsRepository.InGameTimeEventIntervals;
        // Counts the minute already reached as seen. With 3630 stored seconds this is 60, so
        // minute 60 is not logged again when the next game opens.
        _lastCheckedTime = (int)(_startGameTime / NumberSecondsInMinute);

        _view?.SetMusicPlaylist(string.Empty);
        _view?.StartGameTimer();
        // ActiveEventChanged tells only of later changes, so the event that is already active is
        // shown here.
        ShowHolidayEvent();
    }

    /// <summary>
    /// Relies on OnCreateView having initialised the model.
    /// </summary>
    public void OnViewReady() => _gameModel.StartGame();

    public void OnViewPause(bool pause)
    {
        // Coming back needs nothing. Going into the background does, because the system may end
        // the app there without another call.
        if (!pause)
            return;
        _gameModel.RequestSaveGame();
        SaveGameTime();
    }

    public void OnGameBoardCellClick(int numberId) => PlayOnShownStage(() => _gameModel.ToggleBoardCell(numberId));

    public bool CanTakeBackGameBoardCellClick(int numberId) => _gameModel.IsOnlyPick(numberId);

    public void OnGameBoardCellClickTakenBack() => PlayOnShownStage(_gameModel.TakeBackPick);

    public void OnBtnAddNumbersHintClick() => PlayOnShownStage(_gameModel.UseAddNumbersHint);

    public void OnBtnLightbulbHintClick() => PlayOnShownStage(_gameModel.UseLightbulbHint);

    public void OnBtnUndoHintClick() => PlayOnShownStage(_gameModel.UseUndoHint);

    public void OnBtnBombHintClick() => PlayOnShownStage(() => _gameModel.EnableHint(GameHintId.Bomb));

    public void OnBtnSwapHintClick() => PlayOnShownStage(() => _gameModel.EnableHint(GameHintId.Swap));

    public void OnBtnEraserHintClick() => PlayOnShownStage(() => _gameModel.EnableHint(GameHintId.Eraser));

    public void OnBtnCloseActiveHintClick(GameHintIdViewModel hint)
    {
        // These are the hints that EnableHint switches on and that can be switched off again. The
        // cast carries the number over, so both enums must give these three the same values.
        if (hint is GameHintIdViewModel.Swap or GameHintIdViewModel.Bomb or GameHintIdViewModel.Eraser)
            _gameModel.DisableHint((GameHintId)hint);
    }

    public void OnBtnSettingsClick()
    {
        // Another player may sign in there, who did not play this.
        _gameModel.RequestSaveGame();
        _view?.OpenSettingsDialog();
    }

    public void OnBtnCloseClick()
    {
        _gameModel.RequestSaveGame();
        // A journey game goes back to its journey before the other cases are looked at, and
        // without the main menu's interstitial.
        if (_gameScene.JourneyEventGameSave is not null)
        {
            _view?.OpenJourneyEvent();
            return;
        }

        // A daily challenge returns to the challenges page at its own day; a game without one
        // returns to the home page.
        var challenge = _gameScene.DailyChallengeGameArgs;
        _view?.OpenMainMenu(new MainMenuViewModel(
            challenge.IsNone ? MainMenuPage.Home : MainMenuPage.DailyChallenges,
            challenge.IsNone ? null : new DailyChallengesOpenSceneArgs(challenge.Day))
        {
            ShowInterstitialAd = true,
            AdPlacement = "interstitial_game_quit",
        });
    }

    public void OnReviveGameDialogResult(bool success) => _gameModel.SetReviveResult(success);

    public void OnOverlayDialogsCountChanged(int count)
    {
        _overlayDialogsCount = count;
        _gameModel.SetOverlayDialogsCount(count);
        // The dialog just closed may be the last one that a pending departure was waiting for.
        LeaveAfterPlayer();
    }

    public void OnBtnFinishGameClick() => _gameModel.RequestFinishGame(successfully: false);

    public void OnBtnFinishGameSuccessfullyClick() => _gameModel.RequestFinishGame(successfully: true);

    public void OnBtnAutoCompleteGameClick() => _gameModel.RequestAutoCompleteGame();

    public void OnBtnAddGameScoreClick() => _gameModel.RequestAddGameScore(GameScoreDelta);

    public void OnBtnAddGameTimeClick()
    {
        _gameTime += GameTimeDelta;
        // The view's timer has to be moved as well, or its next report would overwrite _gameTime
        // with the old count.
        _view?.SetGameTime(_gameTime);
        OnGameTimeChanged(_gameTime);
    }

    public void OnGameTimeChanged(double time)
    {
        _gameTime = time;
        _gameModel.SetGameTime(time);
        // With 3590 stored seconds and 15 played, 3605 / 60 is cut to 60; if 59 was checked last,
        // minute 60 is now looked up. Only the minute landed on is checked, so a jump from 10 to
        // 310 passes over those between.
        var minute = (int)((_gameTime + _startGameTime) / NumberSecondsInMinute);
        if (minute == _lastCheckedTime)
            return;
        _lastCheckedTime = minute;
        LogGameTime(minute);
    }

    public void OnAdDialogResult(AdDialogResult adDialogResult)
    {
        // The message does not end the method: the model still has to hear below that the ad
        // failed.
        if (adDialogResult is { Type: AdType.Rewarded, Success: false })
            ShowFailedRewardedAdMessage();

        // The way back from the codes chosen in OnRequestAdForHint. A cast from a number is not
        // checked, so an unknown code falls to the last arm and the model is not told.
        GameHintId? hint = (AdRequestCode)adDialogResult.RequestCode switch
        {
            AdRequestCode.WatchAdForLightbulb => GameHintId.Lightbulb,
            AdRequestCode.WatchAdForBomb => GameHintId.Bomb,
            AdRequestCode.WatchAdForSwap => GameHintId.Swap,
            AdRequestCode.WatchAdForEraser => GameHintId.Eraser,
            AdRequestCode.WatchAdForUndo => GameHintId.Undo,
            _ => null,
        };
        if (hint is { } refilled)
            _gameModel.SetWatchAdForHintResult(refilled, adDialogResult.Success);
    }

    private void OnPlayerLeft()
    {
        // Set before the call, which reads it. The call leaves at once if no dialog is open;
        // otherwise OnOverlayDialogsCountChanged tries again.
        _hasPlayerLeft = true;
        LeaveAfterPlayer();
    }

    /// <summary>Whoever plays now begins at home, as soon as they have closed the settings in which the player changed.</summary>
    private void LeaveAfterPlayer()
    {
        // The player's leaving and the closing of the last dialog may come in either order, so
        // both callers test both conditions.
        if (_hasPlayerLeft && _overlayDialogsCount == 0)
            _view?.OpenMainMenu(new(MainMenuPage.Home));
    }

    /// <summary>The model is in the next stage as soon as a board is cleared; what the player does to the old one is not meant for it.</summary>
    private void PlayOnShownStage(Action play)
    {
        // The action is dropped, not put off. The stage event leaves the list only after its
        // controller has played, so input works again once the new board is shown.
        if (!_unplayedEvents.Exists(static gameEvent => gameEvent is GameStageUpEvent))
            play();
    }

    private void OnRequestAdForHint(RequestAdEventsArgs eventsArgs)
    {
        // A hint that can be refilled by an ad needs its arm here, a code in AdRequestCode and the
        // matching arm in OnAdDialogResult.
        AdRequestCode? requestCode = eventsArgs.Hint switch
        {
            GameHintId.Swap => AdRequestCode.WatchAdForSwap,
            GameHintId.Bomb => AdRequestCode.WatchAdForBomb,
            GameHintId.Undo => AdRequestCode.WatchAdForUndo,
            GameHintId.Lightbulb => AdRequestCode.WatchAdForLightbulb,
            GameHintId.Eraser => AdRequestCode.WatchAdForEraser,
            _ => null,
        };
        if (requestCode is { } code)
            _view?.OpenAdDialog(new AdDialogViewModel((int)code, eventsArgs.Ads));
        else
            Log.PublicWarning($"IGamePresenter.OnRequestAdForHint: hint {eventsArgs.Hint} is not supported!");
    }

    private void OnRequestInterstitialAd(string placement)
    {
        if (_adsModel.IsAdAvailableForUser(AdType.Interstitial, placement))
            _view?.ShowInterstitialAd(placement, []);
        else
            Log.PublicInfo($"GamePresenter.OnRequestInterstitialAd: ad is not available for user {placement}");
    }

    private void OnBannerVisibilityChanged(bool visible)
    {
        if (visible)
            _view?.ShowBanner("banner_game");
        else
            _view?.HideBanner();
    }

    private void OnUserActivePurchasesChanged(bool subscribed)
    {
        // Purchases make these two hints endless, and losing them takes that back, as the flag is
        // passed on either way.
        _view?.SetLightbulbHintEndless(subscribed);
        _view?.SetUndoHintEndless(subscribed);
    }

    private void ShowFailedRewardedAdMessage() => _view?.OpenMessageBox(MessageBoxDialogViewModel.CreatePositive(
        StringId.WatchFullAdsTitle.ToText(),
        StringId.WatchFullAdsMessage.ToText(),
        StringId.OkButton.ToText(),
        NotifyFailedRewardedAd));

    private void OnActiveHolidayEventChanged(object? sender, EventArgs args) => ShowHolidayEvent();

    /// <summary>
    /// With no active event the id None is still sent, so the view also hears when an event has
    /// ended.
    /// </summary>
    private void ShowHolidayEvent() => _view?.ShowHolidayEventContent(
        _holidayEventIdViewModelMapper.Map(_holidayEventsModel.FindActiveEvent()?.Id ?? HolidayEventId.None));

    /// <summary>The start value stays as it was, so that saving again counts no second twice.</summary>
    private void SaveGameTime() => _playerPrefsRepository.InGameTime = (float)(_gameTime + _startGameTime);

    private void LogGameTime(int minute)
    {
        // The invariant culture keeps the event's name the same whatever the device's language.
        if (_gameTimeEventIntervals.Contains(minute))
            _analyticsFunction.LogRegularEvent(string.Format(CultureInfo.InvariantCulture, "In_Game_Time_{0}mins", minute), null);
    }
}

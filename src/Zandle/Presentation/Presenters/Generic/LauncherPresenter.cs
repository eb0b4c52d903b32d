/*
 * Runs the start of the application: OnCreateView begins the initialisation, whose progress is
 * mapped for the view until OnApplicationInitialized fires. That handler starts the music, tries
 * to give the app tracking reward, and opens the main menu or the tutorial. Meanwhile a change of
 * holiday event can replace the playlist. AttachView must come before OnCreateView, so that
 * neither the progress nor the end of the initialisation is missed.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.ILauncherContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Starts the game, shows how far that has come, and leads a new player to the tutorial and any other to the main menu.</summary>
public sealed class LauncherPresenter : ILauncherPresenter
{
    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository;
    private readonly IAppTrackingRepository _appTrackingRepository;
    private readonly IZandleWalletsModel _walletsModel;
    private readonly IApplicationInitializationModel<bool> _initializationModel;
    private readonly IHolidayEventsModel _holidayEventsModel;
    private readonly IInitializationProgressMapper _initializationProgressMapper;
    private readonly CompositeDisposable _disposables = new();
    private ILauncherView? _view;
    /// <summary>
    /// Kept from OnCreateView until the initialisation has ended, when the reward is decided. It is
    /// stored before InitializeApplication is called, so that even an immediate end would find it
    /// set.
    /// </summary>
    private bool _appTrackingAccepted;

    public LauncherPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        var (repositories, interactors) = (application.GetRepositoriesFactory(), application.GetInteractorsFactory());
        _playerPrefsRepository = repositories.CreatePlayerPrefsRepository();
        _appTrackingRepository = repositories.CreateAppTrackingRepository();
        _walletsModel = interactors.CreateWalletsModel();
        _initializationModel = interactors.CreateAppInitializationModel();
        _holidayEventsModel = interactors.CreateHolidayEventsModel();
        _initializationProgressMapper = application.GetPresentationMappersFactory().CreateInitializationProgressMapper();
    }

    public void AttachView(ILauncherView view)
    {
        _view = view;
        _disposables.Clear();
        _disposables.Add(_initializationModel.InitializationState()
            .Subscribe(state => _view?.SetInitializationProgress(_initializationProgressMapper.Map(state))));
        _disposables.Add(_initializationModel.OnApplicationInitialized().Subscribe(OnApplicationInitialized));
        // A plain event, which _disposables does not cover, so DetachView has to remove the same
        // handler itself.
        _holidayEventsModel.ActiveEventChanged += OnActiveHolidayEventChanged;
    }

    public void DetachView()
    {
        _disposables.Clear();
        _holidayEventsModel.ActiveEventChanged -= OnActiveHolidayEventChanged;
        _view = null;
    }

    public void OnCreateView(bool appTrackingAccepted)
    {
        _appTrackingAccepted = appTrackingAccepted;
        _initializationModel.InitializeApplication();
    }

    private void OnApplicationInitialized(bool isTutorialCompleted)
    {
        _view?.PlayBackgroundMusic();
        // Tried before the next screen opens, so that a granted reward is already in the wallet
        // there.
        TryClaimAppTrackingReward();
        // The flags for app start and its ad go only to the main menu. MainMenuPresenter clears
        // them once it has read them, so coming back to the menu does not count as another start.
        if (isTutorialCompleted)
            _view?.OpenMainMenu(new(MainMenuPage.Home) { ShowInterstitialAd = true, AppStart = true, AdPlacement = "interstitial_app_start" });
        else
            _view?.OpenTutorial();
    }

    /// <summary>
    /// Needs accepted tracking and a reward not yet claimed, which keeps it from being given twice.
    /// </summary>
    private void TryClaimAppTrackingReward()
    {
        if (!_appTrackingAccepted || _playerPrefsRepository.AppTrackingRewardClaimed)
            return;
        var reward = _appTrackingRepository.GetReward();
        // The claim is recorded only if the wallet reports success. After a failure the flag stays
        // false, and a later start with tracking accepted tries again.
        _playerPrefsRepository.AppTrackingRewardClaimed = _walletsModel.Give("app-tracking", reward.CurrencyId, reward.Balance) == OperationResult.Success;
    }

    private void OnActiveHolidayEventChanged(object? sender, EventArgs args)
    {
        // When no event is active the playlist is left as it is.
        if (_holidayEventsModel.FindActiveEvent() is { } holiday)
            _view?.SetMusicPlaylist(holiday.PlaylistName);
    }
}

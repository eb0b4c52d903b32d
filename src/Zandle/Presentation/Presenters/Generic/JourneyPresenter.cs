/*
 * Runs the journey map: it shows the active level, its progress and the time left, and opens the
 * game for that level. AttachView subscribes to the tutorial requests and to the journey, and
 * OnCreateView then initialises the model and starts the event. Each published journey goes
 * through OnJourneyInfoChanged, which redraws the map but scrolls only when the level has changed.
 * DetachView also disposes the journey model.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IJourneyContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Keeps the map at the level that the player has come to, and leads from there into the game. Who opens the map first sets out.</summary>
public sealed class JourneyPresenter : IJourneyPresenter
{
    private const int ShowTutorial = 0;
    private const string StartGameAdPlacement = "interstitial_game_start";

    private readonly IJourneyModel _journeyModel;
    private readonly IAdsModel _adsModel;
    private readonly IIllustrationViewModelMapper _illustrationViewModelMapper;
    private readonly CompositeDisposable _disposables = [];
    private IJourneyView? _view;
    /// <summary>
    /// The level that the map was last scrolled to, or 0 if no journey has begun. Progress within
    /// level 4 leaves it at 4 and the map stays still; reaching level 5 scrolls once.
    /// </summary>
    private int _shownLevel;

    public JourneyPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _journeyModel = application.GetInteractorsFactory().CreateJourneyModel();
        _adsModel = application.GetInteractorsFactory().CreateAdsModel();
        _illustrationViewModelMapper = application.GetPresentationMappersFactory().CreateIllustrationViewModelMapper();
    }

    public void AttachView(IJourneyView view)
    {
        _view = view;
        _disposables.Clear();
        // Both subscriptions exist before OnCreateView starts the event, so a tutorial requested
        // during the start is not missed.
        _disposables.Add(
            _journeyModel.OnRequestShowTutorial.Subscribe(OnTutorialRequested),
            _journeyModel.JourneyInfo.Subscribe(OnJourneyInfoChanged));
    }

    public void DetachView()
    {
        _view = null;
        _disposables.Clear();
        _journeyModel.Dispose();
    }

    public void OnCreateView()
    {
        _journeyModel.Initialize();
        // Called each time the map is created, without checking here whether the journey has
        // already begun.
        _journeyModel.StartEvent();
    }

    public void OnPlayButtonClick()
    {
        // The last game may have been stored, or the journey have ended, since the map was drawn.
        _journeyModel.RequestUpdateState();
        // Two things are needed to play: a running journey and a stored level. If either is
        // missing after the update, the click has no further effect.
        if (_journeyModel.JourneyState.Get() != JourneyState.Running || _journeyModel.JourneyInfo.Get()?.GameSave is not { } level)
            return;

        var ad = _adsModel.IsAdAvailableForUser(AdType.Interstitial, StartGameAdPlacement)
            ? new InterstitialAdViewModel(StartGameAdPlacement)
            : InterstitialAdViewModel.None;
        // The game gets the save nested in the level, and the level itself as third argument. Home
        // passes null there, for games outside the journey.
        _view?.OpenGame(new(level.GameSave, DailyChallengeGameProperties.None, level), ad);
    }

    public void OnCloseButtonClick() => _view?.OpenMainMenu(new(MainMenuPage.Home));

    public void OnInfoButtonClick() => _journeyModel.RequestShowTutorial();

    public void OnTimerComplete() => _journeyModel.RequestUpdateState();

    private void OnTutorialRequested(List<Illustration> pages) =>
        _view?.OpenIllustrationsDialog(new IllustrationsDialogViewModel.Builder(pages.ConvertAll(_illustrationViewModelMapper.Map), ShowTutorial).Create());

    private void OnJourneyInfoChanged(JourneyInfo? journey)
    {
        if (journey is null)
            return;

        // A journey that has not begun is read back with a level of number 0.
        if (!journey.Started || journey.GameSave is not { LevelNumber: > 0 } level)
        {
            // Forgetting the level lets the next journey scroll to its first level, even if the
            // last one shown had the same number.
            _shownLevel = 0;
            _view?.SetActiveLevelNumber(0);
            return;
        }

        _view?.SetTimerDuration(journey.EndDate);
        _view?.SetActiveLevelNumber(level.LevelNumber);
        // Progress is kept as a percentage and shown as a fraction: 45 becomes 0.45.
        _view?.SetLevelProgress(level.LevelNumber, level.LevelProgress / 100f);
        // A journey can be over by its own flag or by the model's state. The view is told true
        // only if the flag is set and the level is the last; a journey that is over by state alone
        // gives false.
        if (journey.Completed || _journeyModel.JourneyState.Get() == JourneyState.Completed)
            _view?.SetEventCompleted(journey.Completed && level.IsLastLevel);

        // News that change nothing here must not take the map out of the player's hand.
        if (_shownLevel == level.LevelNumber)
            return;

        _shownLevel = level.LevelNumber;
        _view?.ScrollOnLevel(_shownLevel);
    }
}

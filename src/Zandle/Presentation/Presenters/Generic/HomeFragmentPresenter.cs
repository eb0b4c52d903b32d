/*
 * Drives the home screen: it shows the player's stored progress and turns clicks into navigation.
 * AttachView subscribes to the models, OnCreateView then initialises them, and the handlers for
 * changed values pass each one on to the view. A new, continued or daily game goes through
 * StartGame, which settles the ad and opens the game. If a new game would replace a save, a
 * message box asks first, and its answer comes back as a dialog result told apart by request code.
 * DetachView drops the view and the subscriptions and disposes the home, tournaments and journey
 * models.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Domain.Functions;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IHomeFragmentContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Leads from home to the saved game or a new one, and to whatever else waits for the player: challenge, tournament and journey.</summary>
public sealed partial class HomeFragmentPresenter : IHomeFragmentPresenter
{
    /// <summary>
    /// Request codes travel with a dialog and come back in its result, which is how a handler knows
    /// what was answered. Codes that reach the same handler must differ: a journey announcement
    /// closed with 5 must not pass for tournament rewards, which are 3.
    /// </summary>
    private const int AskStartNewGame = 1;
    private const int ShowTournamentRewards = 3;
    private const int ShowTournamentAnnounce = 4;
    private const int ShowJourneyAnnounce = 5;
    private const string StartGameAdPlacement = "interstitial_game_start";

    private readonly IZandleGameRepository _gameRepository;
    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository;
    private readonly IHomeModel _homeModel;
    private readonly IZandleTournamentsModel _tournamentsModel;
    private readonly IJourneyModel _journeyModel;
    private readonly IHolidayEventsModel _holidayEventsModel;
    private readonly IAdsModel _adsModel;
    private readonly IIllustrationViewModelMapper _illustrationViewModelMapper;
    private readonly IHolidayEventIdViewModelMapper _holidayEventIdViewModelMapper;
    private readonly ILogHomeOpenFunction _logHomeOpenFunction;
    private readonly IGetDailyChallengeTargetScoreFunction _getDailyChallengeTargetScoreFunction;
    /// <summary>
    /// Cleared on attach as well as on detach, so that a second AttachView does not leave the
    /// handlers subscribed twice.
    /// </summary>
    private readonly CompositeDisposable _disposables = [];
    /// <summary>
    /// Null before AttachView and after DetachView. Calls go through a null check, so a callback
    /// that comes late does nothing.
    /// </summary>
    private IHomeFragmentView? _view;

    public HomeFragmentPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        var (repositories, interactors) = (application.GetRepositoriesFactory(), application.GetInteractorsFactory());
        var (functions, mappers) = (application.GetFunctionsFactory(), application.GetPresentationMappersFactory());
        _gameRepository = repositories.CreateZandleGameRepository();
        _playerPrefsRepository = repositories.CreatePlayerPrefsRepository();
        _homeModel = interactors.CreateHomeModel();
        _tournamentsModel = interactors.CreateTournamentsModel();
        _journeyModel = interactors.CreateJourneyModel();
        _holidayEventsModel = interactors.CreateHolidayEventsModel();
        _adsModel = interactors.CreateAdsModel();
        _illustrationViewModelMapper = mappers.CreateIllustrationViewModelMapper();
        _holidayEventIdViewModelMapper = mappers.CreateHolidayEventIdViewModelMapper();
        _logHomeOpenFunction = functions.CreateLogHomeOpenFunction();
        _getDailyChallengeTargetScoreFunction = functions.CreateGetDailyChallengeTargetScoreFunction();
    }

    /// <summary>
    /// Decides the mark on the avatar. It needs a finished visit to be missing and at least one
    /// game played: with GamesPlayed at 0 it is false even if the profile was never opened.
    /// </summary>
    private bool HasProfileNews => !_playerPrefsRepository.MyProfileVisited && _playerPrefsRepository.GamesPlayed > 0;

    /// <summary>
    /// The view is stored before subscribing, so that a value delivered during Subscribe already
    /// finds it.
    /// </summary>
    public void AttachView(IHomeFragmentView view)
    {
        _view = view;
        _disposables.Clear();
        _disposables.Add(
            _homeModel.LastGameSave.Subscribe(save => _view?.SetBtnContinueVisible(save.HasValue)),
            _homeModel.DailyChallengeResult.Subscribe(OnDailyChallengeResultChanged),
            _homeModel.User.Subscribe(OnUserChanged));
        SubscribeTournament();
        _disposables.Add(_journeyModel.JourneyInfo.Subscribe(OnJourneyInfoChanged));
    }

    /// <summary>
    /// The view goes first, so that anything raised while the models are torn down no longer
    /// reaches it.
    /// </summary>
    public void DetachView()
    {
        _view = null;
        _disposables.Clear();
        _homeModel.Dispose();
        _tournamentsModel.Dispose();
        _journeyModel.Dispose();
    }

    /// <summary>
    /// Must follow AttachView: what the models publish while they initialise reaches the view only
    /// through the subscriptions made there. The avatar mark has no subscription, so it is set by
    /// hand here and again in OnAvatarClick.
    /// </summary>
    public void OnCreateView()
    {
        if (_holidayEventsModel.FindActiveEvent() is { } holiday)
            _view?.ShowHolidayEventContent(_holidayEventIdViewModelMapper.Map(holiday.Id));
        _logHomeOpenFunction.Execute();
        _homeModel.Initialize();
        _tournamentsModel.Initialize();
        _journeyModel.Initialize();
        _view?.SetVisibleAvatarIndicator(HasProfileNews);
    }

    /// <summary>
    /// Nothing is sent to the view from here; whatever the new day changes arrives through the
    /// subscriptions.
    /// </summary>
    public void OnDayChanged()
    {
        _homeModel.Initialize();
        _journeyModel.RequestUpdateState();
    }

    /// <summary>
    /// Runs the handlers again with the values already held, so that the cards are filled anew
    /// without reloading the models. The user is left out, because OnUserChanged would also reload
    /// the tournament.
    /// </summary>
    public void OnLanguageChanged()
    {
        OnDailyChallengeResultChanged(_homeModel.DailyChallengeResult.Get());
        UpdateTournamentCard();
        OnJourneyInfoChanged(_journeyModel.JourneyInfo.Get());
    }

    public void OnBtnSettingsClick() => _view?.OpenSettings(new(SettingsPage.Application, closeGameAvailable: false));

    public void OnBtnLeaderboardClick() => _view?.OpenLeaderboard();

    public void OnBtnAwardsClick() => _view?.OpenAwards(AwardsPage.Daily);

    /// <summary>
    /// The visit counts only if the dialog has really opened, and only if there was news. A player
    /// with 0 games who opens the profile is not marked as a visitor, so the mark still appears
    /// after the first game.
    /// </summary>
    public async void OnAvatarClick()
    {
        if (_view is null || !await _view.OpenProfileDialog(new(string.Empty)) || !HasProfileNews)
            return;

        _playerPrefsRepository.MyProfileVisited = true;
        // The view may have been detached while the dialog was awaited, so it is checked again.
        _view?.SetVisibleAvatarIndicator(false);
    }

    public void OnBtnStartGameClick() => RequestNewGame();

    public void OnBtnNewGameClick() => RequestNewGame();

    /// <summary>
    /// The first Get reads the current value, the second unwraps the save, so a save must exist.
    /// AttachView keeps the button visible only while one does.
    /// </summary>
    public void OnBtnContinueGameClick() =>
        StartGame(_homeModel.LastGameSave.Get().Get(), DailyChallengeGameProperties.None).Forget();

    public void OnMessageBoxDialogResult(MessageBoxDialogResult result)
    {
        // The argument is evaluated first, so the game is already being opened when the model
        // receives the task. That task tells the model whether the game has opened.
        if (result is { Variant: DialogResultVariant.Positive, RequestCode: AskStartNewGame })
            _homeModel.DeleteLastGameSave(StartGame(null, DailyChallengeGameProperties.None)).Forget();
    }

    public void OnIllustrationsDialogResult(IllustrationsDialogResult? result)
    {
        if (result is { Variant: DialogResultVariant.Positive, RequestCode: ShowTournamentRewards } && _rewards is { IsEmpty: false })
            _view?.OpenAwards(AwardsPage.Events);
    }

    /// <summary>
    /// Without a challenge the click does nothing, and a completed one leads to the challenges
    /// page. Otherwise the game resumes from the save kept for this challenge's id, not from
    /// LastGameSave, so no question about losing progress is asked.
    /// </summary>
    public void OnDailyChallengeCardClick()
    {
        var challenge = _homeModel.DailyChallengeResult.Get();
        if (challenge.IsNone)
            return;

        if (challenge.IsCompleted)
            _view?.OpenMainMenu(new(MainMenuPage.DailyChallenges));
        else
            StartGame(_gameRepository.GetDailyChallengeGameSave(challenge.Id), new(challenge.Id, _getDailyChallengeTargetScoreFunction.Execute(challenge.Id))).Forget();
    }

    /// <summary>
    /// The state is read at the click and not taken from the card. Only an announced journey is
    /// explained in a dialog; in any other state the journey itself opens.
    /// </summary>
    public void OnJourneyEventCardClick()
    {
        if (_journeyModel.JourneyState.Get() == JourneyState.Announced)
        {
            Announce(
                "Journey/journey_announce",
                StringId.JourneyAnnounceDialogTitle.ToText(),
                StringId.JourneyAnnounceDialogMessage.ToText(),
                ShowJourneyAnnounce,
                StringId.ContinueButton);
        }
        else
        {
            _view?.OpenJourneyEvent();
        }
    }

    /// <summary>
    /// The end of the timer changes nothing by itself: the model works out the state, and the card
    /// follows when JourneyInfo publishes.
    /// </summary>
    public void OnJourneyCardTimerCompleted() => _journeyModel.RequestUpdateState();

    /// <summary>
    /// Without a save nothing can be lost, so the game starts at once. With one, the method only
    /// asks; the start happens in OnMessageBoxDialogResult, under AskStartNewGame and a positive
    /// answer.
    /// </summary>
    private void RequestNewGame()
    {
        if (!_homeModel.LastGameSave.Get().HasValue)
        {
            StartGame(null, DailyChallengeGameProperties.None).Forget();
            return;
        }

        _view?.OpenMessageBox(MessageBoxDialogViewModel.CreateChoice(
            StringId.AreYouSureTitle.ToText(),
            StringId.StartNewGameProgressNotSavedMessage.ToText(),
            StringId.StartNewGameButton.ToText(),
            StringId.CancelButton.ToText(),
            AskStartNewGame));
    }

    /// <returns>Whether the game has opened.</returns>
    private Task<bool> StartGame(GameSave? save, DailyChallengeGameProperties dailyChallenge)
    {
        // When no ad is available for this user, None is passed in its place, so the game opens by
        // the same call either way.
        var ad = _adsModel.IsAdAvailableForUser(AdType.Interstitial, StartGameAdPlacement)
            ? new InterstitialAdViewModel(StartGameAdPlacement)
            : InterstitialAdViewModel.None;
        // Without a view the answer is a finished task with false, so callers never get a null
        // task.
        return _view?.OpenGame(new(save, dailyChallenge, null), ad) ?? Task.FromResult(false);
    }

    /// <summary>Explains on one page what is still to come.</summary>
    private void Announce(string image, string title, string text, int requestCode, StringId button) => _view?.OpenIllustrationsDialog(
        new([new(image, title, text)], button.ToText(), button.ToText(), requestCode));

    /// <summary>
    /// A null result or one that is None leaves the card as it was.
    /// </summary>
    private void OnDailyChallengeResultChanged(DailyChallengeResult? result)
    {
        if (result is { IsNone: false })
            _view?.SetDailyChallengeResult(result.Id, result.IsCompleted);
    }

    /// <summary>
    /// A missing user counts as a best score of 0 and an empty avatar. The tournament is reloaded
    /// on each change, because it is asked for by user id.
    /// </summary>
    private void OnUserChanged(ZandleUser? user)
    {
        _view?.SetBestScore(user?.GameStatistics.Classic.MaxScore ?? 0);
        _view?.SetUserAvatar(user?.Avatar ?? string.Empty);
        ReloadTournament(user?.Id ?? string.Empty);
    }

    /// <summary>
    /// The card needs both a journey and a state other than None; if either is missing it is hidden
    /// and gets no data.
    /// </summary>
    private void OnJourneyInfoChanged(JourneyInfo? journey)
    {
        var state = _journeyModel.JourneyState.Get();
        if (journey is null || state == JourneyState.None)
        {
            _view?.SetJourneyEventCardVisible(false);
            return;
        }

        _view?.SetJourneyEventCardVisible(true);
        // The four flags compare one state, so no two of them can be true together. A journey
        // without a save is shown at level 1, one saved at level 7 at level 7.
        _view?.SetJourneyEventCardData(new(
            state == JourneyState.Announced,
            state == JourneyState.Available,
            state == JourneyState.Running,
            state == JourneyState.Completed,
            journey.GameSave?.LevelNumber ?? 1,
            journey.StartDate,
            journey.EndDate));
    }
}

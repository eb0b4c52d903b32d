/*
 * Connects the tournament's model with its screen. AttachView subscribes to the season, both
 * leaderboards, their notifications and tutorial requests; OnCreateView then starts the model,
 * whose updates fill the view. A notification is animated only on the page it belongs to and while
 * the tutorial is closed, so page changes and the tutorial's end try it again. DetachView drops
 * the view, the model and the subscriptions.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.ITournamentContract;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Shows the season's two tables, how the player's place has changed, and the way into a game that counts.</summary>
public sealed class TournamentPresenter : ITournamentPresenter
{
    /// <summary>
    /// Goes out with the notice and comes back in its result, where OnMessageBoxDialogResult
    /// compares it.
    /// </summary>
    private const int NotifyNoInternetConnection = 1;
    private const int TournamentTutorialRequestCode = 2;
    private const string StartGameAdPlacement = "interstitial_game_start";
    private const int TestPlayers = 10;

    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository;
    private readonly INimbalAuthRepository<ZandleUser> _authRepository;
    private readonly IAdsModel _adsModel;
    private readonly IZandleTournamentsModel _tournamentsModel;
    private readonly IZandleSettingsModel _settingsModel;
    private readonly ITournamentUserViewModelMapper _tournamentUserViewModelMapper;
    private readonly IIllustrationViewModelMapper _illustrationViewModelMapper;
    private readonly CompositeDisposable _disposables = [];

    /// <summary>
    /// Once true, it keeps the notice away for as long as this presenter lives, even if the
    /// connection is lost later.
    /// </summary>
    private bool _internetConnectionChecked;
    /// <summary>
    /// Prevents a second notice while one is opening or open.
    /// </summary>
    private bool _isInternetNoticeOpen;
    /// <summary>
    /// Keeps repeated tournament updates from asking for the tutorial again; it is reset if the
    /// pages fail to open.
    /// </summary>
    private bool _isTutorialRequested;

    /// <summary>The pages would hide how the player's place changes.</summary>
    private bool _isTutorialOpen;

    /// <summary>Before the cloud was asked, a device may know nobody although many play.</summary>
    private bool _isCloudAsked;
    /// <summary>
    /// Decides which leaderboard's notification may be animated, so it must change before
    /// TryPlayPositionChangedAnimation is called.
    /// </summary>
    private TournamentPage _activePage;
    private ITournamentView? _view;

    public TournamentPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        var (repositories, interactors) = (application.GetRepositoriesFactory(), application.GetInteractorsFactory());
        var mappers = application.GetPresentationMappersFactory();
        _playerPrefsRepository = repositories.CreatePlayerPrefsRepository();
        _authRepository = repositories.CreateNimbalAuthRepository();
        _adsModel = interactors.CreateAdsModel();
        _tournamentsModel = interactors.CreateTournamentsModel();
        _settingsModel = interactors.CreateSettingsModel();
        _tournamentUserViewModelMapper = mappers.CreateTournamentUserViewModelMapper();
        _illustrationViewModelMapper = mappers.CreateIllustrationViewModelMapper();
    }

    public void AttachView(ITournamentView view)
    {
        _view = view;
        // Drops what an earlier attach subscribed to, or each update would be handled twice.
        _disposables.Clear();
        // Both leaderboards share one handler, and so do both notifications; the id in the data
        // tells them apart. A change of user initializes the model again, so that the tables fit
        // the new player.
        _disposables.Add(
            _tournamentsModel.Tournament.Subscribe(OnAvailableTournamentChanged),
            _tournamentsModel.TournamentTotalScoreLeaderboard.Subscribe(OnTournamentLeaderboardChanged),
            _tournamentsModel.TournamentBestScoreLeaderboard.Subscribe(OnTournamentLeaderboardChanged),
            _tournamentsModel.TournamentTotalScoreLeaderboardNotification.Subscribe(OnTournamentLeaderboardNotificationChanged),
            _tournamentsModel.TournamentBestScoreLeaderboardNotification.Subscribe(OnTournamentLeaderboardNotificationChanged),
            _tournamentsModel.OnRequestShowTournamentTutorial.Subscribe(OnRequestShowTournamentTutorial),
            _tournamentsModel.OnInitialized.Subscribe(OnTournamentsInitialized),
            _settingsModel.IsSandboxModeEnabled().Subscribe(visible => _view?.SetSandboxControlsVisible(visible)),
            _authRepository.OnUserChanged().Subscribe(_ => _tournamentsModel.Initialize()));
    }

    public void DetachView()
    {
        // Cleared first, so that anything still arriving during the disposal finds no view to
        // write to.
        _view = null;
        _tournamentsModel.Dispose();
        _disposables.Clear();
    }

    public void OnCreateView()
    {
        _tournamentsModel.Initialize();
        _activePage = TournamentPage.TotalScore;
        // Sets the first page at once; later changes go through ChoosePage, which scrolls.
        _view?.SetActivePage(_activePage);
        CheckInternetConnection();
    }

    public void OnBtnCloseClick() => _view?.Close();

    public void OnBtnInfoClick() => _tournamentsModel.RequestShowTournamentTutorial();

    public void OnBtnTotalScoreClick() =>
        ChoosePage(TournamentPage.TotalScore, _tournamentsModel.TournamentTotalScoreLeaderboardNotification.Get());

    public void OnBtnBestScoreClick() =>
        ChoosePage(TournamentPage.BestScore, _tournamentsModel.TournamentBestScoreLeaderboardNotification.Get());

    public void OnBtnStartGameClick()
    {
        // Without a last save the game receives null in its place.
        var save = _tournamentsModel.LastGameSave.Get();
        _view?.OpenGame(
            new(save.HasValue ? save.Get() : null, DailyChallengeGameProperties.None, null),
            _adsModel.IsAdAvailableForUser(AdType.Interstitial, StartGameAdPlacement) ? new(StartGameAdPlacement) : InterstitialAdViewModel.None);
    }

    public void OnBtnAddPlayersClick() => _tournamentsModel.AddTestPlayersToTournament(TestPlayers);

    public void OnMessageBoxDialogResult(MessageBoxDialogResult result)
    {
        // Only an answered notice counts as checked; one that never opened may be tried again.
        if (result.RequestCode == NotifyNoInternetConnection)
            (_internetConnectionChecked, _isInternetNoticeOpen) = (true, false);
    }

    public void OnIllustrationsDialogResult(IllustrationsDialogResult? result)
    {
        // A null result fails this comparison too, so it is ignored like that of another dialog.
        if (result?.RequestCode != TournamentTutorialRequestCode)
            return;

        // Must be cleared before the animation is tried, since an open tutorial blocks it.
        _isTutorialOpen = false;
        // A notification that came while the tutorial covered the table was not played, so the
        // visible page's current one is fetched and tried now.
        TryPlayPositionChangedAnimation(_activePage == TournamentPage.BestScore
            ? _tournamentsModel.TournamentBestScoreLeaderboardNotification.Get()
            : _tournamentsModel.TournamentTotalScoreLeaderboardNotification.Get());
        // Gives the notice another chance if it could not be opened before; if it was answered or
        // is still open, nothing happens.
        CheckInternetConnection();
    }

    public void OnMyUserClick() => _view?.OpenProfileDialog(new(string.Empty));

    public void OnTotalScoreUserClick(TournamentUserViewModel data) => _view?.OpenProfileDialog(new(data.User.Id));

    public void OnBestScoreUserClick(TournamentUserViewModel data) => _view?.OpenProfileDialog(new(data.User.Id));

    /// <summary>
    /// Feeds the current tournament through the usual handler, which writes name and timer titles
    /// again.
    /// </summary>
    public void OnLanguageChanged() => OnAvailableTournamentChanged(_tournamentsModel.Tournament.Get());

    /// <summary>
    /// Handles a tap on a tab. Changing the page first lets a notification that was held back for
    /// this page play now.
    /// </summary>
    private void ChoosePage(TournamentPage page, ZandleTournamentLeaderboardNotification? notification)
    {
        _activePage = page;
        TryPlayPositionChangedAnimation(notification);
        _view?.OpenPage(page);
    }

    /// <summary>
    /// Tells the player once that there is no connection. The caller doesn't wait for the box: the
    /// method returns at its await and finishes later.
    /// </summary>
    private async void CheckInternetConnection()
    {
        if (CloudPlatform.Service.IsReachable || _internetConnectionChecked)
        {
            _internetConnectionChecked = true;
            return;
        }

        if (_view is null || _isInternetNoticeOpen)
            return;

        // Set before the await, so that a call made while the box is opening stops above. The
        // box's own report then replaces it: false means that it did not open, which leaves the
        // way free for another try.
        _isInternetNoticeOpen = true;
        _isInternetNoticeOpen = await _view.OpenMessageBoxDialog(MessageBoxDialogViewModel.CreatePositive(
            StringId.TournametNoInternetTitle.ToText(),
            StringId.TournametNoInternetMessage.ToText(),
            StringId.OkButton.ToText(),
            NotifyNoInternetConnection));
    }

    /// <summary>
    /// From here on an empty table is a real answer, so both are written even without data: a
    /// missing one is replaced by an empty one with no row for the player.
    /// </summary>
    private void OnTournamentsInitialized()
    {
        _isCloudAsked = true;
        ShowLeaderboard(_tournamentsModel.TournamentTotalScoreLeaderboard.Get() ?? new(ZandleTournamentLeaderboardId.TotalScore, [], null));
        ShowLeaderboard(_tournamentsModel.TournamentBestScoreLeaderboard.Get() ?? new(ZandleTournamentLeaderboardId.BestScore, [], null));
    }

    private void OnAvailableTournamentChanged(ZandleTournament? tournament)
    {
        // No tournament clears the title, while the timer keeps what it showed before.
        _view?.SetTitle(tournament is null ? string.Empty : _tournamentsModel.GetTournamentInfo(tournament.Id).Name);
        switch (tournament?.ActiveSeason)
        {
            // Before the start the timer counts down to StartDate, and its title stays the same
            // once that has come.
            case { State: ZandleTournamentSeasonState.Announced } season:
                _view?.SetTimerTitle(StringId.StartInTitle, StringId.StartInTitle);
                _view?.SetTimerDuration(season.StartDate);
                break;
            // During the season it counts down to EndDate, after which the ended text takes over.
            case { State: ZandleTournamentSeasonState.Running } season:
                _view?.SetTimerTitle(StringId.EndsInText, StringId.EndedTitle);
                _view?.SetTimerDuration(season.EndDate);
                break;
            default:
                Log.PublicInfo("OnAvailableTournamentChanged: tournament not available");
                break;
        }

        ExplainOnFirstVisit(tournament);
    }

    /// <summary>The pages tell of the tournament, so they wait until it is known.</summary>
    private void ExplainOnFirstVisit(ZandleTournament? tournament)
    {
        // Three reasons to stay quiet: nothing to tell of yet, already asked, or seen on an
        // earlier visit.
        if (tournament is null || _isTutorialRequested || _playerPrefsRepository.TournamentTutorialCompleted)
            return;

        // Set before the request, so that an update arriving meanwhile can't ask twice.
        _isTutorialRequested = true;
        _tournamentsModel.RequestShowTournamentTutorial();
    }

    /// <summary>
    /// Holds back an empty table until the model has reported that it is initialized: with 0
    /// players nothing is drawn before that, with 1 the table appears at once.
    /// OnTournamentsInitialized makes up for what was skipped.
    /// </summary>
    private void OnTournamentLeaderboardChanged(ZandleTournamentLeaderboard? leaderboard)
    {
        if (leaderboard is null)
            Log.PublicInfo("TournamentPresenter.OnTournamentLeaderboardChanged: tournament leaderboard data is empty.");
        else if (_isCloudAsked || leaderboard.BestPlayers.Count > 0)
            ShowLeaderboard(leaderboard);
    }

    /// <summary>
    /// Maps one leaderboard and writes it to the table its id names. A player without a row yields
    /// an empty id and a null user.
    /// </summary>
    private void ShowLeaderboard(ZandleTournamentLeaderboard leaderboard)
    {
        var myUserId = leaderboard.MyUser?.Player.UserId ?? string.Empty;
        var myUser = leaderboard.MyUser is { } row ? _tournamentUserViewModelMapper.Map(row) : null;
        var users = leaderboard.BestPlayers.ConvertAll(_tournamentUserViewModelMapper.Map);
        switch (leaderboard.Id)
        {
            case ZandleTournamentLeaderboardId.TotalScore:
                _view?.SetTotalScoreLeaderboardUsers(myUserId, users);
                _view?.SetTotalScoreLeaderboardMyUser(myUser);
                break;
            case ZandleTournamentLeaderboardId.BestScore:
                _view?.SetBestScoreLeaderboardUsers(myUserId, users);
                _view?.SetBestScoreLeaderboardMyUser(myUser);
                break;
            default:
                Log.PublicInfo($"TournamentPresenter.OnTournamentLeaderboardChanged: {leaderboard.Id} is not supported");
                return;
        }

        // Having no row means that the player has not joined yet, so the hint is switched on. An
        // unknown leaderboard has returned above and leaves the hint as it was.
        _view?.SetActiveJoinTournamentHint(myUser is null);
    }

    private void OnTournamentLeaderboardNotificationChanged(ZandleTournamentLeaderboardNotification? notification)
    {
        // The mark on the tab follows Active in both directions, so an inactive notification
        // removes it. A missing one changes nothing.
        switch (notification?.LeaderboardId)
        {
            case null:
                Log.PublicInfo("TournamentPresenter.OnTournamentLeaderboardNotificationChanged: notification data is empty.");
                return;
            case ZandleTournamentLeaderboardId.TotalScore:
                _view?.SetActiveTotalScoreLeaderboardNotification(notification.Active);
                break;
            case ZandleTournamentLeaderboardId.BestScore:
                _view?.SetActiveBestScoreLeaderboardNotification(notification.Active);
                break;
            default:
                Log.PublicInfo($"TournamentPresenter.OnTournamentLeaderboardNotificationChanged: {notification.LeaderboardId} is not supported");
                break;
        }

        TryPlayPositionChangedAnimation(notification);
    }

    private void TryPlayPositionChangedAnimation(ZandleTournamentLeaderboardNotification? notification)
    {
        // Covers both null and an inactive notification, so callers can pass whatever the model
        // holds.
        if (notification is not { Active: true })
        {
            Log.PublicInfo("TournamentPresenter.TryPlayPositionChangedAnimation: notification is empty.");
            return;
        }

        // Page and leaderboard must match. A best score notification that arrives on the total
        // score page is left active, and ChoosePage plays it when the player goes there.
        if (_isTutorialOpen || (_activePage, notification.LeaderboardId) is not
            ((TournamentPage.TotalScore, ZandleTournamentLeaderboardId.TotalScore) or (TournamentPage.BestScore, ZandleTournamentLeaderboardId.BestScore)))
            return;

        _view?.ShowPlayerPositionChangedAnimation(_activePage, notification.OldPlayerPosition, notification.CurrentPlayerPosition);
        // Hidden only after it was played, so that the same move, say from 5 to 3, isn't shown
        // again on the next visit to the page.
        _tournamentsModel.HideTournamentLeaderboardNotification(notification.LeaderboardId);
    }

    /// <summary>
    /// Serves the first visit and the info button alike, as both go through the model's request.
    /// </summary>
    private async void OnRequestShowTournamentTutorial(List<Illustration> illustrations)
    {
        if (_view is null)
            return;

        // Set before the dialog opens, so that notifications arriving during the await don't
        // animate behind it.
        _isTutorialOpen = true;
        var pages = illustrations.ConvertAll(_illustrationViewModelMapper.Map);
        _isTutorialOpen = await _view.OpenIllustrationsDialog(new IllustrationsDialogViewModel.Builder(pages, TournamentTutorialRequestCode).Create());
        // The tutorial counts as completed once its pages have opened, not when they are closed.
        // If they did not open, the request is forgotten, so the next tournament update may ask
        // again.
        if (_isTutorialOpen)
            _playerPrefsRepository.TournamentTutorialCompleted = true;
        else
            _isTutorialRequested = false;
    }
}

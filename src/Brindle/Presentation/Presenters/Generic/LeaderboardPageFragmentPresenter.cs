/*
 * Fills one leaderboard page, either a tournament's card with its players or the all-time list.
 * LoadData stores the page and hands Load to CacheThenCloud; each pass puts its results into data
 * sources, from which the attached view gets them. The page as a whole and the player list have
 * separate content states. A local pass may leave a state at Loading, as only a remote pass may
 * declare something empty, and a failed pass keeps the data already there.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.ILeaderboardPageFragmentContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Loads one ranking: that of a tournament, with its end and its prizes, or that of all time.</summary>
public sealed class LeaderboardPageFragmentPresenter : ILeaderboardPageFragmentPresenter
{
    private readonly DataSource<List<TournamentPlayerViewModel>> _players = new();
    private readonly DataSource<ContentState> _playersContentState = new();
    private readonly DataSource<PlayerTournamentViewModel> _playerTournament = new();
    private readonly DataSource<ContentState> _contentState = new();
    private readonly ITournamentsModel _tournamentsModel = new TournamentsModel();
    private readonly ILeaderboardModel _leaderboardModel = new LeaderboardModel();
    private readonly CompositeDisposable _disposables = [];
    private LeaderboardPage _leaderboardPage;
    private ILeaderboardPageFragmentView? _view;

    /// <summary>
    /// Reads the list as it is now, so the same test gives the answer before and after a load. No
    /// value yet counts as no players.
    /// </summary>
    private bool HasPlayers => _players.GetValueOrDefault([]).Count > 0;

    public void AttachView(ILeaderboardPageFragmentView view)
    {
        _disposables.Clear();
        _view = view;
        _disposables.Add(_players.Subscribe(view.SetTournamentPlayers));
        _disposables.Add(_playersContentState.Subscribe(view.SetPlayersContentState));
        _disposables.Add(_playerTournament.Subscribe(view.SetPlayerTournament));
        _disposables.Add(_contentState.Subscribe(view.SetContentState));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public Task LoadData(LeaderboardPage leaderboardPage)
    {
        _leaderboardPage = leaderboardPage;
        return CacheThenCloud.Load(Load);
    }

    public void OnPlayerClick(TournamentPlayerViewModel player) => _view?.OpenPlayerProfile(player.PlayerId);

    /// <summary>
    /// Reads the stored page on each pass. General, like any value without an arm of its own, gets
    /// the all-time list.
    /// </summary>
    private Task Load(LoadingMode loadingMode) => _leaderboardPage switch
    {
        LeaderboardPage.Daily => LoadTournament(loadingMode, TournamentClass.Daily),
        LeaderboardPage.Monthly => LoadTournament(loadingMode, TournamentClass.Monthly),
        _ => LoadLeaderboard(loadingMode),
    };

    private async Task LoadLeaderboard(LoadingMode loadingMode)
    {
        if (!HasPlayers)
            _contentState.Accept(ContentState.Loading);

        // LoadPlayers handles its own exceptions, so success shows here only in whether there are
        // players afterwards.
        await LoadPlayers(loadingMode, _leaderboardModel.GetLeaderboardPlayers, awards: null);
        if (HasPlayers)
            _contentState.Accept(ContentState.Available);
        else if (loadingMode == LoadingMode.Remote)
            _contentState.Accept(ContentState.Empty);
    }

    private async Task LoadTournament(LoadingMode loadingMode, TournamentClass tournamentClass)
    {
        // If the call throws, this earlier answer stands and an old card stays visible. A null
        // result replaces it with false, so after a remote pass the page becomes Empty even if a
        // card was shown before.
        var hasTournament = _playerTournament.HasValue();
        if (!hasTournament)
            _contentState.Accept(ContentState.Loading);

        try
        {
            var playerTournament = await _tournamentsModel.GetPlayerTournamentInfo(loadingMode, tournamentClass);
            hasTournament = playerTournament is not null;
            if (playerTournament is not null)
                ShowTournament(loadingMode, playerTournament);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }

        if (!hasTournament && loadingMode == LoadingMode.Remote)
            _contentState.Accept(ContentState.Empty);
    }

    /// <remarks>The tournament shows at once; its players come when they come.</remarks>
    private void ShowTournament(LoadingMode loadingMode, PlayerTournamentInfo playerTournament)
    {
        var tournament = playerTournament.Tournament;
        // Not awaited, so slow players do not hold up the card. The part of LoadPlayers before its
        // first await still runs here, so a missing list is set to Loading before the page becomes
        // Available.
        LoadPlayers(loadingMode, mode => _tournamentsModel.GetTournamentPlayers(mode, tournament.Id), tournament.Awards).Forget();

        var card = PlayerTournamentViewModelMapper.Default.Map(playerTournament);
        _playerTournament.Accept(card);
        _contentState.Accept(ContentState.Available);
        // Only a remote answer decides about the indicator; a local one leaves it as it is.
        if (loadingMode == LoadingMode.Remote)
            _view?.SetNotInLeaderboardInidicatorVisible(!card.IsPlayerParticipating);
    }

    private async Task LoadPlayers(LoadingMode loadingMode, Func<LoadingMode, Task<List<TournamentPlayer>>> getPlayers, List<Award>? awards)
    {
        if (!HasPlayers)
            _playersContentState.Accept(ContentState.Loading);

        try
        {
            var players = await getPlayers(loadingMode);
            _players.Accept(players.ConvertAll(player => TournamentPlayerViewModelMapper.Default.Map(player, awards, includeInventory: false)));
            if (HasPlayers)
                _playersContentState.Accept(ContentState.Available);
            ScrollToMe(loadingMode);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }

        // Also where the players of yesterday's tournament stood until now.
        if (!HasPlayers && loadingMode == LoadingMode.Remote)
            _playersContentState.Accept(ContentState.Empty);
    }

    private void ScrollToMe(LoadingMode loadingMode)
    {
        var isFresh = loadingMode == LoadingMode.Remote;
        var position = _players.GetValue().FindIndex(static player => player.IsMe);
        // With the player at position 7, a local pass jumps to 7 and a remote one scrolls there
        // smoothly. Not found, a position of -1 becomes 0 on a remote pass, while a local pass
        // leaves the list where it is.
        if (position >= 0 || isFresh)
            _view?.ScrollToPlayerPosition(Math.Max(position, 0), smoothScroll: isFresh);
    }
}

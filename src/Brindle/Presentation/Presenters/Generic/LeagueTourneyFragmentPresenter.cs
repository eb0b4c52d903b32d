/*
 * Loads the league tournament, its players and the player's own league, and passes them to the
 * attached view. LoadData runs Load twice, local data first and remote data second, so something
 * can be shown before the remote answer arrives. The loaders write into the data source fields,
 * and RefreshStates derives the two content states from what those fields hold. AttachView
 * subscribes the view to all of these fields, while scrolling and the not-in-tournament indicator
 * go straight to the view and are dropped when none is attached.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.ILeagueTourneyFragmentContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows the tournament of the leagues, its players, and the way to the player's own league.</summary>
public sealed class LeagueTourneyFragmentPresenter : ILeagueTourneyFragmentPresenter
{
    private readonly BehaviorProperty<ContentState> _contentState = new(ContentState.None);
    private readonly BehaviorProperty<ContentState> _playersState = new(ContentState.None);
    private readonly DataSource<List<TournamentPlayerViewModel>> _tournamentPlayers = new();
    private readonly DataSource<PlayerTournamentViewModel> _tournament = new();
    private readonly DataSource<PlayerLeagueViewModel> _league = new();
    private readonly ILeagueTourneyFragmentOpenHandlerFunction _leagueTourneyFragmentOpenHandlerFunction = LeagueTourneyFragmentOpenHandlerFunction.Default;
    private readonly IBrindleApplicationInfoModel _applicationInfoModel = new BrindleApplicationInfoModel();
    private readonly ITournamentsModel _tournamentsModel = new TournamentsModel();
    private readonly ILeaguesModel _leaguesModel = new LeaguesModel();
    private readonly CompositeDisposable _disposables = [];
    private ILeagueTourneyFragmentView? _view;

    public void AttachView(ILeagueTourneyFragmentView view)
    {
        _view = view;
        // Clearing first keeps a second attach from delivering each value twice.
        _disposables.Clear();
        _disposables.Add(_contentState.Subscribe(view.SetContentState));
        _disposables.Add(_playersState.Subscribe(view.SetPlayersContentState));
        _disposables.Add(_tournamentPlayers.Subscribe(view.SetTournamentPlayers));
        _disposables.Add(_tournament.Subscribe(view.SetTournament));
        _disposables.Add(_league.Subscribe(view.SetLeague));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void TrackLeagueTourneyFragmentOpen() => _leagueTourneyFragmentOpenHandlerFunction.Execute();

    public async Task LoadData()
    {
        // The passes are awaited one after the other, so remote data replaces local data and not
        // the reverse.
        await Load(LoadingMode.Local);
        await Load(LoadingMode.Remote);
    }

    public void OnBackClick() => _view?.GoBack();

    public void OnInfoClick() => _view?.OpenHelp(_applicationInfoModel.GetLeagueTurneyInfo());

    public void OnLeagueCardClick() => _view?.OpenLeague();

    public void OnPlayerProfileClick(TournamentPlayerViewModel player) => _view?.OpenPlayerProfile(player.PlayerId);

    /// <remarks>League and tournament come and fail apart: the page shows whichever there is.</remarks>
    private async Task Load(LoadingMode loadingMode)
    {
        var isRemote = loadingMode == LoadingMode.Remote;
        // With nothing stored, the local pass shows the page as Loading and the players as Empty,
        // and the remote pass then turns the players to Loading. If that brings nothing either,
        // both end as Empty. After the local pass the page stays Loading, because the remote one
        // is still to come.
        RefreshStates(isPageLoading: true, arePlayersLoading: isRemote);
        // Try keeps a failure of one load from faulting WhenAll, so the other's result stays and
        // the closing RefreshStates still runs.
        await Task.WhenAll(Try(() => LoadTournament(loadingMode)), Try(() => LoadLeague(loadingMode)));
        RefreshStates(isPageLoading: !isRemote, arePlayersLoading: false);
    }

    private async Task LoadLeague(LoadingMode loadingMode)
    {
        _league.Accept(PlayerLeagueViewModelMapper.Default.Map(await _leaguesModel.GetPlayerLeagueInfo(loadingMode)));
        // Set here so that the page appears as soon as one of the two loads has a result.
        _contentState.Set(ContentState.Available);
    }

    private async Task LoadTournament(LoadingMode loadingMode)
    {
        // Without a tournament nothing is overwritten, so a card from the local pass stays.
        if (await _tournamentsModel.GetPlayerTournamentInfo(loadingMode, TournamentClass.League) is not { } playerTournament)
            return;

        var card = PlayerTournamentViewModelMapper.Default.Map(playerTournament);
        _tournament.Accept(card);
        _contentState.Set(ContentState.Available);
        // Only the remote answer decides whether the player counts as taking part.
        if (loadingMode == LoadingMode.Remote)
            _view?.SetNotInTournamentIndicatorVisible(!card.IsPlayerParticipating);

        // Needs the tournament's id, so it can't run beside the first request. If it fails, the
        // card accepted above remains.
        var players = await _tournamentsModel.GetTournamentPlayers(loadingMode, playerTournament.Tournament.Id);
        ShowPlayers(
            players.ConvertAll(player => TournamentPlayerViewModelMapper.Default.Map(player, playerTournament.Tournament.Awards, includeInventory: false)),
            isRemote: loadingMode == LoadingMode.Remote);
    }

    private void ShowPlayers(List<TournamentPlayerViewModel> players, bool isRemote)
    {
        _tournamentPlayers.Accept(players);
        // FindIndex gives -1 when the player is not listed. The local pass then leaves the scroll
        // position alone, while the remote pass scrolls smoothly to Math.Max(-1, 0), the top row.
        var position = players.FindIndex(static player => player.IsMe);
        if (position >= 0 || isRemote)
            _view?.ScrollToPlayerPosition(Math.Max(position, 0), smoothScroll: isRemote);
    }

    private void RefreshStates(bool isPageLoading, bool arePlayersLoading)
    {
        _contentState.Set(StateOf(_tournament.HasValue() || _league.HasValue(), isPageLoading));
        _playersState.Set(StateOf(_tournamentPlayers.GetValueOrDefault([]).Count > 0, arePlayersLoading));
    }

    /// <summary>
    /// Content outranks loading, so a reload does not hide what is already shown behind a loading
    /// state.
    /// </summary>
    private static ContentState StateOf(bool hasContent, bool isLoading) =>
        hasContent ? ContentState.Available : isLoading ? ContentState.Loading : ContentState.Empty;

    private static async Task Try(Func<Task> load)
    {
        try
        {
            await load();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}

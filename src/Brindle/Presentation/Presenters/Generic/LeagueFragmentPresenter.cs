/*
 * Loads the player's league, first locally and then remotely, and spreads each answer over three
 * data sources: the league card, the rows of competitors and the overview of leagues.
 * Subscriptions made in AttachView pass these and two content states to the view, while scrolling
 * and the indicator are direct calls that are skipped when no view is attached. Load refreshes the
 * states before and after each pass from what is held, so a failed pass does not hide older data.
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
using static Kestrova.Common.Presentation.Presenters.ILeagueFragmentContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows the player's league, the ladder that it belongs to, and who competes with him.</summary>
public sealed class LeagueFragmentPresenter : ILeagueFragmentPresenter
{
    private readonly BehaviorProperty<ContentState> _contentState = new(ContentState.None);
    private readonly BehaviorProperty<ContentState> _playersState = new(ContentState.None);
    private readonly DataSource<List<LeagueRecyclerItemViewModel>> _players = new();
    private readonly DataSource<List<PlayerLeagueOverviewViewModel>> _leagues = new();
    /// <summary>
    /// Has no value until the first answer is shown; RefreshStates uses this to tell whether there
    /// is a league at all.
    /// </summary>
    private readonly DataSource<PlayerLeagueViewModel> _playerLeague = new();
    private readonly ILeagueFragmentOpenHandlerFunction _leagueFragmentOpenHandlerFunction = LeagueFragmentOpenHandlerFunction.Default;
    private readonly IBrindleApplicationInfoModel _applicationInfoModel = new BrindleApplicationInfoModel();
    private readonly ILeaguesModel _leaguesModel = new LeaguesModel();
    private readonly CompositeDisposable _disposables = [];
    private ILeagueFragmentView? _view;

    public void AttachView(ILeagueFragmentView view)
    {
        _view = view;
        _disposables.Clear();
        _disposables.Add(_playersState.Subscribe(view.SetPlayersContentState));
        _disposables.Add(_contentState.Subscribe(view.SetContentState));
        _disposables.Add(_playerLeague.Subscribe(view.SetPlayerLeague));
        _disposables.Add(_players.Subscribe(view.SetLeaguePlayers));
        _disposables.Add(_leagues.Subscribe(view.SetLeaguesOverview));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void TrackLeagueFragmentOpen() => _leagueFragmentOpenHandlerFunction.Execute();

    public async Task LoadData()
    {
        await Load(LoadingMode.Local);
        await Load(LoadingMode.Remote);
    }

    public void OnBtnBackClick() => _view?.GoBack();

    public void OnBtnInfoClick() => _view?.OpenHelp(_applicationInfoModel.GetLeagueInfo());

    public void OnPlayerClick(LeagueRecyclerItemViewModel player)
    {
        // Rows without a LeaguePlayer have no profile to open, so clicks on them do nothing.
        if (player.LeaguePlayer is { } leaguePlayer)
            _view?.OpenPlayerProfile(leaguePlayer.PlayerId);
    }

    private async Task Load(LoadingMode loadingMode)
    {
        var isRemote = loadingMode == LoadingMode.Remote;
        RefreshStates(isLoading: isRemote);
        try
        {
            Show(await _leaguesModel.GetPlayerLeagueInfo(loadingMode), isRemote);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }

        // Reached after a failure too, because the exception is caught above; this ends a Loading
        // state in either case.
        RefreshStates(isLoading: false);
    }

    private void Show(PlayerLeagueInfo playerLeague, bool isRemote)
    {
        var card = PlayerLeagueViewModelMapper.Default.Map(playerLeague);
        _playerLeague.Accept(card);
        if (isRemote)
            _view?.SetNotInLeagueIndicatorVisible(!card.IsPlayerParticipating);

        // Both lists are mapped before either is accepted, so a mapper that throws leaves the two
        // as they were.
        var players = LeagueRecyclerItemModelMapper.Default.Map(playerLeague.Members, playerLeague.League.Awards);
        var leagues = PlayerLeagueOverviewViewModelMapper.Default.Map(_leaguesModel.GetLeagues(), playerLeague);
        _players.Accept(players);
        _leagues.Accept(leagues);

        // Positions count in the rows just accepted, so scrolling comes after them. A remote
        // answer with the player at row 12 scrolls there smoothly and a local one jumps; not
        // found, -1 becomes 0 and the list goes to the top without animation.
        var player = players.FindIndex(static item => item.LeaguePlayer is { IsMe: true });
        _view?.ScrollToPlayerPosition(Math.Max(player, 0), smoothScroll: isRemote && player >= 0);
        var league = leagues.FindIndex(static league => league.LeagueState == PlayerLeagueState.Active);
        _view?.ScrollToPlayerLeague(Math.Max(league, 0), smoothScroll: isRemote && league >= 0);
    }

    private void RefreshStates(bool isLoading)
    {
        // Applies only where nothing is held. A league with no members gives Available for the
        // page, and Loading or Empty for the players.
        var missing = isLoading ? ContentState.Loading : ContentState.Empty;
        _contentState.Set(_playerLeague.HasValue() ? ContentState.Available : missing);
        _playersState.Set(_players.GetValueOrDefault([]).Count > 0 ? ContentState.Available : missing);
    }
}

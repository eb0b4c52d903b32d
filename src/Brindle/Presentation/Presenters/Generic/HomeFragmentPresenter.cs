/*
 * Drives the home page. LoadData fills in the variants, the tournament, a running game and the
 * visibility of prices, and a load that fails does not stop the others. A tap on a variant goes to
 * _startGameModel, whose result _startGameBehaviour handles; if that leads to a question, the
 * answer returns through OnMessageBoxDialogResult. AttachView must come first, because it connects
 * these results and the tournament state with the view.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IHomeFragmentContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Offers the variants, and starts the one that the player chooses.</summary>
public sealed class HomeFragmentPresenter : IHomeFragmentPresenter
{
    private const int AskPlayOfflineRequestCode = 1;

    private readonly BrindleGamesModel _brindleGamesModel = new();
    private readonly BalanceModel _balanceModel = new();
    private readonly StartGameModel _startGameModel = new();
    private readonly ITournamentsModel _tournamentsModel = new TournamentsModel();
    /// <summary>
    /// Begins as None, so the first load finds nothing to show and turns the loader on.
    /// </summary>
    private readonly DataSource<PlayerTournamentViewModel> _tournamentState = new(PlayerTournamentViewModel.None);
    private readonly CompositeDisposable _disposables = new();
    private readonly StartGameBehaviour _startGameBehaviour = new(AskPlayOfflineRequestCode);
    /// <summary>
    /// The dialog's answer does not name the game, so the choice is remembered here, before
    /// StartGame can lead to a question.
    /// </summary>
    private BrindleGameViewModel? _requestedBrindleGame;
    private RunningGame? _runningGame;
    private IHomeFragmentView? _view;

    public void AttachView(IHomeFragmentView view)
    {
        _view = view;
        _startGameBehaviour.AttachView(view);
        // Drops what an earlier view had subscribed, which would otherwise still receive updates.
        _disposables.Clear();
        _disposables.Add(_tournamentState.Subscribe(view.SetTurneyInfo));
        _disposables.Add(_balanceModel.OnPlayerBalanceChanged().Subscribe(ShowBalance));
        _disposables.Add(_startGameModel.OnStartGameResult().Subscribe(_startGameBehaviour.HandleStartGameResult));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _startGameModel.Dispose();
        _startGameBehaviour.DetachView();
        _view = null;
    }

    public void TrackHomeFragmentOpen() => HomeFragmentOpenHandlerFunction.Default.Execute();

    public async void LoadData()
    {
        _view?.SetBrindleGames(BrindleGameViewModelMapper.Default.Map(_brindleGamesModel.GetBrindleGames()));
        // This load and the next are not awaited, so a slow answer to one holds back neither the
        // other nor the balance.
        LoadTournament().Forget();
        LoadRunningGame().Forget();
        try
        {
            ShowBalance(await _balanceModel.GetPlayerBalance(LoadingMode.Local));
        }
        catch (Exception exception)
        {
            // Nobody can await an async void method, so an exception has to end here.
            Log.Warning(exception);
        }
    }

    public void OnBrindleGameClick(BrindleGameViewModel brindleGame)
    {
        _requestedBrindleGame = brindleGame;
        _startGameModel.StartGame(brindleGame.Id);
    }

    public void OnTournamentCardClick() => _view?.OpenTurney();

    public async void OnRunningGameClick()
    {
        await LoadRunningGame(); // it may have ended meanwhile
        // A lobby game is reopened by its room id, another one through matchmaking with
        // RunningRoomId set. If the game has ended, LoadRunningGame has hidden its card and
        // nothing opens.
        if (_runningGame is { IsLobby: true } lobby)
            _view?.OpenLobby(lobby.RoomId);
        else if (_runningGame is { } game)
            _view?.OpenGameMatchmaking(ToViewModel(game));
    }

    public void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult)
    {
        // TakeAnswer can also return null; that and false both leave the player on this page.
        if (_startGameBehaviour.TakeAnswer(dialogResult) == true)
            _view?.OpenGameMatchmaking(_requestedBrindleGame!);
    }

    private BrindleGameViewModel ToViewModel(RunningGame running) =>
        BrindleGameViewModelMapper.Default.Map(_brindleGamesModel.GetBrindleGame(running.Game)!) with { RunningRoomId = running.RoomId };

    /// <remarks>Without an answer the last one holds.</remarks>
    private async Task LoadRunningGame()
    {
        try
        {
            _runningGame = await _startGameModel.FindRunningGame();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }

        // Also reached after a failure, when _runningGame still holds the last known game and its
        // card stays.
        if (_runningGame is { } game)
            _view?.ShowRunningGame(ToViewModel(game), game.OpponentName);
        else
            _view?.HideRunningGame();
    }

    private async Task LoadTournament()
    {
        await LoadTournament(LoadingMode.Local);
        await LoadTournament(LoadingMode.Remote);
    }

    /// <remarks>A loader shows only while nothing else could, and not after the server has failed to answer.</remarks>
    private async Task LoadTournament(LoadingMode loadingMode)
    {
        // With None the loader turns on. Once the local load has brought a tournament, the remote
        // one refreshes it without a loader.
        _tournamentState.Accept(_tournamentState.GetValue() with { IsLoading = _tournamentState.GetValue().IsNone });
        try
        {
            if (await _tournamentsModel.GetPlayerTournamentInfo(loadingMode, TournamentClass.League) is { } tournament)
                _tournamentState.Accept(PlayerTournamentViewModelMapper.Default.Map(tournament));
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }

        // The remote load is the last, so a loader still on has nothing left to wait for and gives
        // way to None. After the local load it may stay.
        if (loadingMode == LoadingMode.Remote && _tournamentState.GetValue().IsLoading)
            _tournamentState.Accept(PlayerTournamentViewModel.None);
    }

    /// <summary>
    /// An empty balance, with 0 currencies, hides the prices.
    /// </summary>
    private void ShowBalance(PlayerBalance balance) => _view?.SetPricesVisible(balance.Currencies.Count > 0);
}

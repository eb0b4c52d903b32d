/*
 * Searches for an opponent, or returns to a game that is already running, and opens the table when
 * the game starts. The page calls Initialize before SearchGame, which depends on the game stored
 * there. While the room has a free seat, OnEmptyRoom lets one countdown run; when it ends with the
 * seat still free, CancelSearch asks for a bot match. A game start, a paused search, a lost server
 * and DetachView all end the countdown through StopWaiting.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Async;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IMatchmakingContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Stands between choosing a game and its table: finds an opponent, and a bot when nobody comes.</summary>
public sealed class MatchmakingPresenter(
    IGameAdvicesModel gameAdvicesModel,
    IBrindleMatchmakingModel matchmakingModel,
    IGameHandlerModel gameHandlerModel,
    IBrindleConfigModel configModel) : IMatchmakingPresenter
{
    private readonly ISearchOnlineCancelHandlerFunction _searchOnlineCancelHandlerFunction = SearchOnlineCancelHandlerFunction.Default;
    private readonly DisposableCancellationTokenSource _tokensSource = new();
    private readonly CompositeDisposable _disposables = [];
    private BrindleGameViewModel _brindleGame = BrindleGameViewModel.None;
    private IMatchmakingView? _view;
    /// <summary>
    /// Not null once a wait has begun, until StopWaiting clears it.
    /// </summary>
    private DisposableCancellationTokenSource? _activeTimerToken;
    /// <summary>
    /// Means something only while _activeTimerToken is set, as StopWaiting leaves the old id here.
    /// </summary>
    private string _awaitedRoomId = "";

    public MatchmakingPresenter() : this(new GameAdvicesModel(), new BrindleMatchmakingModel(), new GameHandlerModel(), new BrindleConfigModel())
    {
    }

    public void AttachView(IMatchmakingView view)
    {
        _view = view;
        _disposables.Clear();
        var toViewModel = BrindlePlayerViewModelMapper.Default;
        // OpponentPlayer feeds two setters: the profile skips None, while the loader is visible
        // exactly while the opponent is None. Once lets a single start through per attach, so a
        // repeated event does not open the table twice. Only reachable online rooms with a free
        // seat get to OnEmptyRoom.
        _disposables.Add(
            matchmakingModel.MainPlayer().Filter(static player => !player.IsNone).Map(toViewModel.Map).Subscribe(view.SetMainPlayerProfile),
            matchmakingModel.OpponentPlayer().Filter(static player => !player.IsNone).Map(toViewModel.Map).Subscribe(view.SetOpponentPlayerProfile),
            matchmakingModel.OpponentPlayer().Map(static player => player.IsNone).Subscribe(view.SetOpponentPlayerLoaderVisible),
            matchmakingModel.GameStartedEvent().Filter(static start => !start.IsNone).Once().Subscribe(OnGameStarted),
            gameAdvicesModel.ActiveGameAdive().Subscribe(advice => view.SetGameAdvice(advice.Title, advice.Text)),
            matchmakingModel.ActiveRoom().Filter(static room => room is { IsUnreachable: false, IsOnline: true, IsFilled: false }).Subscribe(OnEmptyRoom),
            matchmakingModel.OnSearchPaused().Subscribe(StopWaiting),
            matchmakingModel.OnServerLost().Subscribe(OnServerLost));
    }

    public void DetachView()
    {
        _view = null;
        _disposables.Clear();
        // Without this the countdown would run on and could start a bot match after the player has
        // left.
        StopWaiting();
    }

    public void Initialize(BrindleGameViewModel brindleGame)
    {
        _brindleGame = brindleGame;
        matchmakingModel.Connect();
        matchmakingModel.Login();
        gameAdvicesModel.Initialize();
        _view?.SetGameDetails(brindleGame);
    }

    public void End() => matchmakingModel.Dispose();

    public void SearchGame()
    {
        // A running game is entered by its room id; a new search needs only the kind of game.
        if (_brindleGame.IsRunning)
            matchmakingModel.ReturnToGame(_brindleGame.RunningRoomId);
        else
            matchmakingModel.FindGame(GameIdConverter.ToGameId(_brindleGame.Id));
    }

    public void CancelSearch()
    {
        // The countdown itself also comes this way once its delay is over, so releasing its token
        // no longer interrupts it.
        StopWaiting();
        matchmakingModel.StartBotMatch();
    }

    public void OnBtnHomeClick()
    {
        matchmakingModel.Disconnect();
        matchmakingModel.Dispose();
        // Without a game from Initialize there is no id to report.
        if (!_brindleGame.IsNone)
            _searchOnlineCancelHandlerFunction.Execute(_brindleGame.Id);
        _view?.GoHome();
    }

    public void OnViewFocusChanged(bool focus)
    {
        if (focus)
            matchmakingModel.ResumeGameSearch();
        else
            matchmakingModel.PauseGameSearch();
    }

    public void OnMainPlayerClick() => _view?.OpenPlayerPreviceDialog(true);

    public void OnOpponentPlayerClick() => _view?.OpenPlayerPreviceDialog(false);

    public void OnBtnNextAdviceClick() => gameAdvicesModel.NextAdvice();

    public void OnBtnPrevAdviceClick() => gameAdvicesModel.PrevAdvice();

    public void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult)
    {
        // Any answer but a positive one counts as going home, with the same disconnect and report
        // as the button. The request code is not looked at, so each answer arriving here is taken
        // as one to the lost-server dialog.
        if (dialogResult.IsPositive)
            SearchGame();
        else
            OnBtnHomeClick();
    }

    private void OnGameStarted(GameEvent start)
    {
        StopWaiting();
        // The return to a running game is not handled as a new start; only the table is opened.
        if (!_brindleGame.IsRunning)
            gameHandlerModel.HandleGameEvent(start);
        _view?.StartGame(_brindleGame);
    }

    /// <summary>A game that has ended before its player was back needs no words: home no longer offers it.</summary>
    private void OnServerLost()
    {
        StopWaiting();
        if (_brindleGame.IsRunning)
        {
            _view?.GoHome();
            return;
        }

        _view?.OpenServerLostDialog(MessageBoxDialogViewModel.CreateChoice(
            StringId.TournametNoInternetTitle.ToText(),
            StringId.MatchmakingLostText.ToText(),
            StringId.TryAgainButton.ToText(),
            StringId.MainMenuButton.ToText(),
            requestCode: 0));
    }

    /// <summary>Every change of a room tells of it again; the patience with one room is not renewed by that.</summary>
    private void OnEmptyRoom(BrindleRoom room)
    {
        // If the wait were 10 seconds, room A reported at 0 and again at 4 seconds would still
        // give up at 10. A different room B reported at 4 seconds would get its own wait, up to
        // 14.
        if (_activeTimerToken is not null && room.Id == _awaitedRoomId)
            return;

        // The old countdown has to end before its token is replaced, or it would run on with
        // nothing left to stop it.
        StopWaiting();
        _awaitedRoomId = room.Id;
        _activeTimerToken = _tokensSource.CreateLinkedTokenSource();
        WaitForOpponent(_activeTimerToken.Token).Forget();
    }

    private async Task WaitForOpponent(CancellationToken token)
    {
        try
        {
            await Clock.Delay(configModel.GetOnlineGameSearchTimer().TotalSeconds, token);
            // A filled room does not cancel the countdown, since OnEmptyRoom hears only of rooms
            // with a free seat. The seat is therefore checked again here, before a bot is called.
            if (!matchmakingModel.ActiveRoom().Get().IsFilled)
                CancelSearch();
        }
        catch (OperationCanceledException)
        {
            // Somebody came, or the player left.
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private void StopWaiting()
    {
        // May be called with no wait running. Clearing the field lets even the same room start a
        // fresh wait.
        _activeTimerToken?.Release();
        _activeTimerToken = null;
    }
}

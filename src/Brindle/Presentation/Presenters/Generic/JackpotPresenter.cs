/*
 * Runs rounds of the jackpot game against a server draw and drives the view's animations through
 * an action thread. OnViewReady loads the game, with retries, until the state is Ready; a play
 * click moves it to Playing and asks the model for a draw; the result makes it Completed, and
 * continuing makes it Ready again. A drawn prize with a matching slot lets the token fall there,
 * and OnTokenDrop then shows the prize; without a slot the result shows directly. A failed request
 * leaves the state at Playing while a dialog offers another try.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core;
using Kestrova.Core.Actions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Http;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IJackpotContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Leads through the jackpot. The server draws the prize before the token falls, so what is seen is what is paid.</summary>
public sealed class JackpotPresenter(IJackpotGameModel jackpotGameModel, IBalanceModel balanceModel, IPlayersModel playersModel) : IJackpotPresenter
{
    private const int RetryServerRequestRequestCode = 1;
    private const int NotEnough = 402;
    /// <summary>
    /// The waits between tries in Prepare double from here up to the limit below: 0.05, 0.1, 0.2,
    /// 0.4, 0.8, 1.6, 3.2, then 5 seconds each time.
    /// </summary>
    private const double FirstRetrySeconds = 0.05;
    private const double LongestRetrySeconds = 5;

    private readonly MiniGamePlayer _player = new(balanceModel, playersModel);
    private readonly IJackpotWonJackpotHandlerFunction _jackpotWonJackpotHandlerFunction = JackpotWonJackpotHandlerFunction.Default;
    private readonly IJackpotPlayHandlerFunction _jackpotPlayHandlerFunction = JackpotPlayHandlerFunction.Default;
    private readonly IJackpotOpenHandlerFunction _jackpotOpenHandlerFunction = JackpotOpenHandlerFunction.Default;
    private readonly CompositeDisposable _disposables = [];
    private readonly ActionThread _actionThread = new(KSApplication.Handler!);
    private MiniGameState _miniGameState = MiniGameState.None;
    /// <summary>
    /// True from DropToken until the first OnTokenDrop, so that one drop is settled once even if
    /// the view reports it again.
    /// </summary>
    private bool _isTokenFalling;
    private IJackpotView? _view;

    public JackpotPresenter() : this(new JackpotGameModel(), new BalanceModel(), new PlayersModel())
    {
    }

    public void AttachView(IJackpotView view)
    {
        _view = view;
        _disposables.Clear();
        _actionThread.Clear();
        _disposables.Add(
            _player.Follow(),
            _player.Owned(CurrencyId.Chips).Subscribe(view.SetChipsBalance),
            _player.Owned(CurrencyId.Tickets).Subscribe(view.SetTicketsBalance),
            _player.Avatar.Subscribe(view.SetAvatar),
            jackpotGameModel.PlayPrice().Map(static price => price.Amount).Subscribe(view.SetGamePrice));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _actionThread.Clear();
        _view = null;
    }

    public void TrackJackpotOpen() => _jackpotOpenHandlerFunction.Execute();

    public void Initialize()
    {
        // Refuses play clicks until Prepare has loaded the game.
        _miniGameState = MiniGameState.None;
        Post(static view => view.SetInitializationState());
        _player.Load();
    }

    public void OnViewReady() => Prepare().Forget();

    public void OnBtnPlayClick()
    {
        // Also refuses a second click while a round is running, which would otherwise send a
        // second play request.
        if (_miniGameState != MiniGameState.Ready)
        {
            Log.Warning("game is not ready yet!");
            return;
        }

        if (!jackpotGameModel.IsEnoughBalanceToPlay())
        {
            OpenShop(StringId.TicketsShortTitle.ToText());
            return;
        }

        _jackpotPlayHandlerFunction.Execute();
        _miniGameState = MiniGameState.Playing;
        Post(static view => view.Play());
        SendPlayRequest().Forget();
    }

    public void OnTokenDrop(int sectionIndex)
    {
        if (!_isTokenFalling)
            return;

        _isTokenFalling = false;
        var result = jackpotGameModel.PickPrize(sectionIndex);
        if (result.JackpotWinner)
            _jackpotWonJackpotHandlerFunction.Execute();
        ShowResult(new() { Index = sectionIndex, Amount = result.SelectedPrize.Amount, IsJackpot = result.JackpotWinner, IsSelected = true });
    }

    public void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult)
    {
        if (dialogResult.RequestCode != RetryServerRequestRequestCode)
            return;

        // Repeats only the request: the state is still Playing, so the play handler and the start
        // animation do not run a second time.
        if (dialogResult.IsPositive)
            SendPlayRequest().Forget();
        else
            _view?.Close();
    }

    public void OnBtnContinueClick()
    {
        if (_miniGameState != MiniGameState.Completed)
            Log.Warning("game is not completed yet!");
        SetGameReadyState();
    }

    public void OnBtnCloseClick() => _view?.Close();

    public void OnAvatarClick() => OpenShop();

    public void OnBtnBalanceClick() => OpenShop();

    private async Task Prepare()
    {
        // Remembers for whom the loop runs. Once that view is detached or replaced, the loop ends,
        // and a new view starts its own through OnViewReady.
        var view = _view;
        for (var wait = FirstRetrySeconds; view is not null && view == _view; wait = Math.Min(2 * wait, LongestRetrySeconds))
        {
            var isInitialized = await InitializeGame();
            // The view can have changed during the await, and the old one must not get a warning
            // or a ready state.
            if (view != _view)
                return;

            view.SetLostServerConnectionWarningVisible(!isInitialized);
            if (isInitialized)
            {
                SetGameReadyState();
                return;
            }

            await Clock.Delay(wait);
        }
    }

    private async Task<bool> InitializeGame()
    {
        try
        {
            // Remote is asked only when the local load returns false; an exception from the local
            // load skips it and counts as a failed try.
            return await jackpotGameModel.Initialize(LoadingMode.Local) || await jackpotGameModel.Initialize(LoadingMode.Remote);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return false;
        }
    }

    private void SetGameReadyState()
    {
        var jackpot = jackpotGameModel.JackpotPrize().Get();
        _view?.SetPrizes([.. jackpotGameModel.Prizes().Get().Select((prize, index) =>
            new JackpotPrizeViewModel { Index = index, Amount = prize.Amount, IsJackpot = prize == jackpot })]);
        _miniGameState = MiniGameState.Ready;
        Post(static view => view.SetReadyState());
    }

    /// <summary>Pays for the drop. Tried again after a lost answer it is still the same one.</summary>
    private async Task SendPlayRequest()
    {
        try
        {
            var won = await jackpotGameModel.Play();
            // Thrown into the general catch below, so a draw without success leads to the same
            // retry dialog as a lost connection.
            if (!won.IsSuccess)
                throw new InvalidDataException("The jackpot has drawn no prize.");
            DropToken(won);
        }
        catch (HttpException exception) when (exception.Code == NotEnough)
        {
            // Another device has spent them.
            balanceModel.RefreshPlayerBalance();
            // No round is pending any more; left at Playing, the state would refuse the next play
            // click.
            SetGameReadyState();
            OpenShop(StringId.TicketsShortTitle.ToText());
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            _view?.OpenMessageBox(MessageBoxDialogViewModel.CreateChoice(
                StringId.JackpotErrorTitle.ToText(),
                StringId.JackpotErrorMessage.ToText(),
                StringId.TryAgainButton.ToText(),
                StringId.CancelButton.ToText(),
                RetryServerRequestRequestCode));
        }
    }

    private void DropToken(MiniGamePlayResult won)
    {
        if (jackpotGameModel.FindSlot(won) is { } slot)
        {
            // Set before the routine is posted, since OnTokenDrop ignores a report that comes
            // while this is false.
            _isTokenFalling = true;
            Post(view => view.DropToken(slot));
        }
        else
        {
            ShowResult(new() { Index = -1, Amount = won.Amount }); // the prizes have changed since they were loaded
        }
    }

    private void ShowResult(JackpotPrizeViewModel result)
    {
        _miniGameState = MiniGameState.Completed;
        Post(view => view.SetCompletedState(result));
        Post(view => view.SetResultState(result));
    }

    private void OpenShop(string title = "") => _view?.OpenShopDialog(new() { Title = title });

    private void Post(Func<IJackpotView, IEnumerator> routine)
    {
        // The routine is called at once to get its enumerator, which is queued together with the
        // view it was made for. With no view attached, the step is dropped rather than kept for
        // later.
        if (_view is { } view)
            _actionThread.Post(IEnumeratorAction.Just(view, routine(view)));
    }
}

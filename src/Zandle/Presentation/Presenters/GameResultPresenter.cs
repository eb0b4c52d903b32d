/*
 * Fills the result screen and queues its timed steps on one ActionThread. OnCreateView sets the
 * scores and posts the board; OnViewReady then posts the confetti for a record, the reading pause
 * and, for a player without a subscription, the free hints dialog. The order of posting matters,
 * because it sets the order on the screen. DetachView drops the view and clears the queue.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core;
using Kestrova.Core.Actions;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameResultContract;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Shows how a classic game ended: first the board, then the celebration, then the offer of free hints.</summary>
public sealed class GameResultPresenter : IGameResultPresenter
{
    private const string StartGameAdPlacement = "interstitial_game_start";
    private const float FreeHintsDelay = 0.5f;

    /// <summary>The player's moment, to read the result or enjoy a record; no offer cuts it short.</summary>
    private const float ReadingTime = 4;

    private readonly IAdsModel _adsModel;
    private readonly IGetUserSubscriptionStatusFunction _getUserSubscriptionStatusFunction;
    private readonly IGameBoardNumberViewModelMapper _gameBoardNumberViewModelMapper;
    private readonly ActionThread _actionThread;

    private IGameResultView? _view;
    private GameResultViewModel? _gameResult;

    public GameResultPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _adsModel = application.GetInteractorsFactory().CreateAdsModel();
        _getUserSubscriptionStatusFunction = application.GetFunctionsFactory().CreateGetUserSubscriptionStatusFunction();
        _gameBoardNumberViewModelMapper = application.GetPresentationMappersFactory().CreateGameBoardNumberViewModelMapper();
        _actionThread = new(KSApplication.Handler!);
    }

    public void AttachView(IGameResultView view) => _view = view;

    public void DetachView()
    {
        _view = null;
        // Cleared along with the view, so that steps queued for a closed screen do not linger.
        _actionThread.Clear();
    }

    public void OnCreateView(GameResultViewModel gameResult)
    {
        _gameResult = gameResult;
        var result = gameResult.Result;
        _view?.SetFinalScore(result.FinalScore);
        _view?.SetBestScore(result.BestScore);
        _view?.SetTitle((result.IsNewBestScore ? StringId.NewBestScoreTitle : StringId.GameCompletedTitle).ToText());
        // The two score sections exclude each other: a new record replaces the comparison with the
        // best score.
        _view?.SetSectionFinalScoreVsBestScoreVisible(!result.IsNewBestScore);
        _view?.SetSectionNewBestScoreVisible(result.IsNewBestScore);
        _view?.SetBoardColumnsConut(result.GameProperties.BoardColumnsCount);
        _actionThread.Post(IEnumeratorAction.Just(this, ShowBoard(result)));
    }

    public async void OnViewReady()
    {
        if (_gameResult?.Result.IsNewBestScore == true)
            _actionThread.Post(IEnumeratorAction.DelayAction(this, 0, () => _view?.LaunchConfetti()));
        // Posted before the await, so the pause overlaps the subscription check instead of adding
        // to it. A check of 1 second leaves the offer at about 4.5 seconds; one of 6 seconds
        // brings it about half a second after the answer.
        _actionThread.Post(IEnumeratorAction.Delay(this, ReadingTime));

        try
        {
            // The view is tested after the await, because the screen may have been detached
            // meanwhile and its queue already cleared.
            if (await _getUserSubscriptionStatusFunction.Execute() || _view is null)
                return;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            // When the subscription is unknown, no offer is made. Catching here also matters
            // because the method is async void, so no caller could handle the exception.
            return;
        }

        _actionThread.Post(IEnumeratorAction.DelayAction(this, FreeHintsDelay, () => _view?.OpenFreeHintsDialog()));
    }

    public void OnBtnMainMenuClick() => _view?.OpenMainMenu(new(MainMenuPage.Home));

    public void OnBtnStartGameClick() => _view?.OpenGame(
        GameViewModel.NewGame,
        _adsModel.IsAdAvailableForUser(AdType.Interstitial, StartGameAdPlacement) ? new(StartGameAdPlacement) : InterstitialAdViewModel.None);

    /// <summary>As much of the final board as fits a square.</summary>
    private IEnumerator ShowBoard(GameResult result)
    {
        // The screen is only being created; its views live from the next frame on.
        yield return null;
        // The column count serves as the row limit, which makes the square: with 9 columns,
        // numbers whose Row is below 9 are kept. A result without a snapshot gives an empty board.
        var rows = result.GameProperties.BoardColumnsCount;
        var numbers = result.Snapshot?.BoardNumbers.FindAll(number => number.Position.Row < rows) ?? [];
        yield return _view?.SetBoardNumbers(numbers.ConvertAll(_gameBoardNumberViewModelMapper.Map));
    }
}

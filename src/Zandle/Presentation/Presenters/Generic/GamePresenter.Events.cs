/*
 * Turns the model's events into steps on the screen, one after another, while the model itself may
 * already be further on. OnGameEvent answers a few events at once and gives the rest to Play,
 * which makes a controller for the event and posts it to _gameCoordinator, followed by a step that
 * forgets the event. _unplayedEvents therefore mirrors what the queue still has to show.
 * MarkPickedNumbers and PlayTap read it to keep taps responsive, and PlayOnShownStage reads it to
 * hold back input during a stage change.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core;
using Kestrova.Core.Actions;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Controllers.Game;
using Kestrova.Zandle.Presentation.Mappers;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>The queue on which the model's events are played out.</summary>
public sealed partial class GamePresenter
{
    private const string AdBreakPlacement = "interstitial_ad_break";
    /// <summary>
    /// Seconds the notice stands before the interstitial is called for.
    /// </summary>
    private const float AdBreakNotice = 1;
    /// <summary>
    /// Seconds between that call and hiding the notice.
    /// </summary>
    private const float AdBreakEnd = 0.3f;

    private readonly ActionThread _gameCoordinator;
    private readonly GameHintAccountantViewModelMapper _gameHintAccountantViewModelMapper = new();
    private readonly IGameBoardNumberViewModelMapper _gameBoardNumberViewModelMapper;
    private readonly IJourneyGameTargetViewModelMapper _journeyGameTargetViewModelMapper;
    private readonly IGameBoardJourneyCrystalViewModelMapper _gameBoardJourneyCrystalViewModelMapper;

    /// <summary>What has happened in the game but not yet on the screen.</summary>
    private readonly List<GameEvent> _unplayedEvents = [];

    private void OnGameEvent(GameEvent gameEvent)
    {
        // Without a view the event is dropped, not kept for a later one.
        if (_view is not { } view)
            return;

        switch (gameEvent)
        {
            // Word from the background loads and a mere reminder do not wait for the animations.
            case GameBestScoreLoadedEvent loaded:
                view.SetBestScoreVisible(loaded.BestScoreWasSet, loaded.HasBestScore);
                view.SetBestScore(loaded.BestScore);
                break;
            case LightbulbHintsLoadedEvent loaded:
                view.SetLightbulbHintCount(_gameHintAccountantViewModelMapper.Map(loaded.LightbulbHintAccountant));
                break;
            case NotifyUseAddNumbersHintEvent:
                view.NotifyUseAddNumbersHint();
                break;
            default:
                Play(gameEvent, view);
                break;
        }
    }

    private void Play(GameEvent gameEvent, IGameView view)
    {
        // An event without a controller enters neither the list nor the queue, so no Forget is
        // owed for it.
        if (CreateController(gameEvent, view) is not { } controller)
            return;

        // Asked before anything is posted, since the posts below make the queue busy. On an idle
        // queue the event's own controller draws the marks soon enough.
        var mustWait = !_gameCoordinator.IsIdle;
        // Has to come before the post: PlayTap looks at the last entry of the list and must find
        // at least this tap there.
        _unplayedEvents.Add(gameEvent);
        if (mustWait)
            MarkPickedNumbers();
        // Whether a tap is still worth playing can only be told when its turn comes, so PlayTap
        // wraps its controller and decides then. As the wrapper takes the controller's place in
        // the queue, it is given the controller's Clear too.
        _gameCoordinator.Post(gameEvent is PlayerToggleNumberEvent or PlayerPickedWrongNumbersEvent
            ? IEnumeratorAction.Just(this, PlayTap(gameEvent, controller), controller.Clear)
            : controller);
        // A step of its own behind the controller, so the event counts as unplayed until its
        // animation is over.
        _gameCoordinator.Post(IEnumeratorAction.Just(this, Forget(gameEvent)));
        if (gameEvent is PlayerCompletedMoveEvent)
            _gameCoordinator.Post(IEnumeratorAction.Just(this, ShowAdBreak()));
    }

    /// <summary>
    /// The three events that OnGameEvent answers itself do not come here. Any other type needs an
    /// arm in this switch, or Play passes over it silently.
    /// </summary>
    private IAction? CreateController(GameEvent gameEvent, IGameView view)
    {
        var (numbers, hints, target, crystals) = (
            _gameBoardNumberViewModelMapper,
            _gameHintAccountantViewModelMapper,
            _journeyGameTargetViewModelMapper,
            _gameBoardJourneyCrystalViewModelMapper);
        return gameEvent switch
        {
            GameCreatedEvent created => new GameCreatedEventController(hints, target, created, _gameModel, view),
            GameStartedEvent started => new GameStartedEventController(numbers, hints, target, crystals, started, _gameModel, view),
            GameOverEvent over => new GameOverEventController(over, _gameModel, view),
            GameStageUpEvent up => new GameStageUpEventController(numbers, hints, target, crystals, up, _gameModel, _adsModel, view),
            GameReviveEvent revive => new GameReviveEventController(revive, _gameModel, view),
            GameHasNoMorePairsEvent stuck => new GameHasNoMorePairsEventController(stuck, _gameModel, view),
            PlayerToggleNumberEvent toggle => new PlayerToggleNumberEventController(numbers, toggle, _gameModel, view),
            PlayerPickedWrongNumbersEvent wrong => new PlayerPickedWrongNumbersEventController(numbers, wrong, _gameModel, view),
            PlayerCompletedMoveEvent move => new PlayerCompletedMoveEventController(numbers, hints, target, crystals, move, _gameModel, view),
            PlayerUsedAddNumbersHintEvent used => new PlayerUsedAddNumbersHintEventController(numbers, hints, crystals, used, _gameModel, view),
            PlayerUsedLightbulbHintEvent used => new PlayerUsedLightbulbHintEventController(numbers, hints, used, _gameModel, view),
            PlayerUsedUndoHintEvent used => new PlayerUsedUndoHintEventController(numbers, hints, target, crystals, used, _gameModel, view),
            GameModeChangedEvent mode => new GameModeChangedEventController(numbers, mode, _gameModel, view),
            PlayerWatchedAdEvent watched => new PlayerWatchedAdEventController(hints, watched, _gameModel, view),
            GameSwapBehaviourEvent swap => new GameSwapBehaviourEventController(numbers, swap, _gameModel, view),
            GameHasNothingToUndoEvent nothing => new GameHasNothingToUndoEventController(nothing, _gameModel, view),
            _ => null,
        };
    }

    /// <summary>
    /// A digit answers the finger while earlier moves are still being played: the pairs that wait for their turn
    /// stay marked, and with them what is picked now.
    /// </summary>
    private void MarkPickedNumbers()
    {
        // With no toggle waiting there is no newer selection to show, and the marks stay as the
        // controllers left them.
        if (_unplayedEvents.FindLast(static item => item is PlayerToggleNumberEvent) is not PlayerToggleNumberEvent latest)
            return;
        var pairs = _unplayedEvents.OfType<PlayerCompletedMoveEvent>().Select(static move => move.CombinationPair);
        // A number can be both in a waiting pair and in the latest selection, hence the filter by
        // id. If the pair 3 and 8 waits and the latest toggle had only 3 selected, the list 3, 8,
        // 3 becomes 3, 8.
        _view?.SetSelectedNumbers([.. pairs.Append(latest.SelectedNumbers)
            .SelectMany(pair => pair.ConvertAll(_gameBoardNumberViewModelMapper.Map))
            .DistinctBy(static number => number.Id)]);
    }

    /// <summary>A tap that others have followed holds nobody up: they have changed the selection since, and a shake can go on beside them.</summary>
    private IEnumerator PlayTap(GameEvent tap, IAction controller)
    {
        // The tap stays in the list until its Forget runs, so the list is not empty here, and
        // being last means nothing was queued after it. An overtaken toggle is skipped; an
        // overtaken wrong pick starts its shake without a yield, so the queue moves on at once.
        if (_unplayedEvents[^1] == tap)
            yield return controller.Execute();
        else if (tap is PlayerPickedWrongNumbersEvent wrong && _view is { } view)
            KSApplication.Handler!.StartRoutine(view.PlayNumbersObstrutionAnimation(wrong.ObstructingNumbers.ConvertAll(_gameBoardNumberViewModelMapper.Map)));
    }

    private IEnumerator Forget(GameEvent gameEvent)
    {
        _unplayedEvents.Remove(gameEvent);
        // Marks are worked out again without this event, so a pair that has been played no longer
        // counts among the waiting ones.
        MarkPickedNumbers();
        yield break;
    }

    private IEnumerator ShowAdBreak()
    {
        // Asked when the step's turn comes, after the move has been played, not when the move was
        // made. Without an ad the queue goes straight on.
        if (!_adsModel.IsAdAvailableForUser(AdType.Interstitial, AdBreakPlacement))
            yield break;

        _view?.ShowAdBreak();
        // The queue stands still for both waits, 1.3 seconds in all, and the view may be detached
        // meanwhile, so each step checks for it again.
        yield return new WaitSeconds(AdBreakNotice);
        _view?.ShowInterstitialAd(AdBreakPlacement, []);
        yield return new WaitSeconds(AdBreakEnd);
        _view?.HideAdBreak();
    }
}

/*
 * Picks one counter setter of the view by the event's hint, then calls it with the mapped
 * accountant, so a single counter changes per event.
 */
using System.Collections;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Shows the refilled counter of the hint that an ad was watched for.</summary>
public sealed class PlayerWatchedAdEventController(
    IGameHintAccountantViewModelMapper gameHintAccountantViewModelMapper,
    PlayerWatchedAdEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<PlayerWatchedAdEvent>(gameEvent, gameModel, view)
{
    public override IEnumerator Execute()
    {
        // Only selects a method and calls nothing yet: WatchAdForHint.Bomb, for example, yields
        // View.SetBombHintCount, which then receives the mapped HintAccountant. A hint without an
        // arm throws before any counter changes, and does so when the iterator is first advanced,
        // not when Execute is called.
        Action<GameHintAccountantViewModel> show = Event.Hint switch
        {
            WatchAdForHint.Lightbulb => View.SetLightbulbHintCount,
            WatchAdForHint.Bomb => View.SetBombHintCount,
            WatchAdForHint.Swap => View.SetSwapHintCount,
            WatchAdForHint.Undo => View.SetUndoHintCount,
            WatchAdForHint.Eraser => View.SetEraserHintCount,
            _ => throw new InvalidOperationException($"{Event.Hint} is not supported!"),
        };
        show(gameHintAccountantViewModelMapper.Map(Event.HintAccountant));
        yield return null;
    }
}

/*
 * Common base of the controllers that turn one game event into calls on the game view. It holds
 * the event, the model and the view, and subclasses supply Execute, whose yields decide what is
 * waited for before the next step. The protected helpers gather view updates that several
 * controllers share: lightbulb help, hint counters, journey state and the mapping of numbers.
 */
using System.Collections;
using Kestrova.Core.Actions;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Plays one event of the game model out on the game screen.</summary>
public abstract class GameEventController<T> : ActionController
    where T : GameEvent
{
    /// <summary>
    /// One exception covers all three arguments. A null prints as nothing in the message, so the
    /// gap after a name tells which one was missing.
    /// </summary>
    protected GameEventController(T gameEvent, IGameModel gameModel, IGameView view)
    {
        if (gameEvent is null || gameModel is null || view is null)
            throw new ArgumentException($"gameEvent {gameEvent}; view {view}; model {gameModel}");
        (Event, Model, View) = (gameEvent, gameModel, view);
    }

    protected T Event { get; }

    protected IGameModel Model { get; }

    protected IGameView View { get; }

    /// <summary>Takes away what pointed the player to the lightbulb: there is a pair to find.</summary>
    protected IEnumerator HideLightbulbHelp()
    {
        // As an iterator, this does nothing until the caller yields it. The pointer goes at once,
        // while hiding the tooltip is something to wait for.
        View.SetLightbulbPointerVisible(false);
        yield return View.SetLightbulbTooltipVisible(false);
    }

    protected void ShowHintCounts(GameSnapshot snapshot, IGameHintAccountantViewModelMapper mapper)
    {
        View.SetAddNumbersHintCount(mapper.Map(snapshot.AddNumbersHintAccountant));
        View.SetLightbulbHintCount(mapper.Map(snapshot.LightbulbHintAccountant));
        View.SetUndoHintCount(mapper.Map(snapshot.UndoHintAccountant));
        View.SetBombHintCount(mapper.Map(snapshot.BombHintAccountant));
        View.SetSwapHintCount(mapper.Map(snapshot.SwapHintAccountant));
        View.SetEraserHintCount(mapper.Map(snapshot.EraserHintAccountant));
    }

    /// <summary>Shows how far the journey's target is, and the crystals on the board; nothing in other games.</summary>
    protected void ShowJourney(
        GameSnapshot snapshot, IJourneyGameTargetViewModelMapper targetMapper, IGameBoardJourneyCrystalViewModelMapper crystalMapper)
    {
        if (!snapshot.IsJourneyGame)
            return;
        // The operator only silences the compiler: a journey snapshot must carry a target, for the
        // mapper is handed whatever is there.
        View.SetJourneyTarget(targetMapper.Map(snapshot.JourneyGameTarget!));
        // With null crystals the view is not called and keeps what it had; an empty list is passed
        // on.
        if (snapshot.BoardJourneyCrystals is { } crystals)
            View.SetBoardJourneyCrystals(crystals.ConvertAll(crystalMapper.Map));
    }

    protected static List<GameBoardNumberViewModel> Map(Domain.Entities.Pair<GameBoardNumber> numbers, IGameBoardNumberViewModelMapper mapper) =>
        numbers.ConvertAll(mapper.Map);
}

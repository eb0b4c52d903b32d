/*
 * Passes the notice to the view and yields once, changing neither board nor counters. As Execute
 * is an iterator, the notice appears only when the returned enumerator is advanced.
 */
using System.Collections;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Tells the player that there is no step to take back.</summary>
public sealed class GameHasNothingToUndoEventController(GameHasNothingToUndoEvent gameEvent, IGameModel gameModel, IGameView view)
    : GameEventController<GameHasNothingToUndoEvent>(gameEvent, gameModel, view)
{
    public override IEnumerator Execute()
    {
        View.NotifyNothingToUndo();
        yield return null;
    }
}

/*
 * Waits for the numbers copy animation to end, then opens the revive dialog with the timer
 * duration from the event. Execute finishes once the dialog is requested; it does not wait for the
 * player's answer.
 */
using System.Collections;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Offers to go on with a game that is lost.</summary>
public sealed class GameReviveEventController(GameReviveEvent gameEvent, IGameModel gameModel, IGameView view)
    : GameEventController<GameReviveEvent>(gameEvent, gameModel, view)
{
    public override IEnumerator Execute()
    {
        yield return View.PlayNumbersCopyAnimation();
        View.OpenReviveGameDialog(new ReviveGameDialogViewModel(Event.ReviveGameTimerDuration));
    }
}

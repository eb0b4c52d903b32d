/*
 * Plays the view's obstruction animation first and updates the selection second, with the resuming
 * of the iterator as the border between the two phases.
 */
using System.Collections;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Shakes what stands between the two picked digits, then lets go of them.</summary>
public sealed class PlayerPickedWrongNumbersEventController(
    IGameBoardNumberViewModelMapper gameBoardNumberViewModelMapper,
    PlayerPickedWrongNumbersEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<PlayerPickedWrongNumbersEvent>(gameEvent, gameModel, view)
{
    public override IEnumerator Execute()
    {
        var selected = Map(Event.SelectedNumbers, gameBoardNumberViewModelMapper);
        yield return View.PlayNumbersObstrutionAnimation(Event.ObstructingNumbers.ConvertAll(gameBoardNumberViewModelMapper.Map));
        // Runs once the caller resumes the iterator after the yielded animation; placed above that
        // yield, it would change the marked digits before the shaking starts.
        View.SetSelectedNumbers(selected);
    }
}

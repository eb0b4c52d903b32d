/*
 * Swaps the cells of the selected numbers in the view and waits for it to finish. When the event
 * reports available moves, the lightbulb help is hidden first and waited for; otherwise it stays
 * as it is.
 */
using System.Collections;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Lets two digits trade places.</summary>
public sealed class GameSwapBehaviourEventController(
    IGameBoardNumberViewModelMapper gameBoardNumberViewModelMapper,
    GameSwapBehaviourEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<GameSwapBehaviourEvent>(gameEvent, gameModel, view)
{
    public override IEnumerator Execute()
    {
        if (Event.AvailableMovesExists)
            yield return HideLightbulbHelp();
        yield return View.SwapBoardCells(Map(Event.SelectedNumbers, gameBoardNumberViewModelMapper));
    }
}

/*
 * Hands the view the selection carried by the event, mapped to view models, and then yields once.
 */
using System.Collections;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Marks the digits that the player has picked.</summary>
public sealed class PlayerToggleNumberEventController(
    IGameBoardNumberViewModelMapper gameBoardNumberViewModelMapper,
    PlayerToggleNumberEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<PlayerToggleNumberEvent>(gameEvent, gameModel, view)
{
    /// <summary>
    /// As an iterator, the body starts only when the caller first advances it, so calling Execute
    /// without stepping the result leaves the view unchanged.
    /// </summary>
    public override IEnumerator Execute()
    {
        View.SetSelectedNumbers(Map(Event.SelectedNumbers, gameBoardNumberViewModelMapper));
        yield return null;
    }
}

/*
 * Turns on the lightbulb pointer and yields once. HideLightbulbHelp in the base class takes the
 * pointer away again, when a later move or swap event reports that moves are available.
 */
using System.Collections;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Points to the lightbulb, which knows the way on.</summary>
public sealed class GameHasNoMorePairsEventController(GameHasNoMorePairsEvent gameEvent, IGameModel gameModel, IGameView view)
    : GameEventController<GameHasNoMorePairsEvent>(gameEvent, gameModel, view)
{
    public override IEnumerator Execute()
    {
        View.SetLightbulbPointerVisible(true);
        yield return null;
    }
}

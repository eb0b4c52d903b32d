/*
 * Plays the add-numbers hint as a sequence of yielded steps: help away, counters updated, copy
 * animation, short pause, then the new board and a scroll to its end.
 */
using System.Collections;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Copies the live digits to the end of the board.</summary>
public sealed class PlayerUsedAddNumbersHintEventController(
    IGameBoardNumberViewModelMapper gameBoardNumberViewModelMapper,
    IGameHintAccountantViewModelMapper gameHintAccountantViewModelMapper,
    IGameBoardJourneyCrystalViewModelMapper gameBoardJourneyCrystalViewModelMapper,
    PlayerUsedAddNumbersHintEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<PlayerUsedAddNumbersHintEvent>(gameEvent, gameModel, view)
{
    /// <summary>
    /// Given to WaitSeconds between the copy animation and the board update.
    /// </summary>
    private const float PauseAfterCopy = 0.12f;

    public override IEnumerator Execute()
    {
        yield return HideLightbulbHelp();
        // Both counters are set before the copy animation is yielded, so they don't wait for it to
        // end.
        View.SetUndoHintCount(gameHintAccountantViewModelMapper.Map(Event.UndoHintAccountant));
        View.SetAddNumbersHintCount(gameHintAccountantViewModelMapper.Map(Event.AddNumbersHintAccountant));
        yield return View.PlayNumbersCopyAnimation();
        yield return new WaitSeconds(PauseAfterCopy);

        var numbers = Event.BoardNumbers.ConvertAll(gameBoardNumberViewModelMapper.Map);
        // Null crystals skip the call, leaving the view's crystals as they are; otherwise they are
        // set before the numbers.
        if (Event.BoardJourneyCrystals is { } crystals)
            View.SetBoardJourneyCrystals(crystals.ConvertAll(gameBoardJourneyCrystalViewModelMapper.Map));
        yield return View.SetBoardNumbers(numbers, withAudio: true);
        // Needs at least one number, since indexing from the end throws on an empty list.
        View.ScrollGameBoardTo(numbers[^1]);
    }
}

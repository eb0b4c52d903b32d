/*
 * Restores the screen from the snapshot inside the event, passing its values to the view piece by
 * piece: marks, hint counters, scores, stage and journey come first, the board numbers last.
 * Whether the lightbulb help is hidden depends on the event itself, not on the snapshot. The
 * iterator yields for that help and for the board, so the scroll comes after both.
 */
using System.Collections;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Takes the screen back to where the game was before the last step.</summary>
public sealed class PlayerUsedUndoHintEventController(
    IGameBoardNumberViewModelMapper gameBoardNumberViewModelMapper,
    IGameHintAccountantViewModelMapper gameHintAccountantViewModelMapper,
    IJourneyGameTargetViewModelMapper journeyGameTargetViewModelMapper,
    IGameBoardJourneyCrystalViewModelMapper gameBoardJourneyCrystalViewModelMapper,
    PlayerUsedUndoHintEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<PlayerUsedUndoHintEvent>(gameEvent, gameModel, view)
{
    public override IEnumerator Execute()
    {
        var snapshot = Event.Snapshot;
        View.SetHintedNumbers(Map(snapshot.HintedNumbers, gameBoardNumberViewModelMapper));
        View.SetSelectedNumbers(Map(snapshot.SelectedNumbers, gameBoardNumberViewModelMapper));
        View.SetAddNumbersHintCount(gameHintAccountantViewModelMapper.Map(snapshot.AddNumbersHintAccountant));
        View.SetLightbulbHintCount(gameHintAccountantViewModelMapper.Map(snapshot.LightbulbHintAccountant));
        View.SetUndoHintCount(gameHintAccountantViewModelMapper.Map(snapshot.UndoHintAccountant));
        // Takes two separate flags from the snapshot, and the score value follows in its own call.
        View.SetBestScoreVisible(snapshot.BestScoreWasSet, snapshot.HasBestScore);
        View.SetBestScore(snapshot.BestScore);
        View.SetGameScore(snapshot.Score);
        View.SetGameStage(snapshot.Stage);
        ShowJourney(snapshot, journeyGameTargetViewModelMapper, gameBoardJourneyCrystalViewModelMapper);
        // When no moves are available the help is left as it is and the board update follows
        // without this extra yield.
        if (Event.AvailableMovesExists)
            yield return HideLightbulbHelp();

        var numbers = snapshot.BoardNumbers.ConvertAll(gameBoardNumberViewModelMapper.Map);
        yield return View.SetBoardNumbers(numbers, withAudio: false);
        // Comes after the yielded board update, so the target is among the numbers just handed
        // over; an empty snapshot board would throw here.
        View.ScrollGameBoardTo(numbers[^1]);
    }
}

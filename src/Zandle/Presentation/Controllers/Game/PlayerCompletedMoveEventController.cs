/*
 * Plays out a completed move in a fixed order: hint counters, flying points and crystals, new
 * scores, the refilled board, and last the highlights. Everything comes from the event and its
 * snapshot, which already describes the state after the move. Animations started with
 * StartCoroutine run side by side, and yielding their routines later makes Execute wait for them.
 * The score celebration overlaps the board update this way, and the event ends only when both are
 * done.
 */
using System.Collections;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Plays a move: its points and crystals fly off, the board follows, and a record is celebrated.</summary>
public sealed class PlayerCompletedMoveEventController(
    IGameBoardNumberViewModelMapper gameBoardNumberViewModelMapper,
    IGameHintAccountantViewModelMapper gameHintAccountantViewModelMapper,
    IJourneyGameTargetViewModelMapper journeyGameTargetViewModelMapper,
    IGameBoardJourneyCrystalViewModelMapper gameBoardJourneyCrystalViewModelMapper,
    PlayerCompletedMoveEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<PlayerCompletedMoveEvent>(gameEvent, gameModel, view)
{
    public override IEnumerator Execute()
    {
        var snapshot = Event.Snapshot;
        var selected = Map(snapshot.SelectedNumbers, gameBoardNumberViewModelMapper);
        var hinted = Map(snapshot.HintedNumbers, gameBoardNumberViewModelMapper);
        View.SetBombHintCount(gameHintAccountantViewModelMapper.Map(snapshot.BombHintAccountant));
        View.SetSwapHintCount(gameHintAccountantViewModelMapper.Map(snapshot.SwapHintAccountant));
        View.SetEraserHintCount(gameHintAccountantViewModelMapper.Map(snapshot.EraserHintAccountant));
        if (Event.AvailableMovesExists)
            yield return HideLightbulbHelp();

        // The list is complete before the first wait, so the animations are already running
        // together. Waiting for them in turn takes as long as the longest: 1 and 2 seconds end
        // after 2, not 3. Turning StartMoveAnimations into an iterator would play them one after
        // the other.
        foreach (var animation in StartMoveAnimations(snapshot))
            yield return animation;

        View.SetUndoHintCount(gameHintAccountantViewModelMapper.Map(snapshot.UndoHintAccountant));
        View.SetBestScoreVisible(snapshot.BestScoreWasSet, snapshot.HasBestScore);
        View.SetBestScore(snapshot.BestScore);
        View.SetGameScore(snapshot.Score);

        // Started here but waited for at the end, so the board refills during the celebration.
        // Null means there is nothing to celebrate.
        var celebration = HasBigScore(snapshot) ? StartCoroutine(PlayBigScoreAnimations(snapshot)) : null;
        ShowJourney(snapshot, journeyGameTargetViewModelMapper, gameBoardJourneyCrystalViewModelMapper);
        yield return View.SetBoardNumbers(snapshot.BoardNumbers.ConvertAll(gameBoardNumberViewModelMapper.Map), withAudio: true);
        // Set after the board numbers, so the highlights apply to the new layout.
        View.SetSelectedNumbers(selected);
        View.SetHintedNumbers(hinted);
        if (celebration is not null)
            yield return celebration;
    }

    private List<Routine> StartMoveAnimations(GameSnapshot snapshot)
    {
        List<Routine> animations = [];
        // A move that earns nothing flies no points. The last argument tells the view whether the
        // move also removed rows.
        if (Event.PointsEarned > 0)
        {
            animations.Add(StartCoroutine(View.PlayEarnedScoreAnimation(new(
                MapOrNone(Event.CombinationPair.First),
                MapOrNone(Event.CombinationPair.Second),
                Event.PointsEarned,
                Event.SuccessfulPairsSequenceLength,
                Event.RowsRemoved > 0))));
        }

        // A journey without crystals on its board has null here and skips this animation.
        if (snapshot is { IsJourneyGame: true, BoardJourneyCrystals: not null })
        {
            var collected = Event.CollectedJourneyCrystals.ConvertAll(gameBoardJourneyCrystalViewModelMapper.Map);
            animations.Add(StartCoroutine(View.PlayCollectJourneyCrystalAnimation(collected)));
        }

        return animations;
    }

    private GameBoardNumberViewModel? MapOrNone(GameBoardNumber? number) =>
        number is null ? null : gameBoardNumberViewModelMapper.Map(number);

    /// <summary>
    /// A record or a finished stage counts, except in a journey level about crystals, where
    /// GameCreatedEventController hides the score as well.
    /// </summary>
    private bool HasBigScore(GameSnapshot snapshot) =>
        (Event.BeatBestScore || Event.StageCompleted)
        && snapshot is not { IsJourneyGame: true, JourneyGameTarget.IsCrystalsGame: true };

    private IEnumerator PlayBigScoreAnimations(GameSnapshot snapshot)
    {
        var hintsLeft = snapshot.AddNumbersHintAccountant.Balance;
        if (Event.StageCompleted && hintsLeft > 0)
        {
            var scoreOfEach = Event.ScoreForRemainingAddNumbersHint;
            // The last value is the score without the bonus, worked out backwards because the
            // snapshot's score is taken to include it. With a score of 500 and 3 hints left at 50
            // each, the view gets 3, 50 and 350.
            yield return StartCoroutine(View.PlayAddNumbersBonusScoreAnimation(
                new(hintsLeft, scoreOfEach, snapshot.Score - hintsLeft * scoreOfEach)));
        }

        // Comes after the bonus has finished, so a move that both completes the stage and beats
        // the record plays the two in turn.
        if (Event.BeatBestScore)
            yield return StartCoroutine(View.PlayBestScoreAnimation());
    }
}

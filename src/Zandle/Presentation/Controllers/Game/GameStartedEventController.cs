/*
 * Fills the screen from the snapshot at the start of a game, and again for each new stage through
 * GameStageUpEventController. Execute sets scores, counters and journey state first, waits for the
 * board, then starts the two tutorial checks and requests the banner. Each check runs as its own
 * coroutine and relies on a stored counter and a completed flag to introduce its hint only once.
 */
using System.Collections;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Fills the board and the scores, then introduces the hints that have just become available.</summary>
public class GameStartedEventController(
    IGameBoardNumberViewModelMapper gameBoardNumberViewModelMapper,
    IGameHintAccountantViewModelMapper gameHintAccountantViewModelMapper,
    IJourneyGameTargetViewModelMapper journeyGameTargetViewModelMapper,
    IGameBoardJourneyCrystalViewModelMapper gameBoardJourneyCrystalViewModelMapper,
    GameStartedEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<GameStartedEvent>(gameEvent, gameModel, view)
{
    private const float HintUnlockedDelay = 0.38f;

    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository =
        IZandleApplication.Impl.Instance!.GetRepositoriesFactory().CreatePlayerPrefsRepository();

    public override IEnumerator Execute()
    {
        var snapshot = Event.Snapshot;
        View.SetBestScoreVisible(snapshot.BestScoreWasSet, snapshot.HasBestScore);
        View.SetBestScore(snapshot.BestScore);
        ShowHintCounts(snapshot, gameHintAccountantViewModelMapper);
        View.SetGameStage(snapshot.Stage);
        View.SetGameScore(snapshot.Score);
        ShowJourney(snapshot, journeyGameTargetViewModelMapper, gameBoardJourneyCrystalViewModelMapper);
        // Waited for, so that no tutorial starts before the numbers are in place.
        yield return View.SetBoardNumbers(snapshot.BoardNumbers.ConvertAll(gameBoardNumberViewModelMapper.Map), withAudio: false);
        // Neither tutorial is waited for: the banner is requested and Execute ends while their
        // delays are still running.
        StartCoroutine(ShowUndoHintTutorialIfNeeded());
        StartCoroutine(ShowSwapHintTutorialIfNeeded());
        Model.SetBannerRequired(true);
    }

    private IEnumerator ShowUndoHintTutorialIfNeeded()
    {
        // The hint must be unlocked, with its counter below 1, and not yet introduced. A counter
        // of 1 ends the coroutine here, before any delay.
        if (_playerPrefsRepository.GamesUntilUndoHintAvailable >= 1 || _playerPrefsRepository.UndoHintTutorialCompleted)
            yield break;

        yield return new WaitSeconds(HintUnlockedDelay);
        View.ShowHintUnlockedDialog(new(
            new(StringId.HintUnlockedTitle.ToText(), "Hints/icon_hint_undo", StringId.HintUnlockedUndoMessage.ToText()),
            tutorialPageViewModel: null));
        // GameCreatedEventController may have left this button hidden, so it is switched on along
        // with the dialog.
        View.SetUndoHintActive(true);
        // Stored only after the dialog was requested, so a coroutine stopped during the delay
        // leaves the tutorial due for the next start.
        _playerPrefsRepository.UndoHintTutorialCompleted = true;
    }

    private IEnumerator ShowSwapHintTutorialIfNeeded()
    {
        // Same gate as for undo, but with the swap hint's own counter and flag, so either hint can
        // be introduced without the other.
        if (_playerPrefsRepository.GamesUntilSwapHintAvailable >= 1 || _playerPrefsRepository.SwapHintTutorialCompleted)
            yield break;

        yield return new WaitSeconds(HintUnlockedDelay);
        // Unlike the undo dialog, which passes null, this one carries a tutorial page.
        View.ShowHintUnlockedDialog(new(
            new(StringId.HintUnlockedTitle.ToText(), "Hints/icon_hint_swap", StringId.HintUnlockedSwapMessage.ToText()),
            new HintTutorialPageViewModel(
                StringId.HintTutorialTitle.ToText(), "Hints/icon_hint_swap_tutorial", StringId.HintUnlockedSwapTutorialMessage.ToText())));
        View.SetSwapHintActive(true);
        _playerPrefsRepository.SwapHintTutorialCompleted = true;
    }
}

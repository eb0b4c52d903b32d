/*
 * Sets up the game screen for a newly created or restored game, leaving the board numbers to
 * GameStartedEventController. Execute pushes values from the event and its snapshot into the view
 * in one go and yields once at the end. Score fields, hint buttons and titles each depend on the
 * kind of game. The journey target is shown after the score fields because it may overwrite the
 * target score written there.
 */
using System.Collections;
using Kestrova.Core.Extentions;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Prepares the screen for the kind of game: classic, daily challenge or journey.</summary>
public sealed class GameCreatedEventController(
    IGameHintAccountantViewModelMapper gameHintAccountantViewModelMapper,
    IJourneyGameTargetViewModelMapper journeyGameTargetViewModelMapper,
    GameCreatedEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<GameCreatedEvent>(gameEvent, gameModel, view)
{
    /// <summary>
    /// Read while the controller is constructed, so the application instance has to exist by then.
    /// </summary>
    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository =
        IZandleApplication.Impl.Instance!.GetRepositoriesFactory().CreatePlayerPrefsRepository();

    public override IEnumerator Execute()
    {
        var snapshot = Event.Snapshot;
        ShowScoreFields(snapshot);
        View.SetBoardColumnsCount(Event.GameProperties.BoardColumnsCount);
        ShowHintCounts(snapshot, gameHintAccountantViewModelMapper);
        View.SetGameScore(snapshot.Score);
        View.SetGameStage(snapshot.Stage);
        ShowHintButtons();
        if (Event.IsJourneyGame)
            ShowJourneyTarget(snapshot);
        SetGameInfo();
        yield return null;
    }

    private void ShowScoreFields(GameSnapshot snapshot)
    {
        // Null outside journey games, which settles both patterns below: a null target is not a
        // crystals game, so the score shows, and it is not a score game, so only a daily challenge
        // shows a target score.
        var target = Event.IsJourneyGame ? snapshot.JourneyGameTarget : null;
        View.SetDailyChallengeHeaderVisible(Event.IsDailyChallengeGame);
        View.SetScoreVisible(target is not { IsCrystalsGame: true });
        View.SetTargetScoreVisible(Event.IsDailyChallengeGame || target is { IsScoreGame: true });
        View.SetBestScoreVisible(Event is { IsDailyChallengeGame: false, IsJourneyGame: false });
        // Written for every kind of game; a journey level with a score target replaces it in
        // ShowJourneyTarget.
        View.SetTargetScore(Event.DailyChallengeGameProperties.TargetScore);
    }

    private void ShowHintButtons()
    {
        View.SetBombHintActive(IsEnabled(GameHintId.Bomb));
        View.SetEraserHintActive(IsEnabled(GameHintId.Eraser));
        // A counter of 1 still hides the button and 0 shows it, provided the hint is enabled. Swap
        // follows the same rule with its own counter.
        View.SetUndoHintActive(IsEnabled(GameHintId.Undo) && _playerPrefsRepository.GamesUntilUndoHintAvailable < 1);
        View.SetSwapHintActive(IsEnabled(GameHintId.Swap) && _playerPrefsRepository.GamesUntilSwapHintAvailable < 1);
    }

    /// <summary>
    /// A journey game gets none of these four buttons, whatever EnabledHints contains.
    /// </summary>
    private bool IsEnabled(GameHintId hint) => !Event.IsJourneyGame && Event.EnabledHints.Contains(hint);

    private void ShowJourneyTarget(GameSnapshot snapshot)
    {
        var target = journeyGameTargetViewModelMapper.Map(snapshot.JourneyGameTarget!);
        View.SetJourneyTarget(target);
        if (target.IsScoreGame)
            View.SetTargetScore(target.TargetScore);
        // Not waited for, so the titles are set while the preview plays. A restored game skips the
        // preview.
        if (!Event.IsRestoredGame)
            StartCoroutine(View.PlayJourneyTargetPreviewAnimation(target));
    }

    private void SetGameInfo()
    {
        // The arms are tried from the top, so the daily challenge wins over the journey, and a
        // game that is neither gets the plain title with an empty subtitle.
        var (title, subtitle) = Event switch
        {
            { IsDailyChallengeGame: true } => (StringId.GameDailyChallengeTitle, Event.DailyChallengeGameProperties.Day.ToStringDayWithMonth()),
            { IsJourneyGame: true } => (StringId.JourneyTitle, $"{StringId.JourneyLevelTitle.ToText()} {Event.JourneyLevelNumber}"),
            _ => (StringId.GameTitle, string.Empty),
        };
        View.SetTitle(title.ToText());
        View.SetSubtitle(subtitle);
    }
}

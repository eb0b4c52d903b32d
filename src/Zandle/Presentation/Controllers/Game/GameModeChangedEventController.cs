/*
 * Brings the number highlights and the hint tooltip in line with a new game mode. Selected and
 * hinted numbers are replaced in every mode and the old tooltip is hidden; only a mode other than
 * Default then gets a tooltip of its own.
 */
using System.Collections;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Explains the hint that the next tap will use, or takes the explanation away.</summary>
public sealed class GameModeChangedEventController(
    IGameBoardNumberViewModelMapper gameBoardNumberViewModelMapper,
    GameModeChangedEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<GameModeChangedEvent>(gameEvent, gameModel, view)
{
    public override IEnumerator Execute()
    {
        View.SetSelectedNumbers(Map(Event.SelectedNumbers, gameBoardNumberViewModelMapper));
        View.SetHintedNumbers(Map(Event.HintedNumbers, gameBoardNumberViewModelMapper));
        // Waited for before the data changes, so the old tooltip is not refilled while still on
        // screen. Going from Bomb to Swap therefore hides, refills and shows again.
        yield return View.SetActiveHintTooltipVisible(false);
        if (Event.GameMode == GameMode.Default)
            yield break;

        View.SetActiveHintTooltipData(new HintTooltipViewModel(GetGameHintId(Event.GameMode), Event.Description));
        yield return View.SetActiveHintTooltipVisible(true);
    }

    /// <summary>
    /// Default does not get here because Execute leaves first. A new mode needs an arm here, or the
    /// event throws after the old tooltip has gone.
    /// </summary>
    private static GameHintIdViewModel GetGameHintId(GameMode gameMode) => gameMode switch
    {
        GameMode.Bomb => GameHintIdViewModel.Bomb,
        GameMode.Swap => GameHintIdViewModel.Swap,
        GameMode.Eraser => GameHintIdViewModel.Eraser,
        _ => throw new ArgumentOutOfRangeException(
            nameof(gameMode), $"GameModeChangedEventController.GetGameHintId: game mode '{gameMode}' is not supported!"),
    };
}

/*
 * Updates the counter and the marks first, then scrolls to a hinted digit if there is one, and
 * last lets the event's result decide whether the player is pointed to the add-numbers hint.
 */
using System.Collections;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using static Kestrova.Zandle.Presentation.Presenters.IGameContract;

namespace Kestrova.Zandle.Presentation.Controllers.Game;

/// <summary>Shows a pair, or the way on when there is none.</summary>
public sealed class PlayerUsedLightbulbHintEventController(
    IGameBoardNumberViewModelMapper gameBoardNumberViewModelMapper,
    IGameHintAccountantViewModelMapper gameHintAccountantViewModelMapper,
    PlayerUsedLightbulbHintEvent gameEvent,
    IGameModel gameModel,
    IGameView view) : GameEventController<PlayerUsedLightbulbHintEvent>(gameEvent, gameModel, view)
{
    public override IEnumerator Execute()
    {
        var hinted = Map(Event.HintedNumbers, gameBoardNumberViewModelMapper);
        View.SetLightbulbHintCount(gameHintAccountantViewModelMapper.Map(Event.LightbulbHintAccountant));
        View.SetLightbulbPointerVisible(false);
        View.SetHintedNumbers(hinted);
        View.SetSelectedNumbers(Map(Event.SelectedNumbers, gameBoardNumberViewModelMapper));
        // With no hinted digits the empty list still goes to the view above, but there is no first
        // item to scroll to.
        if (hinted.Count > 0)
            View.ScrollGameBoardTo(hinted[0]);

        if (Event.Result == UseLightbulbHintResult.ShowHowToUseAddNumbersHint)
            yield return View.SetLightbulbTooltipVisible(true);
        // ShowHowToUseAddNumbersHint passes both checks, so it shows the tooltip and then
        // notifies; NotifyUseAddNumbersHint passes only this one; other results pass neither.
        if (Event.Result is UseLightbulbHintResult.ShowHowToUseAddNumbersHint or UseLightbulbHintResult.NotifyUseAddNumbersHint)
            View.NotifyUseAddNumbersHint();
        yield return null;
    }
}

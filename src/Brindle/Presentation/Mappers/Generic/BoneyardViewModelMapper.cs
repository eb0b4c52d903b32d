/*
 * Describes the boneyard for display, with each dice at its place counted from 0, all locked
 * together while the boneyard is unavailable.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class BoneyardViewModelMapper : IBoneyardViewModelMapper
{
    public static IBoneyardViewModelMapper Default { get; } = new BoneyardViewModelMapper();

    public BoneyardViewModel Map(ILocalGameModel gameModel) => new(
        gameModel.IsBoneyardAvailable,
        [.. gameModel.BoneyardDices.Select((dice, place) => new BoneyardDiceViewModel(place, dice)
        {
            IsLocked = !gameModel.IsBoneyardAvailable,
            SelectionState = GetSelectionState(dice, gameModel),
        })]);

    private static DiceSelectionState GetSelectionState(Dice dice, ILocalGameModel gameModel)
    {
        // The test for None comes first, because an empty place would otherwise equal an active
        // dice that is None too, and would be shown as selected.
        if (dice.IsNone || !dice.Equals(gameModel.PlayerActiveBoneyardDice))
            return DiceSelectionState.None;
        return gameModel.IsPlayerBoneyardConfirmed ? DiceSelectionState.Confirmed : DiceSelectionState.Selected;
    }
}

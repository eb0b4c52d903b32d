/*
 * Builds the view of one player's hand, either during play or as the open result of a round. In
 * play, each tile's flags follow from whose hand it is, whether it fits, and what the player has
 * picked.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models.Game;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class PlayerHandViewModelMapper : IPlayerHandViewModelMapper
{
    public static IPlayerHandViewModelMapper Default { get; } = new PlayerHandViewModelMapper();

    public PlayerHandViewModel Map(ILocalGameModel playerHandModel, string playerId, bool resultHand)
    {
        var hands = resultHand ? playerHandModel.PlayersResultHand : playerHandModel.PlayersHand;
        // A missing or null hand becomes PlayerHand.None, so the owner id then comes from there,
        // not from playerId.
        var hand = hands.GetValueOrDefault(playerId) ?? PlayerHand.None;
        return new(hand.OwnerId, hand.Dices.ConvertAll(dice => resultHand ? MapOpen(dice) : Map(dice, hand, playerHandModel)));
    }

    /// <summary>
    /// Result tiles are shown face up whoever owns them, with the remaining flags at their
    /// defaults.
    /// </summary>
    private static PlayerDiceViewModel MapOpen(PlayerDice dice) => new(dice) { CanBePlacedOnBoard = true, IsVisible = true };

    private static PlayerDiceViewModel Map(PlayerDice dice, PlayerHand hand, ILocalGameModel model)
    {
        // Only the main player's tiles are visible, interactable or locked. Outside their turn the
        // hand is inactive, so all of them are locked.
        var isMine = hand.OwnerId == model.MainPlayerId;
        var isPlayable = IsPlayable(dice, hand, model);
        return new(dice)
        {
            IsInteractable = isPlayable && isMine,
            IsLocked = isMine && !isPlayable,
            IsVisible = isMine,
            CanBePlacedOnBoard = dice.CanBePlaced,
            SelectionState = GetSelectionState(dice, model),
        };
    }

    /// <summary>Who does not want to be shown what fits may try any tile, but not open the game with a wrong one.</summary>
    private static bool IsPlayable(PlayerDice dice, PlayerHand hand, ILocalGameModel model) =>
        hand.IsActiveHand && (dice.CanBePlaced || (!model.IsShowingMatchingTiles && !hand.IsFirstMove));

    private static DiceSelectionState GetSelectionState(PlayerDice dice, ILocalGameModel model)
    {
        // A tile that does not fit is not marked as selected, even if it is the active one.
        if (!dice.CanBePlaced || !dice.Equals(model.PlayerActiveHandDice))
            return DiceSelectionState.None;
        return model.IsPlayerActiveDiceConfirmed ? DiceSelectionState.Confirmed : DiceSelectionState.Selected;
    }
}

/*
 * Carries a board tile with the marks drawn on it, and compares in two ways: Equals asks whether
 * it is the same tile, IsViewStateEquals whether it looks the same. The same tile with Score 5 and
 * then 10 is equal by the first and different by the second.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;

namespace Kestrova.Common.Presentation.Models.Game;

/// <summary>A tile on the board as it is drawn. Two are equal when they are the same tile.</summary>
public sealed class BoardDiceViewModel(BoardDice dice) : IViewState<BoardDiceViewModel>
{
    public BoardDice Dice { get; } = dice;

    public bool IsScoringHintVisible { get; init; }

    public bool IsPinVisible { get; init; }

    public bool IsSpinnerVisible { get; init; }

    public bool HasEmptySlot { get; init; }

    /// <summary>What the picked up tile would score here.</summary>
    public int Score { get; init; }

    public bool IsConnectable { get; init; }

    public bool PlayerHasConfirmedDice { get; init; }

    public BoardDiceSelectionState SelectionState { get; init; }

    /// <summary>
    /// Leaves out Dice, so it tells nothing about identity. A new drawn property belongs in both
    /// tuples, or its change goes unnoticed.
    /// </summary>
    public bool IsViewStateEquals(BoardDiceViewModel other) =>
        (IsScoringHintVisible, PlayerHasConfirmedDice, Score, SelectionState, IsConnectable, HasEmptySlot, IsSpinnerVisible, IsPinVisible) ==
        (other.IsScoringHintVisible, other.PlayerHasConfirmedDice, other.Score, other.SelectionState, other.IsConnectable, other.HasEmptySlot,
            other.IsSpinnerVisible, other.IsPinVisible);

    public override bool Equals(object? obj) => obj is BoardDiceViewModel other && Dice.Equals(other.Dice);

    /// <summary>
    /// Rests on Dice alone, as Equals does, so equal tiles share a hash; unchecked lets the
    /// subtraction wrap.
    /// </summary>
    public override int GetHashCode() => unchecked(Dice.GetHashCode() - 718856090);
}

using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;

namespace Kestrova.Common.Presentation.Models.Game;

/// <summary>A tile in a hand as it is drawn. Two are equal when they are the same tile.</summary>
public sealed class PlayerDiceViewModel(PlayerDice dice) : IViewState<PlayerDiceViewModel>
{
    /// <summary>It fits an open end.</summary>
    public bool CanBePlacedOnBoard { get; init; }

    /// <summary>It lies face up.</summary>
    public bool IsVisible { get; init; }

    /// <summary>It looks as if it can't be played.</summary>
    public bool IsLocked { get; init; }

    /// <summary>It can be touched and dragged.</summary>
    public bool IsInteractable { get; init; }

    public PlayerDice Dice { get; } = dice;

    public DiceSelectionState SelectionState { get; init; }

    public bool IsViewStateEquals(PlayerDiceViewModel other) =>
        (CanBePlacedOnBoard, IsInteractable, IsVisible, IsLocked, SelectionState) ==
        (other.CanBePlacedOnBoard, other.IsInteractable, other.IsVisible, other.IsLocked, other.SelectionState);

    public override bool Equals(object? obj) => obj is PlayerDiceViewModel other && Dice.Equals(other.Dice);

    public override int GetHashCode() => unchecked(Dice.GetHashCode() - 718856090);
}

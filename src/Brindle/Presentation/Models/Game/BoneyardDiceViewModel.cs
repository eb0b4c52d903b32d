using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;

namespace Kestrova.Common.Presentation.Models.Game;

/// <summary>A place in the boneyard as it is drawn. Two are equal when they are the same place.</summary>
public sealed class BoneyardDiceViewModel(int id, Dice dice) : IViewState<BoneyardDiceViewModel>
{
    /// <summary>The place's number.</summary>
    public int Id { get; } = id;

    public Dice Dice { get; } = dice;

    public DiceSelectionState SelectionState { get; init; }

    /// <summary>Nothing can be drawn now.</summary>
    public bool IsLocked { get; init; }

    public bool IsEmpty => Dice.IsNone;

    public bool IsViewStateEquals(BoneyardDiceViewModel other) =>
        ReferenceEquals(Dice, other.Dice) && IsLocked == other.IsLocked && SelectionState == other.SelectionState;

    public override bool Equals(object? obj) => obj is BoneyardDiceViewModel other && Id == other.Id;

    public override int GetHashCode() => unchecked(Id.GetHashCode() + 2108858624);
}

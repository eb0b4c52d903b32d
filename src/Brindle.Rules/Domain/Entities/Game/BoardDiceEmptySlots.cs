namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>A tile on the board with an open end, and the numbers it shows there.</summary>
public sealed class BoardDiceEmptySlots(Dice target)
{
    public Dice Target { get; } = target;

    public HashSet<int> EmptySlots { get; } = [];
}

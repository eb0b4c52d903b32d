using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Service;

/// <summary>What the open ends of the board add up to. A double at an end counts with both halves.</summary>
internal static class OpenEnds
{
    public static int Sum(IEnumerable<BoardDice> board) => board.Where(static dice => dice.HasEmptySlot).Sum(static dice =>
        dice.IsDouble ? DoubleAtEnd(dice) : dice.EmptySlots.Sum());

    /// <summary>The sum once the tile has joined the target.</summary>
    public static int SumAfter(int current, Dice dice, BoardDice target)
    {
        var added = dice.IsDouble ? dice.SideSum : dice.GetOppositeSide(target);
        return current + added - Covered(dice, target);
    }

    // Beside the first tile, a double keeps its place at the end, as its other side stays open.
    private static int Covered(Dice dice, BoardDice target) => target switch
    {
        { IsSingle: true, IsDouble: true } => 0,
        { IsDouble: true } => DoubleAtEnd(target),
        _ => dice.GetCommonSide(target),
    };

    private static int DoubleAtEnd(BoardDice dice) => dice.ConnectionsCount < 2 ? dice.SideSum : 0;
}

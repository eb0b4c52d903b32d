using System.Numerics;

namespace Kestrova.Common.Presentation.UI.Views.Jackpot;

/// <summary>Where the pegs, posts and slots of the jackpot stand, seen from the middle of its cloth, upwards.</summary>
/// <remarks>Every gap is wider than the token, or it would jam there.</remarks>
public static class JackpotBoard
{
    public const float Width = 992;
    public const float Height = 1264;
    public const float TokenRadius = 38;
    public const float PegRadius = 13;
    public const float PostRadius = 7;

    /// <summary>Where the posts between the slots end.</summary>
    public const float PostTop = Floor + 210;

    public const float Floor = -Height / 2;
    public const int SlotsCount = 7;

    private const int RowsCount = 8;
    private const int PegsInRow = 7;
    private const float PegStep = 130;
    private const float RowStep = 100;
    private const float TopRow = Height / 2 - 236;
    private const float JackpotWidth = 112;
    private const float SlotWidth = (Width - JackpotWidth) / (SlotsCount - 1);

    /// <summary>Where the token waits.</summary>
    public static Vector2 Start { get; } = new(0, Height / 2 - 112);

    public static IReadOnlyList<Vector2> Pegs { get; } = [.. Enumerable.Range(0, RowsCount).SelectMany(Row)];

    /// <summary>The middles of the posts, from the left.</summary>
    public static IReadOnlyList<float> Posts { get; } = [.. Enumerable.Range(1, SlotsCount - 1).Select(LeftOf)];

    /// <summary>The slot's left end and its width.</summary>
    public static (float Left, float Width) Slot(int index) => (LeftOf(index), index == SlotsCount / 2 ? JackpotWidth : SlotWidth);

    public static int SlotAt(float x) => Posts.Count(post => post < x);

    private static float LeftOf(int slot) => -Width / 2 + slot * SlotWidth + (slot > SlotsCount / 2 ? JackpotWidth - SlotWidth : 0);

    private static IEnumerable<Vector2> Row(int row)
    {
        var count = PegsInRow - row % 2;
        return Enumerable.Range(0, count).Select(peg => new Vector2((peg - (count - 1) / 2f) * PegStep, TopRow - row * RowStep));
    }
}

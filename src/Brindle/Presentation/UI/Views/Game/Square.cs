namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>A rectangle of whole cells, with y growing upward.</summary>
public readonly record struct Square(int Left, int Bottom, int Right, int Top)
{
    public static Square Around(int x, int y, int width, int height) =>
        new(x - width / 2, y - height / 2, x + width / 2, y + height / 2);

    public Square Expand(int cells) => new(Left - cells, Bottom - cells, Right + cells, Top + cells);

    /// <summary>Whether they have more in common than an edge.</summary>
    public bool HasOverlap(in Square other) =>
        Left < other.Right && other.Left < Right && Bottom < other.Top && other.Bottom < Top;
}

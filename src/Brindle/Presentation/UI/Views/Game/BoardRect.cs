using System.Numerics;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The room that all tiles of a board take, with the first tile's middle as origin.</summary>
public readonly record struct BoardRect(Vector2 LeftBottom, Vector2 RightTop)
{
    public static BoardRect Empty => default;

    public Vector2 Size => RightTop - LeftBottom;

    public Vector2 Center => (LeftBottom + RightTop) / 2;

    public bool IsEmpty => Size == Vector2.Zero;
}

/*
 * Lays a gradient shade over the top and bottom of the viewport and fades each with the length of
 * board hidden beyond it. Both start transparent and are recomputed on every update from the
 * scroll offset.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

/// <summary>A soft shade along the edges behind which the board goes on.</summary>
public sealed partial class GameBoardManager
{
    private const float ShadeHeight = 34;
    private const float ShadeStrength = 0.16f;

    private CanvasGroup _topShade = null!;
    private CanvasGroup _bottomShade = null!;

    private static CanvasGroup BuildShade(SceneObject viewport, bool isTop)
    {
        var shade = new SceneObject(isTop ? "TopShade" : "BottomShade", viewport);
        if (isTop)
            shade.Transform.Top(ShadeHeight);
        else
            shade.Transform.Bottom(ShadeHeight);
        // The darker colour belongs at the outer edge, so the bottom shade takes the two in
        // reverse.
        var (edge, inside) = (Palette.Shadow.WithAlpha(ShadeStrength), Palette.Shadow.WithAlpha(0));
        shade.Add<Panel>(panel => (panel.Gradient, panel.CatchesPointer) = (isTop ? new(edge, inside) : new(inside, edge), false));
        return shade.Add<CanvasGroup>(static group => (group.Alpha, group.CatchesPointer) = (0, false));
    }

    /// <summary>The empty row below the last one is nothing to scroll to.</summary>
    private void InvalidateEdges()
    {
        var above = Content.AnchoredPosition.Y;
        // With 12 rows of 100, a viewport of 900 and an offset of 100, 200 is hidden below.
        var below = RowsCount * CellSize - ViewportRect.Height - above;
        _topShade.Alpha = Strength(above);
        _bottomShade.Alpha = Strength(below);
    }

    /// <summary>
    /// Full strength is reached at half a cell: with cells of 100, 25 hidden gives 0.5. Negative
    /// lengths give 0, and the floor of 1 prevents division by zero.
    /// </summary>
    private float Strength(float hidden) => Math.Clamp(hidden / Math.Max(CellSize / 2, 1), 0, 1);
}

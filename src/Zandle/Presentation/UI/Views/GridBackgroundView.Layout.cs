/*
 * Sets up a grid with equally thin lines inside and around it, and with the template that creates
 * them, without which the grid draws nothing.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class GridBackgroundView
{
    private const float Hairline = 2;

    /// <summary>Hairlines that fill the parent, with as many columns as are set.</summary>
    public static GridBackgroundView Build(SceneObject parent) => new SceneObject("Grid", parent).Add<GridBackgroundView>(static grid =>
    {
        (grid.LineWidth, grid.EdgeLineWidth) = (Hairline, Hairline);
        // Lines let the pointer through, so they block no touch.
        grid.Line = new(static under => new SceneObject("Line", under).Add<Panel>(static line =>
            (line.Color, line.Crisp, line.CatchesPointer) = (Palette.Line, true, false)));
    });
}

/*
 * Builds the two flying cells that BoardCellSwapBehaviour uses for a swap, each with a trail of
 * its own, and gives them to the view with the duration. Both projectiles are made by the same
 * helper and start with cell and trail switched off, so nothing shows until they are put to use.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class BoardCellSwapBehaviour
{
    /// <summary>Goes over the board, in a parent that does not cut it off.</summary>
    public static BoardCellSwapBehaviour Build(SceneObject parent)
    {
        var swap = new SceneObject("Swap", parent);
        swap.Transform.Center(0, 0);
        // Lies over the board, so it must not keep presses from the cells below.
        swap.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        var (first, second) = (Projectile(swap, "First"), Projectile(swap, "Second"));
        return swap.Add<BoardCellSwapBehaviour>(view =>
            (view._firstCellProjectile, view._secondCellProjectile, view._duration) = (first, second, 0.42f));
    }

    private static GameBoardCellProjectile Projectile(SceneObject parent, string name)
    {
        var projectile = new SceneObject(name, parent);
        projectile.Transform.Center(0, 0);
        var ribbon = new SceneObject("Trail", projectile);
        // The ribbon is an object of its own, so it can be switched off while the projectile with
        // its GameBoardCellTrail stays active.
        ribbon.SetActive(false);
        var renderer = ribbon.Add<TrailRenderer>(static trail =>
            (trail.StartColor, trail.EndColor, trail.Width, trail.Seconds) = (Palette.Primary, Palette.PrimarySoft, 92, 0.2f));
        var trail = projectile.Add<GameBoardCellTrail>(view => (view.TrailRenderer, view.DisableTrailDuration) = (renderer, 0.15f));
        var cell = GameBoardCellView.Build(projectile);
        // At 112 the cell is wider than its ribbon of 92.
        cell.Transform.Center(112, 112);
        cell.SetActive(false);
        return projectile.Add<GameBoardCellProjectile>(view => (view.Cell, view.Trail) = (cell, trail));
    }
}

using System.Numerics;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A copy of a cell that flies over the board.</summary>
public sealed class GameBoardCellProjectile : ZandleView
{
    public GameBoardCellView Cell { get; set; } = null!;

    public GameBoardCellTrail Trail { get; set; } = null!;

    /// <summary>Keeps the digit upright, whatever turns above it.</summary>
    public void InvalidateCellRotation() => Cell.Transform.EulerAngles = Vector3.Zero;
}

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>Tiles that run in one direction until the line turns.</summary>
/// <param name="moveDirection">Horizontal or vertical.</param>
/// <param name="isSpinnerLine">It leaves the spinner, or continues such a line.</param>
public sealed class DicesLine(DiceOrientation moveDirection, bool isSpinnerLine)
{
    public DiceOrientation MoveDirection { get; } = moveDirection;

    public bool IsSpinnerLine { get; } = isSpinnerLine;

    public int DicesCount { get; set; }

    /// <summary>What counts against the limit. The spinner's arms turn earlier, as there are more of them.</summary>
    public int Length => IsSpinnerLine ? Math.Min(2 * DicesCount, DicesCount + 3) : DicesCount;
}

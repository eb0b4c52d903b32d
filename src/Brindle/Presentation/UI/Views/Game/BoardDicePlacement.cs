namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>Where a tile lies on the board.</summary>
public sealed record BoardDicePlacement
{
    public const int DiceLength = 4;
    public const int DiceWidth = 2;

    public DiceOrientation Orientation { get; init; }

    /// <summary>The line in which it was placed.</summary>
    public required DicesLine Line { get; init; }

    /// <summary>Its middle, in cells; half a tile is two cells wide.</summary>
    public (int X, int Y) CellPosition { get; init; }

    /// <summary>Its place among its neighbours, each of which is one step away.</summary>
    public (int X, int Y) LogicalPosition { get; init; }

    public bool IsDicePlacedHorizontally => Orientation is DiceOrientation.Horizontal or DiceOrientation.HorizontalReversed;

    /// <summary>The cells that it covers.</summary>
    public Square DiceRect => Square.Around(CellPosition.X, CellPosition.Y, Size.Width, Size.Height);

    public (int Width, int Height) Size => SizeOf(IsDicePlacedHorizontally);

    public static (int Width, int Height) SizeOf(bool isHorizontal) => isHorizontal ? (DiceLength, DiceWidth) : (DiceWidth, DiceLength);
}

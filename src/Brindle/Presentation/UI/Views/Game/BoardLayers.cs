namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>What lies above what at the table; the tiles' faces are at 0.</summary>
public static class BoardLayers
{
    public const int Shadows = -1;
    public const int Marks = 1;
    public const int Pins = 2;

    /// <summary>Tiles between two places.</summary>
    public const int Kept = 9;

    /// <summary>What the player drags.</summary>
    public const int Held = 10;
}

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>Where a tile must have been dragged to for its drop to count.</summary>
public enum AllowedDropDirection
{
    Any = 0,
    Down = 1,
    Up = 2,
}

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The side of a tile that is to be seen.</summary>
public enum DiceSide
{
    /// <summary>The pips.</summary>
    Foreground = 0,

    /// <summary>The back.</summary>
    Background = 1,
}

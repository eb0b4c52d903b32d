namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The side of the table on which dragged tiles are held back.</summary>
public enum DragRestrictionMode
{
    Top = 0,
    Bottom = 1,
    Left = 2,
    Right = 3,
}

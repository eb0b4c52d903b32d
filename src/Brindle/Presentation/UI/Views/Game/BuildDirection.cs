namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>Where a line of tiles turns to.</summary>
public enum BuildDirection
{
    /// <summary>It goes straight on.</summary>
    None = 0,
    Left = 1,
    Right = 2,
    Top = 3,
    Bottom = 4,
}

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>How a tile lies: where its first half points.</summary>
public enum DiceOrientation
{
    None = 0,

    /// <summary>The first half is at the top.</summary>
    Vertical = 1,

    /// <summary>The first half is on the left.</summary>
    Horizontal = 2,

    /// <summary>The first half is at the bottom.</summary>
    VerticalReversed = 3,

    /// <summary>The first half is on the right.</summary>
    HorizontalReversed = 4,
}

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>How a line goes on: the new line's direction, and where it turns to.</summary>
public readonly record struct BoardCorner(DiceOrientation Orientation, BuildDirection Direction);

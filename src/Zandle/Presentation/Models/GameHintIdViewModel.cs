namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A hint as the screens see it.</summary>
public enum GameHintIdViewModel
{
    None = 0,
    Swap = 1,
    Bomb = 2,
    Undo = 3,
    Lightbulb = 4,
    Eraser = 5,
}

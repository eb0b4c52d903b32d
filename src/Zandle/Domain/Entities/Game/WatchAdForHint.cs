namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>The hint that a watched ad refilled.</summary>
public enum WatchAdForHint
{
    Lightbulb = 0,
    Bomb = 1,
    Swap = 2,
    Undo = 3,
    Eraser = 4,
}

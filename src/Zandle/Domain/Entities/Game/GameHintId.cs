namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>The five hints with a balance of their own to refill; add numbers has no id.</summary>
public enum GameHintId
{
    None = 0,
    Swap = 1,
    Bomb = 2,
    Undo = 3,
    Lightbulb = 4,
    Eraser = 5,
}

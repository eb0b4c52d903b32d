namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>What the next tap does.</summary>
public enum GameMode
{
    Default = 0,
    Bomb = 1,
    Swap = 2,
    Eraser = 3,
}

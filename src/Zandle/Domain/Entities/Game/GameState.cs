namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Where a game is between its creation and its end.</summary>
public enum GameState
{
    None = 0,
    Running = 1,
    Over = 2,
}

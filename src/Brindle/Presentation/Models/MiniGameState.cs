namespace Kestrova.Common.Presentation.Models;

/// <summary>How far a small game on the screen has come.</summary>
public enum MiniGameState
{
    None = 0,
    Loading = 1,
    Ready = 2,
    Playing = 3,
    Completed = 4,
}

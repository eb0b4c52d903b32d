namespace Kestrova.Common.Presentation.Models;

/// <summary>A league of the ladder as the player sees it: his own, one below it, or one above it.</summary>
public enum PlayerLeagueState
{
    Active = 0,
    Completed = 1,
    Locked = 2,
}

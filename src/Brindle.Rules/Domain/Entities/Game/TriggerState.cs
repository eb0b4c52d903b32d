namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>Whether a game or a round runs.</summary>
public enum TriggerState
{
    /// <summary>Not yet.</summary>
    None = 0,
    Active = 1,

    /// <summary>No longer.</summary>
    Idle = 2,
}

namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>The variant that is played.</summary>
public enum GameId
{
    None = 0,

    /// <summary>Open ends that add up to a multiple of five score at once.</summary>
    AllFives = 1,

    /// <summary>Whoever is stuck draws from the boneyard.</summary>
    Draw = 2,

    /// <summary>Nobody draws.</summary>
    Block = 3,
}

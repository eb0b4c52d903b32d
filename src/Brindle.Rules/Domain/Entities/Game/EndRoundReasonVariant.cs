namespace Kestrova.Common.Domain.Entities.Game;

public enum EndRoundReasonVariant
{
    WinScoreReached = 0,

    /// <summary>Nobody can move.</summary>
    Block = 1,

    /// <summary>A hand is empty.</summary>
    Domino = 2,
}

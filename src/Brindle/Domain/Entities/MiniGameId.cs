namespace Kestrova.Common.Domain.Entities;

/// <summary>The small games beside the table.</summary>
public enum MiniGameId
{
    Undefined = 0,
    DailyBonus = 1,
    AdGame = 2,
    Jackpot = 3,
    FreeChips = 4,
}

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>What the main menu may offer by itself.</summary>
public enum MainMenuPromoId
{
    None = 0,
    HolidayEventReward = 2,
    RateApp = 3,
    FreeHints = 4,
    JourneyReward = 5,
    DailyBonus = 6,
}

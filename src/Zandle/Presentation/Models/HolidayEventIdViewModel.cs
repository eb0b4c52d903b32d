namespace Kestrova.Zandle.Presentation.Models;

/// <summary>The holiday event as the screens see it.</summary>
public enum HolidayEventIdViewModel
{
    None = 0,
    Halloween = 1,
    ThanksgivingDay = 2,
    Christmas = 3,
}

namespace Kestrova.Zandle.Domain.Entities.HolidayEvents;

/// <summary>The seasons that dress the game up.</summary>
public enum HolidayEventId
{
    None = 0,
    Halloween = 1,
    ThanksgivingDay = 2,
    Christmas = 3,
}

using Kestrova.Zandle.Domain.Entities.HolidayEvents;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Tells which season it is, and whether its gift may be taken.</summary>
public interface IHolidayEventsModel
{
    event EventHandler ActiveEventChanged;

    /// <summary>None outside the seasons, and before their settings are known.</summary>
    HolidayEvent? FindActiveEvent();

    /// <summary>The day on which the season began that it is now, this year or last.</summary>
    DateTime GetSeasonStart(HolidayEvent holidayEvent);

    bool IsGoodTimeToClaimRewards(HolidayEventId eventId);

    void TrackClaimRewardsTime(HolidayEventId eventId);
}

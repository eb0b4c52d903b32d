using Kestrova.Zandle.Domain.Entities.HolidayEvents;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>Knows the seasons, and when their gifts were taken.</summary>
public interface IHolidayEventsRepository
{
    /// <summary>Raised whenever the seasons' dates were set.</summary>
    event EventHandler ActiveEventChanged;

    void Initialize(List<HolidayEventSettings> settings);

    /// <summary>The season found when the dates were set.</summary>
    HolidayEvent? FindActiveEvent();

    /// <summary>Unix seconds of the local clock; 0 when never taken.</summary>
    long GetLastClaimRewardsTime(HolidayEventId eventId);

    void SetLastClaimRewardsTime(HolidayEventId eventId, long time);
}

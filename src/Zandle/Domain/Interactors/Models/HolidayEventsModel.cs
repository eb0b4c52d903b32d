using Kestrova.Core.Extentions;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class HolidayEventsModel(IHolidayEventsRepository holidayEventsRepository, TimeProvider? time = null) : IHolidayEventsModel
{
    public event EventHandler ActiveEventChanged
    {
        add => holidayEventsRepository.ActiveEventChanged += value;
        remove => holidayEventsRepository.ActiveEventChanged -= value;
    }

    private DateTime Now => (time ?? WallClock.Source).GetLocalNow().DateTime;

    public HolidayEvent? FindActiveEvent() => holidayEventsRepository.FindActiveEvent();

    /// <summary>Once a season, however long it is celebrated.</summary>
    public bool IsGoodTimeToClaimRewards(HolidayEventId eventId)
    {
        if (FindActiveEvent() is not { } active || active.Id != eventId)
            return false;

        var years = Now.Year - active.StartTime.Year;
        var start = active.StartTime.AddYears(years).Date;
        if (start > Now)
            start = active.StartTime.AddYears(years - 1).Date;
        return holidayEventsRepository.GetLastClaimRewardsTime(eventId).ToDateTime() < start;
    }

    public void TrackClaimRewardsTime(HolidayEventId eventId) =>
        holidayEventsRepository.SetLastClaimRewardsTime(eventId, Now.ToUnixTimestamp());
}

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

    /// <summary>Once a season: after a gift was taken, the next one comes only after that season's end.</summary>
    public bool IsGoodTimeToClaimRewards(HolidayEventId eventId)
    {
        if (FindActiveEvent() is not { } active || active.Id != eventId)
            return false;
        var claim = holidayEventsRepository.GetLastClaimRewardsTime(eventId).ToDateTime();
        var end = (active.EndTime.Month, active.EndTime.Day);
        var endsInNextYear = end.CompareTo((active.StartTime.Month, active.StartTime.Day)) <= 0 && (claim.Month, claim.Day).CompareTo(end) > 0;
        return Now.Date > new DateTime(claim.Year + (endsInNextYear ? 1 : 0), end.Month, end.Day);
    }

    public void TrackClaimRewardsTime(HolidayEventId eventId) =>
        holidayEventsRepository.SetLastClaimRewardsTime(eventId, Now.ToUnixTimestamp());
}

/*
 * Tells which holiday event is active and whether its reward may be claimed, with events and claim
 * times kept by the repository. A claim is open while the last one lies before the current
 * season's start, so TrackClaimRewardsTime must follow a claim to close it until the next season.
 */
using Kestrova.Core.Extentions;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class HolidayEventsModel(IHolidayEventsRepository holidayEventsRepository) : IHolidayEventsModel
{
    public event EventHandler ActiveEventChanged
    {
        add => holidayEventsRepository.ActiveEventChanged += value;
        remove => holidayEventsRepository.ActiveEventChanged -= value;
    }

    public HolidayEvent? FindActiveEvent() => holidayEventsRepository.FindActiveEvent();

    /// <summary>Once a season, however long it is celebrated.</summary>
    public bool IsGoodTimeToClaimRewards(HolidayEventId eventId)
    {
        if (FindActiveEvent() is not { } active || active.Id != eventId)
            return false;

        return holidayEventsRepository.GetLastClaimRewardsTime(eventId).ToDateTime() < GetSeasonStart(active);
    }

    public DateTime GetSeasonStart(HolidayEvent holidayEvent)
    {
        var years = WallClock.Now.Year - holidayEvent.StartTime.Year;
        var start = holidayEvent.StartTime.AddYears(years).Date;
        // A start still ahead this year means the season began last year: for 20 December, 5
        // January 2025 gives 20 December 2024.
        return start > WallClock.Now ? holidayEvent.StartTime.AddYears(years - 1).Date : start;
    }

    public void TrackClaimRewardsTime(HolidayEventId eventId) =>
        holidayEventsRepository.SetLastClaimRewardsTime(eventId, WallClock.Now.ToUnixTimestamp());
}

/*
 * Passes the call on to the one shared HolidayEventContentHolder and returns its task, so callers
 * wait on the holder's own work.
 */
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Data.HolidayEvents;

/// <inheritdoc cref="IHolidayEventContentHolderGateway"/>
public sealed class HolidayEventContentHolderGateway : IHolidayEventContentHolderGateway
{
    public Task Initialize(HolidayEventIdViewModel eventId) => HolidayEventContentHolder.Instance.Initialize(eventId);
}

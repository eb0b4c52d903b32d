/*
 * Contract for translating holiday event ids; HolidayEventIdViewModelMapper turns undefined ones
 * into None.
 */
using Kestrova.Zandle.Domain.Entities.HolidayEvents;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

public interface IHolidayEventIdViewModelMapper
{
    HolidayEventIdViewModel Map(HolidayEventId eventId);
}

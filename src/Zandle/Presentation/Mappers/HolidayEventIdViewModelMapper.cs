using Kestrova.Zandle.Domain.Entities.HolidayEvents;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Names the season for the screens; one that they do not know is none.</summary>
public sealed class HolidayEventIdViewModelMapper : IHolidayEventIdViewModelMapper
{
    public HolidayEventIdViewModel Map(HolidayEventId eventId) =>
        Enum.IsDefined((HolidayEventIdViewModel)eventId) ? (HolidayEventIdViewModel)eventId : HolidayEventIdViewModel.None;
}

using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>Loads the decorations of a season.</summary>
public interface IHolidayEventContentHolderGateway
{
    Task Initialize(HolidayEventIdViewModel eventId);
}

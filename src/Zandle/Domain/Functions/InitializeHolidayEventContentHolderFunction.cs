/*
 * Looks up the active season, maps its id for the view and lets the gateway load the matching
 * decorations.
 */
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Domain.Functions;

/// <inheritdoc cref="IInitializeHolidayEventContentHolderFunction"/>
public sealed class InitializeHolidayEventContentHolderFunction(
    IHolidayEventContentHolderGateway contentHolderGateway,
    IHolidayEventsRepository holidayEventsRepository,
    IHolidayEventIdViewModelMapper eventIdMapper) : IInitializeHolidayEventContentHolderFunction
{
    public Task Execute()
    {
        // A season whose id maps to None counts as no season, so the gateway is not called and the
        // caller gets a finished task.
        if (holidayEventsRepository.FindActiveEvent() is { } active && eventIdMapper.Map(active.Id) is var eventId and not HolidayEventIdViewModel.None)
            return contentHolderGateway.Initialize(eventId);
        Log.PublicInfo("HolidayEvent: none is active!");
        return Task.CompletedTask;
    }
}

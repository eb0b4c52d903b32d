/*
 * Gives EventHandlerFunction the event name for an opened profile dialog; only this one name is
 * passed, without the shared ProfileOpen event.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IProfileDialogOpenHandlerFunction"/>
public sealed class ProfileDialogOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IProfileDialogOpenHandlerFunction
{
    public static ProfileDialogOpenHandlerFunction Default => new(BrindleEvents.ProfileDialogOpen, new AnalyticsManager());
}

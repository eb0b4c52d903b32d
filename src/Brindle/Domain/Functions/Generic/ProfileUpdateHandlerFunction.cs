/*
 * Gives EventHandlerFunction the event name for a changed profile; the new profile values are not
 * part of what this class passes on.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IProfileUpdateHandlerFunction"/>
public sealed class ProfileUpdateHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IProfileUpdateHandlerFunction
{
    public static ProfileUpdateHandlerFunction Default => new(BrindleEvents.ProfileUpdate, new AnalyticsManager());
}

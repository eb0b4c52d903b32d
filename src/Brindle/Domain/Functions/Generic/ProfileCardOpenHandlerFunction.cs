/*
 * Gives EventHandlerFunction the event name for an opened profile card; unlike
 * MyProfileFragmentOpenHandlerFunction, it passes no second name to the base class.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IProfileCardOpenHandlerFunction"/>
public sealed class ProfileCardOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IProfileCardOpenHandlerFunction
{
    public static ProfileCardOpenHandlerFunction Default => new(BrindleEvents.ProfileCardOpen, new AnalyticsManager());
}

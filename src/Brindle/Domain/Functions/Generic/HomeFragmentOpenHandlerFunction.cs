/*
 * Logs the opening of the home fragment through the inherited Execute; each call sends one event,
 * with no check for repeated openings.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IHomeFragmentOpenHandlerFunction"/>
public sealed class HomeFragmentOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IHomeFragmentOpenHandlerFunction
{
    public static HomeFragmentOpenHandlerFunction Default => new(BrindleEvents.HomeFragmentOpen, new AnalyticsManager());
}

/*
 * Logs the opening of the league tourney fragment under an event separate from the league
 * fragment's, so that the two can be counted apart.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILeagueTourneyFragmentOpenHandlerFunction"/>
public sealed class LeagueTourneyFragmentOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), ILeagueTourneyFragmentOpenHandlerFunction
{
    public static LeagueTourneyFragmentOpenHandlerFunction Default => new(BrindleEvents.LeagueTourneyFragmentOpen, new AnalyticsManager());
}

/*
 * Logs the opening of the league fragment as one event without arguments; the base class sends it
 * and Default chooses the name.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILeagueFragmentOpenHandlerFunction"/>
public sealed class LeagueFragmentOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), ILeagueFragmentOpenHandlerFunction
{
    public static LeagueFragmentOpenHandlerFunction Default => new(BrindleEvents.LeagueFragmentOpen, new AnalyticsManager());
}

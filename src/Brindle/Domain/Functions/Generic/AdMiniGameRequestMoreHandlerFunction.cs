/*
 * Logs a request for more in the ad mini-game, as a single event without arguments sent by the
 * base class under the name that Default chooses.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IAdMiniGameRequestMoreHandlerFunction"/>
public sealed class AdMiniGameRequestMoreHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IAdMiniGameRequestMoreHandlerFunction
{
    public static AdMiniGameRequestMoreHandlerFunction Default => new(BrindleEvents.AdMiniGameRequestMore, new AnalyticsManager());
}

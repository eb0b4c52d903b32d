/*
 * Logs the opening of the daily gift through the inherited Execute; one call sends one event,
 * under the name that Default passes in.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IDailyGiftOpenHandlerFunction"/>
public sealed class DailyGiftOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IDailyGiftOpenHandlerFunction
{
    public static DailyGiftOpenHandlerFunction Default => new(BrindleEvents.DailyGiftOpen, new AnalyticsManager());
}

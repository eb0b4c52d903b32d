/*
 * Gives EventHandlerFunction the event name for the opened rating dialog; the rating itself is
 * reported separately by RateDialogResultHandlerFunction.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IRateDialogOpenHandlerFunction"/>
public sealed class RateDialogOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IRateDialogOpenHandlerFunction
{
    public static RateDialogOpenHandlerFunction Default => new(BrindleEvents.RateDialogOpen, new AnalyticsManager());
}

/*
 * Logs the opening of the ad mini-game; the base class does the sending, and this class only fixes
 * the event name through Default.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IAdMiniGameOpenHandlerFunction"/>
public sealed class AdMiniGameOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IAdMiniGameOpenHandlerFunction
{
    public static AdMiniGameOpenHandlerFunction Default => new(BrindleEvents.AdMiniGameOpen, new AnalyticsManager());
}

/*
 * Logs the watching of ads for the daily gift; the base class sends the event without arguments,
 * and Default picks its name.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IDailyGiftWatchAdsHandlerFunction"/>
public sealed class DailyGiftWatchAdsHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IDailyGiftWatchAdsHandlerFunction
{
    public static DailyGiftWatchAdsHandlerFunction Default => new(BrindleEvents.DailyGiftWatchAds, new AnalyticsManager());
}

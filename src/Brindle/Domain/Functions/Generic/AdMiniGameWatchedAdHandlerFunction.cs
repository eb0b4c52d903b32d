/*
 * Reports a watched ad of the mini-game twice per call: the base sends WatchAdsForCoins first,
 * then the event name given to the constructor.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IAdMiniGameWatchedAdHandlerFunction"/>
public sealed class AdMiniGameWatchedAdHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager, BrindleEvents.WatchAdsForCoins), IAdMiniGameWatchedAdHandlerFunction
{
    public static AdMiniGameWatchedAdHandlerFunction Default => new(BrindleEvents.AdMiniGameWatchedAd, new AnalyticsManager());
}

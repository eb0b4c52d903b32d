/*
 * Logs the watching of ads at the score multiplier roulette, under an event separate from those
 * for opening, spinning and skipping; the base class sends it.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IGameScoreMultiplierWatchAdsHandlerFunction"/>
public sealed class GameScoreMultiplierWatchAdsHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IGameScoreMultiplierWatchAdsHandlerFunction
{
    public static GameScoreMultiplierWatchAdsHandlerFunction Default => new(BrindleEvents.GameScoreMultiplierRouletteWatchAds, new AnalyticsManager());
}

/*
 * Logs the opening of the score multiplier roulette; whether it may be offered is decided
 * elsewhere, by CheckGameScoreMultiplierAvailabilityFunction, and is not checked here.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IGameScoreMultiplierOpenHandlerFunction"/>
public sealed class GameScoreMultiplierOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IGameScoreMultiplierOpenHandlerFunction
{
    public static GameScoreMultiplierOpenHandlerFunction Default => new(BrindleEvents.GameScoreMultiplierRouletteOpen, new AnalyticsManager());
}

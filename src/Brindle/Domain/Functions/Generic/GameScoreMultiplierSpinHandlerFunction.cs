/*
 * Logs a spin of the score multiplier roulette; the inherited Execute takes no arguments, so the
 * sector that came up is not part of the report.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IGameScoreMultiplierSpinHandlerFunction"/>
public sealed class GameScoreMultiplierSpinHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IGameScoreMultiplierSpinHandlerFunction
{
    public static GameScoreMultiplierSpinHandlerFunction Default => new(BrindleEvents.GameScoreMultiplierRouletteSpin, new AnalyticsManager());
}

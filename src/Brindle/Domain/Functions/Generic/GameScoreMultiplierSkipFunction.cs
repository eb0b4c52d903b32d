/*
 * Logs that the score multiplier roulette was skipped, as one event without arguments; the base
 * class sends it under the name from Default.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IGameScoreMultiplierSkipHandlerFunction"/>
public sealed class GameScoreMultiplierSkipFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IGameScoreMultiplierSkipHandlerFunction
{
    public static GameScoreMultiplierSkipFunction Default => new(BrindleEvents.GameScoreMultiplierRouletteSkip, new AnalyticsManager());
}

/*
 * Logs one play of the jackpot; the outcome is not included, and a win has its own event in
 * JackpotWonJackpotHandlerFunction.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IJackpotPlayHandlerFunction"/>
public sealed class JackpotPlayHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IJackpotPlayHandlerFunction
{
    public static JackpotPlayHandlerFunction Default => new(BrindleEvents.JackpotPlay, new AnalyticsManager());
}

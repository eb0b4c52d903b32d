/*
 * Logs that the jackpot was won, without the amount, since the inherited Execute sends nothing but
 * the event name chosen by Default.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IJackpotWonJackpotHandlerFunction"/>
public sealed class JackpotWonJackpotHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IJackpotWonJackpotHandlerFunction
{
    public static JackpotWonJackpotHandlerFunction Default => new(BrindleEvents.JackpotWonJackpot, new AnalyticsManager());
}

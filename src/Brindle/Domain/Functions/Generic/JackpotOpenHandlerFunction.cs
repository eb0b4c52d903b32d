/*
 * Logs the opening of the jackpot as one event without arguments, sent by the base class under the
 * name Default supplies.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IJackpotOpenHandlerFunction"/>
public sealed class JackpotOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), IJackpotOpenHandlerFunction
{
    public static JackpotOpenHandlerFunction Default => new(BrindleEvents.JackpotOpen, new AnalyticsManager());
}

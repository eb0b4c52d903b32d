/*
 * Ties the request to start a game to GameTypeHandlerFunction; the class itself starts nothing and
 * adds only the event name and default wiring.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IRequestStartGameHandlerFunction"/>
public sealed class RequestStartGameHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : GameTypeHandlerFunction(eventName, analyticsManager), IRequestStartGameHandlerFunction
{
    public static RequestStartGameHandlerFunction Default => new(BrindleEvents.RequestStartGame, new AnalyticsManager());
}

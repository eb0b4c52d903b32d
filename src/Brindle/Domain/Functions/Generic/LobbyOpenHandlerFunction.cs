/*
 * Gives EventHandlerFunction the event name for an opened lobby; Default is a computed property,
 * so two reads return two separate handlers.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILobbyOpenHandlerFunction"/>
public sealed class LobbyOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), ILobbyOpenHandlerFunction
{
    public static LobbyOpenHandlerFunction Default => new(BrindleEvents.LobbyOpen, new AnalyticsManager());
}

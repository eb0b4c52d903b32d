/*
 * Binds the lobby page's event name to EventHandlerFunction, which supplies the inherited Execute;
 * Default builds a new handler and analytics manager on every read.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILobbyFragmentOpenHandlerFunction"/>
public sealed class LobbyFragmentOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), ILobbyFragmentOpenHandlerFunction
{
    public static LobbyFragmentOpenHandlerFunction Default => new(BrindleEvents.LobbyFragmentOpen, new AnalyticsManager());
}

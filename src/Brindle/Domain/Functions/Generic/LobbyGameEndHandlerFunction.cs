/*
 * Ties the lobby game's end event to GameTypeHandlerFunction, whose inherited Execute takes the
 * game type; Default makes a fresh instance per read.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILobbyGameEndHandlerFunction"/>
public sealed class LobbyGameEndHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : GameTypeHandlerFunction(eventName, analyticsManager), ILobbyGameEndHandlerFunction
{
    public static LobbyGameEndHandlerFunction Default => new(BrindleEvents.LobbyGameEnd, new AnalyticsManager());
}

/*
 * Ties the lobby game's start event to GameTypeHandlerFunction, whose Execute takes the game type;
 * this class adds only the default wiring.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILobbyGameStartHandlerFunction"/>
public sealed class LobbyGameStartHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : GameTypeHandlerFunction(eventName, analyticsManager), ILobbyGameStartHandlerFunction
{
    public static LobbyGameStartHandlerFunction Default => new(BrindleEvents.LobbyGameStart, new AnalyticsManager());
}
